/*
 * Draws the options of a multiple-choice question as centred picture cards that wrap into rows.
 * The chosen values live in the form field: `multipleChoice` reads them from `input`, and a press
 * passes a changed list to its `onChange`.
 */
import { StyleSheet, View } from 'react-native'
import { MediumCard } from '#/components/cards/MediumCard'
import { Check } from '#/design/icons/Check'
import { LightPalette } from '#/design/palettes'
import { pictures } from '#/design/pictures'
import { Spacing } from '#/design/tokens'
import { type MultipleChoiceProps, multipleChoice } from '#/home/questionnaire/inputs/options'

/**
 * Keyed by the option's value, not its label; other values get the general picture.
 */
const careerPictures = new Map([
  ['mechanical', pictures.careersMechanical],
  ['administrative', pictures.careersAdministrative],
  ['electrical', pictures.careersElectrical],
])

const getCardImageFromValue = (value: string) =>
  careerPictures.get(value) ?? pictures.careersGeneral

/** A picture for each option. */
export function RenderCardMultiSelect({ input, options }: MultipleChoiceProps) {
  // Made anew on each render, so `toggle` starts from the list that `input` held at that render.
  const { isChosen, toggle } = multipleChoice(input)
  return (
    <View style={styles.cards}>
      {options.map(({ value, label }) => (
        <MediumCard
          key={value}
          role="checkbox"
          aria-checked={isChosen(value)}
          accessibilityLabel={label}
          title={label}
          isTitleCentered
          image={getCardImageFromValue(value)}
          {...(isChosen(value) && { Icon: Check, tintColor: LightPalette.background.action })}
          onPress={() => toggle(value)}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  cards: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: Spacing.s,
    // Two fit beside each other on the narrowest phones.
    marginHorizontal: -Spacing.m,
  },
})
