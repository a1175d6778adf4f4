/*
 * Lists the options of a multiple-choice question as checkboxes, with a divider before each one
 * but the first. What is chosen is kept in the form field, which `multipleChoice` reads and
 * updates.
 */
import { View } from 'react-native'
import { Checkbox } from '#/components/form/Checkbox'
import { ListItemDivider } from '#/components/lists/listParts'
import { type MultipleChoiceProps, multipleChoice } from '#/home/questionnaire/inputs/options'

/** A box for each option. */
export function RenderCheckboxOptions({ input, options }: MultipleChoiceProps) {
  const { isChosen, toggle } = multipleChoice(input)
  return options.map(({ value, label }, index) => (
    <View key={value}>
      {index > 0 && <ListItemDivider />}
      <Checkbox
        large
        lowercase
        label={label}
        checked={isChosen(value)}
        onPress={() => toggle(value)}
      />
    </View>
  ))
}
