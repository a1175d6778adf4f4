import type { FieldAdapterProps } from '#/components/form/fields'
import { InputBox, type InputBoxProps } from '#/components/form/InputBox'
import { PasswordInputBox, type PasswordInputBoxProps } from '#/components/form/PasswordInputBox'

type RenderInputBoxProps = FieldAdapterProps &
  Omit<InputBoxProps, 'error'> &
  Pick<PasswordInputBoxProps, 'toggleVisibility' | 'complexity' | 'formName'>

/** The text field of a form; with `secure`, a password. */
export function RenderInputBox({ input, meta, secure, ...rest }: RenderInputBoxProps) {
  if (secure) {
    const error = meta.dirty ? meta.error : undefined
    return <PasswordInputBox {...input} {...rest} error={error} meta={meta} />
  }
  const error = meta.touched ? meta.error : undefined
  return <InputBox accessibilityLabel="Input Box" {...input} {...rest} error={error} />
}
