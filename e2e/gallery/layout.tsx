import { StyleSheet, View, type ViewProps } from 'react-native'
import { Spacing } from '#/design/tokens'

export function Column(props: ViewProps) {
  return <View {...props} style={[styles.column, props.style]} />
}

export function Row(props: ViewProps) {
  return <View {...props} style={[styles.row, props.style]} />
}

const styles = StyleSheet.create({
  column: { gap: Spacing.s, padding: Spacing.m },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.s },
})
