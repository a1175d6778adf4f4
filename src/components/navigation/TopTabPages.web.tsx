import { StyleSheet, View } from 'react-native'
import type { TopTabPagesProps } from '#/components/navigation/TopTabPages'

export function TopTabPages({ pages, selected }: TopTabPagesProps) {
  return pages.map(({ key, content }, index) => (
    <View key={key} role="tabpanel" style={index === selected ? styles.fill : styles.away}>
      {content}
    </View>
  ))
}

const styles = StyleSheet.create({ fill: { flex: 1 }, away: { display: 'none' } })
