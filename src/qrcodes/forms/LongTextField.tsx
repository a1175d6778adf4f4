import { Field } from '#/components/form/Field'
import { MAX_LENGTH } from '#/components/form/limits'
import { RenderInputBox } from '#/components/form/RenderInputBox'
import type { Validator } from '#/components/form/validators'

type LongTextFieldProps = {
  name: string
  label: string
  accessibilityLabel: string
  placeholder?: string
  validate?: Validator<string | undefined>
}

/** A text of several lines, with the number of characters that are left. */
export const LongTextField = (field: LongTextFieldProps) => (
  <Field
    {...field}
    component={RenderInputBox}
    multiline
    numberOfLines={3}
    showCharacterCount
    maxCharacterCount={MAX_LENGTH.LONG}
    maxLength={MAX_LENGTH.LONG}
  />
)
