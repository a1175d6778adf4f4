/*
 * Takes a new user from the form to an open session, and mails temporary passwords. Signing up
 * needs three calls in order: the first checks the form and mails a code, the second confirms that
 * code, and the third sends the whole form again and creates the account. Nothing of the form is
 * kept here between the calls; they are linked only by the tidied address in `codes`.
 */
import { fields, filled, flag, number, text } from '../server/check.ts'
import { anyone, post } from '../server/endpoint.ts'
import { HttpError } from '../server/HttpError.ts'
import { accounts, mailboxOf, newUser, refuseTaken, tidyEmail } from './accounts.ts'
import { openSession } from './auth.ts'
import { email } from './checks.ts'
import { codes, mailCode } from './codes.ts'
import { send } from './outbox.ts'
import { hash, newPassword, temporaryPassword } from './passwords.ts'

const accountForm = fields({
  firstName: filled(),
  lastName: filled(),
  email,
  password: newPassword,
  passwordConfirmation: text(),
  hasVerifiedAge: flag,
  hasAcceptedPolicy: flag,
})

/**
 * In milliseconds, to be added to Date.now(): 86,400,000.
 */
const DAY = 24 * 60 * 60_000

export const signUpEndpoints = [
  post('/user/users/createUserEmailVerification', anyone, accountForm, ({ body }) => {
    refuseBadForm(body)
    mailCode(body.email, tidyEmail(body.email), 'email')
  }),

  post(
    '/user/users/verifyUserEmail',
    anyone,
    fields({ email, verificationCode: number() }),
    ({ body }) => codes.confirm(tidyEmail(body.email), 'email', body.verificationCode),
  ),

  post('/user/users', anyone, accountForm, ({ body }) => {
    // Checked again because this is a separate request: the form may differ from the first one,
    // and the address may have been taken since.
    refuseBadForm(body)
    const address = tidyEmail(body.email)
    if (!codes.isConfirmed(address, 'email')) {
      throw new HttpError(403, 'Confirm the email address first')
    }
    // Comes after both checks, so a refused sign-up does not reach it.
    codes.use(address, 'email')
    const user = newUser(body)
    const login = {
      password: hash(body.password),
      failures: 0,
      locked: false,
      lastLogin: null,
      previousLogin: null,
    }
    return openSession({ id: user.id, user, login })
  }),

  post('/user/users/passwordResetRequest', anyone, fields({ email: text() }), ({ body }) => {
    const account = accounts.withEmail(body.email)
    if (!account) throw new HttpError(404, 'No account uses this email address')
    const password = temporaryPassword()
    // Only the hash is stored; the plain password exists just long enough to be mailed below.
    const temporary = { password: hash(password), expires: Date.now() + DAY }
    // Spreading the old login keeps the regular password beside the temporary one, so asking for a
    // reset does not replace it. A second request overwrites the first temporary password.
    accounts.save({ ...account, login: { ...account.login, temporary } })
    send({
      kind: 'email',
      to: mailboxOf(account),
      subject: 'Your temporary password',
      text: `Sign in with ${password} within a day and choose a new password.`,
      code: password,
    })
  }),
]

function refuseBadForm(form: ReturnType<typeof accountForm>): void {
  refuseTaken(form.email, { type: 'CONFLICT' })
  if (form.password !== form.passwordConfirmation) {
    throw new HttpError(400, 'The two passwords differ')
  }
  if (!form.hasVerifiedAge || !form.hasAcceptedPolicy) {
    throw new HttpError(400, 'The age and the privacy policy must be confirmed')
  }
}
