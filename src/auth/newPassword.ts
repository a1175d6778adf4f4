import {
  composeValidators,
  createAccountPassword,
  matches,
  required,
} from '#/components/form/validators'

/** What every form asks that sets a new password. */
export interface NewPassword {
  password: string
  passwordConfirmation: string
}

export const newPassword = composeValidators(required, createAccountPassword)

/** Compares with the password as it is now, whichever of the two was changed last. */
export const confirmsPassword = (confirmation: string | undefined, { password }: NewPassword) =>
  confirmation === password
    ? undefined
    : (required(confirmation) ?? matches(password)(confirmation))
