import { type FieldAdapterProps, textBinding } from '#/components/form/fields'
import { InputBox, type InputBoxProps } from '#/components/form/InputBox'

export type LabelledInputBoxProps = FieldAdapterProps & Omit<InputBoxProps, 'ref' | 'error'>

/** A text input with a fixed prefix. */
export function LabelledInputBox({ input, meta, ...rest }: LabelledInputBoxProps) {
  // An invalid stored value disables the save button, so its error is shown before it is touched.
  const error = meta.touched || !meta.dirty ? meta.error : undefined
  return <InputBox {...textBinding(input)} {...rest} error={error} />
}
