/*
 * Draws the options of a single-choice question as a column of tiles, each with a radio circle.
 * The form holds the choice: the tile whose value equals `input.value` is marked, and a press
 * hands that tile's value to `input.onChange` in place of the former one.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { FilledCircle, FilledCircleWrapper, UnfilledCircle } from '#/components/form/radioParts'
import { LightPalette } from '#/design/palettes'
import { BorderRadius, Spacing } from '#/design/tokens'
import type { SingleChoiceProps } from '#/home/questionnaire/inputs/options'

/** One of several tiles. */
export function RenderRadioSelect({ input, options }: SingleChoiceProps) {
  return (
    <View role="radiogroup" style={styles.options}>
      {options.map(({ value, label }) => {
        // A value that matches no option leaves all circles empty. Pressing the selected tile
        // passes the same value again, so a choice can be changed here but not cleared.
        const isSelected = input.value === value
        return (
          <Touchable
            key={value}
            role="radio"
            aria-checked={isSelected}
            accessibilityLabel={label}
            underlayColor={LightPalette.background.level0}
            style={[styles.option, isSelected && styles.selected]}
            onPress={() => input.onChange(value)}
          >
            <UnfilledCircle size={24}>
              {isSelected && (
                <FilledCircleWrapper>
                  <FilledCircle size={16} />
                </FilledCircleWrapper>
              )}
            </UnfilledCircle>
            <Text style={styles.label}>{label}</Text>
          </Touchable>
        )
      })}
    </View>
  )
}

/**
 * Read once when the module loads, so the tiles keep the colours of the light palette.
 */
const { action, highlight, level2 } = LightPalette.background

/**
 * The border is equally wide in both states; selecting a tile changes only its colour and does not
 * shift the layout.
 */
const styles = StyleSheet.create({
  options: { gap: Spacing.m },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.m,
    padding: Spacing.m,
    borderWidth: 1,
    borderRadius: BorderRadius,
    borderColor: level2,
    backgroundColor: highlight,
  },
  selected: { borderColor: action },
  label: { flex: 1 },
})
