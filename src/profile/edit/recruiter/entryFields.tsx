import { RenderDatePicker } from '#/components/form/DatePicker'
import { Field } from '#/components/form/Field'
import { MAX_LENGTH } from '#/components/form/limits'
import { RenderInputBox } from '#/components/form/RenderInputBox'
import { required } from '#/components/form/validators'

type EntryFieldProps = {
  /** The field's name, such as `militaryServiceRank[2].rank`. */
  name: string
  label: string
  readOnly: boolean
}

type EntryTextProps = EntryFieldProps & { autoFocus?: boolean; isRequired?: boolean }

export const EntryText = ({ label, isRequired, ...rest }: EntryTextProps) => (
  <Field
    component={RenderInputBox}
    label={label}
    accessibilityLabel={label}
    validate={isRequired ? required : undefined}
    maxLength={MAX_LENGTH.STANDARD}
    {...rest}
  />
)

export const EntryDate = (props: EntryFieldProps) => (
  <Field component={RenderDatePicker} {...props} />
)
