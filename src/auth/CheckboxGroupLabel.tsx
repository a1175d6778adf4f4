import { StyleSheet, View } from 'react-native'
import { groupLabel } from '#/components/form/checkboxParts'
import { Label } from '#/components/form/parts'
import { Spacing } from '#/design/tokens'

/** The label of a group of checkboxes. */
export function CheckboxGroupLabel({ children }: { children: string }) {
  return (
    <View style={styles.row}>
      <Label>{children}</Label>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { ...groupLabel, paddingHorizontal: Spacing.m, paddingTop: Spacing.m },
})
