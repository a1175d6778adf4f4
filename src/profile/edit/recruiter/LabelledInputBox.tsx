import { type FieldAdapterProps, textBinding } from '#/components/form/fields'
import { InputBox, type InputBoxProps } from '#/components/form/InputBox'

export type LabelledInputBoxProps = FieldAdapterProps & Omit<InputBoxProps, 'ref' | 'error'>

/** A text input whose text has a fixed beginning. */
export function LabelledInputBox({ input, meta, ...rest }: LabelledInputBoxProps) {
  // What was loaded and is no good keeps the form from being saved, so it has to say so.
  const error = meta.touched || !meta.dirty ? meta.error : undefined
  return <InputBox {...textBinding(input)} {...rest} error={error} />
}
