/*
 * Connects a form field to a plain or a password input and decides when its error may appear.
 */
import { type FieldAdapterProps, textBinding } from '#/components/form/fields'
import { InputBox, type InputBoxProps } from '#/components/form/InputBox'
import { PasswordInputBox, type PasswordInputBoxProps } from '#/components/form/PasswordInputBox'

type RenderInputBoxProps = FieldAdapterProps &
  Omit<InputBoxProps, 'error'> &
  Pick<PasswordInputBoxProps, 'toggleVisibility' | 'complexity' | 'formName'>

/** The text field of a form; with `secure`, a password. */
export function RenderInputBox({ input, meta, secure, ...rest }: RenderInputBoxProps) {
  if (secure) {
    // A password reports errors from the first change or a failed submit; plain text waits until
    // touched.
    const error = meta.dirty || meta.submitFailed ? meta.error : undefined
    return <PasswordInputBox {...rest} error={error} input={input} meta={meta} />
  }
  const error = meta.touched ? meta.error : undefined
  const binding = textBinding(input)
  // `rest` can replace the label and the binding, but not `error`.
  return <InputBox accessibilityLabel="Input Box" {...binding} {...rest} error={error} />
}
