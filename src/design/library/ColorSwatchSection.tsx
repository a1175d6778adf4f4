/*
 * Lists the colours of both palettes as swatches with their names and values. The groups and names
 * are read from the palette objects themselves, so a colour added there appears here without a
 * change. The page test counts the boxes of both palettes together and expects 89, a number that
 * has to follow such an addition.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '#/components/base/Text'
import { Section } from '#/design/library/Section'
import { DarkPalette, LightPalette, type Palette } from '#/design/palettes'
import { BorderRadius, Shadows, Spacing } from '#/design/tokens'

export function ColorSwatchSection() {
  return (
    <Section title="Colors">
      <ColorSwatch palette={LightPalette} />
      <ColorSwatch palette={DarkPalette} />
    </Section>
  )
}

/**
 * `id` is taken out first because it is a string and not a group of colours. Left among the
 * groups, `Object.entries` would split it into characters and draw a swatch for each. Within a
 * group the boxes touch and form one column: the first rounds its top corners, the last its bottom
 * ones, and a single colour gets both.
 */
function ColorSwatch({ palette: { id, ...groups } }: { palette: Palette }) {
  return (
    <View style={styles.palette}>
      <Text>{` ${id} PALETTE `}</Text>
      {Object.entries(groups).map(([group, colors]) => (
        <View key={group}>
          <Text scale="s">
            {' Colors'}
            <Text weight="bold" scale="s">{` / ${id} / ${group}`}</Text>
          </Text>
          {Object.entries(colors).map(([name, color], index, { length }) => (
            <View key={name} style={styles.row}>
              <ColorBox
                style={[
                  { backgroundColor: color },
                  index === 0 && styles.first,
                  index === length - 1 && styles.last,
                ]}
              />
              <View style={styles.names}>
                <Text weight="heading" scale="s">{` ${name} `}</Text>
                <Text weight="subheading" scale="s">{` ${color} `}</Text>
              </View>
            </View>
          ))}
        </View>
      ))}
    </View>
  )
}

function ColorBox({ style }: { style: ViewStyle | (ViewStyle | false)[] }) {
  // The caller's style comes last and so wins over the box. React Native flattens the nested array
  // and skips the `false` entries of rows that are neither first nor last.
  return <View testID="ColorBox" style={[styles.box, style]} />
}

const styles = StyleSheet.create({
  palette: { padding: Spacing.m, gap: Spacing.m },
  row: { flexDirection: 'row', alignItems: 'center' },
  names: { flexShrink: 1, marginLeft: Spacing.s },
  box: { ...Shadows.fitnessCard, width: 75, height: 100 },
  first: { borderTopLeftRadius: BorderRadius, borderTopRightRadius: BorderRadius },
  last: { borderBottomLeftRadius: BorderRadius, borderBottomRightRadius: BorderRadius },
})
