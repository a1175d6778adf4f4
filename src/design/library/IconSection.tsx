/*
 * Shows the gallery of icons as a wrapping grid, each with its display name below. The list is
 * read once when the module loads, and each entry is rendered as a component.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '#/components/base/Text'
import { iconList } from '#/design/icons/iconList'
import { Section } from '#/design/library/Section'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'

const icons = iconList()

export function IconSection() {
  return (
    <Section title="Icons">
      <IconExample />
    </Section>
  )
}

/**
 * The explicit `color` makes the icons independent of the theme around them. It also replaces
 * their `unless` colours, so UnitQrCodes appears in one ink here, while fixed colours stay. No
 * `size` is given, so an icon takes the default of 64, and `fit` keeps it from growing wider than
 * its cell.
 */
function IconExample() {
  return (
    <View style={styles.grid}>
      {icons.map((Icon) => (
        <View key={Icon.displayName} style={styles.cell}>
          <Icon color={LightPalette.text.default} style={styles.fit} />
          <Text weight="bold" scale="s" style={styles.name}>
            {Icon.displayName}
          </Text>
        </View>
      ))}
    </View>
  )
}

/**
 * A basis of 33% puts three cells in a row, and `flexGrow` shares out the last 1%. With 169 icons
 * there are 56 full rows, and the one cell left over grows to the full width. `minWidth: 0` lets a
 * long name wrap instead of widening its cell.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: {
    flexBasis: '33%',
    flexGrow: 1,
    minWidth: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.xs,
    paddingVertical: Spacing.s,
    paddingHorizontal: Spacing.xxs,
  },
  fit: { maxWidth: '100%' },
  name: { maxWidth: '100%', textAlign: 'center' },
})
