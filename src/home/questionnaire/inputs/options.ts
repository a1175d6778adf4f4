import type { FieldAdapterProps } from '#/components/form/fields'
import type { AppQuestion } from '#/home/questionnaire/slice'

type Options = NonNullable<AppQuestion['options']>

/** A question whose answer is one of the options' values. */
export type SingleChoiceProps = FieldAdapterProps & { options: Options }

/** A question whose answer is a list of them, in the order in which they were chosen. */
export type MultipleChoiceProps = FieldAdapterProps<readonly string[]> & { options: Options }

/** The chosen values, and a function that adds a value or removes it again. */
export function multipleChoice({ value, onChange }: MultipleChoiceProps['input']) {
  const chosen = value || []
  return {
    isChosen: (option: string) => chosen.includes(option),
    toggle: (option: string) =>
      onChange(
        chosen.includes(option) ? chosen.filter((one) => one !== option) : [...chosen, option],
      ),
  }
}
