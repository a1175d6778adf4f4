/*
 * Picks the input for a question by its `type` and binds it to the form. Choice questions store
 * their answer under the question's key; a text question gets one field per option instead, each
 * stored under that option's value. The answers can therefore hold names that are not the key of a
 * question.
 */
import type { KeyboardTypeOptions } from 'react-native'
import { useSelector } from 'react-redux'
import { Field } from '#/components/form/Field'
import { MAX_LENGTH } from '#/components/form/limits'
import { RenderInputBox } from '#/components/form/RenderInputBox'
import { fromArray } from '#/components/form/validators'
import { selectRecentlyUpdatedFlights } from '#/flights/selectors'
import { RenderCardMultiSelect } from '#/home/questionnaire/inputs/CardMultiSelect'
import { RenderCheckboxOptions } from '#/home/questionnaire/inputs/CheckboxOptions'
import { RenderRadioSelect } from '#/home/questionnaire/inputs/RadioSelect'
import type { AppQuestion } from '#/home/questionnaire/slice'

/** What a question is answered with, by its type. */
export function QuestionInput({ question }: { question: AppQuestion }) {
  // Only an undefined `options` becomes an empty list, which renders no choices.
  const { key, type, options = [] } = question
  if (type === 'text-input') return <TextAnswers options={options} />
  if (type === 'radio-select')
    return <Field name={key} component={RenderRadioSelect} options={options} />
  if (type === 'multi-select')
    return <Field name={key} component={RenderCheckboxOptions} options={options} />
  if (type === 'card-multi-select')
    return <Field name={key} component={RenderCardMultiSelect} options={options} />
  // A type that is not handled above shows no input at all.
  return null
}

/** One text field for each option. */
function TextAnswers({ options }: { options: NonNullable<AppQuestion['options']> }) {
  const flights = useSelector(selectRecentlyUpdatedFlights)
  // Accepts names from the flights in the store, so the result depends on what is loaded there. It
  // is applied only to options marked `FLIGHT_NUMBER`.
  const isFlight = fromArray(flights.map(({ name }) => name))
  return options.map(({ value, label, keyboardType, validate }) => (
    <Field
      key={value}
      name={value}
      component={RenderInputBox}
      label={label}
      accessibilityLabel={label}
      keyboardType={(keyboardType ?? 'default') as KeyboardTypeOptions}
      maxLength={MAX_LENGTH.STANDARD}
      validate={validate === 'FLIGHT_NUMBER' ? isFlight : undefined}
    />
  ))
}
