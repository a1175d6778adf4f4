import { fieldOf } from '#/components/form/Field'
import { MAX_LENGTH } from '#/components/form/limits'
import { PasswordInputBox } from '#/components/form/PasswordInputBox'
import { RenderInputBox } from '#/components/form/RenderInputBox'
import type { useInputs } from '#/components/form/useInputs'
import {
  composeValidators,
  createAccountPassword,
  matches,
  required,
} from '#/components/form/validators'

/** The values of a form that sets a new password. */
export interface NewPassword {
  password: string
  passwordConfirmation: string
}

const Field = fieldOf<NewPassword>()

const newPassword = composeValidators(required, createAccountPassword)

/** Validated against the form's current password, so a change of either field updates the error. */
const confirmsPassword = (confirmation: string | undefined, { password }: NewPassword) =>
  confirmation === password
    ? undefined
    : (required(confirmation) ?? matches(password)(confirmation))

type NewPasswordFieldsProps = {
  /** The id of the form around them. */
  formName: string
  input: ReturnType<typeof useInputs<keyof NewPassword>>
}

/** The fields for a new password and its confirmation. */
export function NewPasswordFields({ formName, input }: NewPasswordFieldsProps) {
  return (
    <>
      <Field
        name="password"
        component={PasswordInputBox}
        complexity
        formName={formName}
        label="PASSWORD"
        accessibilityLabel="Password"
        validate={newPassword}
        maxLength={MAX_LENGTH.STANDARD}
        {...input('password')}
      />
      <Field
        name="passwordConfirmation"
        component={RenderInputBox}
        secure
        label="PASSWORD CONFIRMATION"
        accessibilityLabel="Password Confirmation"
        validate={confirmsPassword}
        autoComplete="new-password"
        maxLength={MAX_LENGTH.STANDARD}
        {...input('passwordConfirmation')}
      />
    </>
  )
}
