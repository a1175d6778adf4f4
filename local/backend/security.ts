/*
 * Handles what users do to the security of their own account: proving the password, changing it,
 * deleting the account, asking for a code to a new address and giving up a role. Whatever needs
 * the current password goes through `confirmPassword`, which counts failures and respects the
 * lock. Later steps rely on it throwing, since it returns nothing.
 */
import { fields, nothing, optional, text } from '../server/check.ts'
import { post, put, remove } from '../server/endpoint.ts'
import { HttpError } from '../server/HttpError.ts'
import { files } from '../store/files.ts'
import { timeKey } from '../store/records.ts'
import { accounts, countFailure, mailboxOf, refuseTaken, tidyEmail } from './accounts.ts'
import { type Caller, self, signedIn } from './callers.ts'
import { email } from './checks.ts'
import { mailCode } from './codes.ts'
import { forget } from './connected.ts'
import { forgetDevices, forgetOtherDevices } from './notifications.ts'
import { send } from './outbox.ts'
import { hash, matches, newPassword } from './passwords.ts'

const LOCKED = 'The account is locked. Sign in again to unlock it.'

const passwordForm = fields({ password: text() })

export const securityEndpoints = [
  put('/user/users/verifyPassword', signedIn, passwordForm, ({ caller, body }) => {
    confirmPassword(caller, body.password)
  }),

  post('/user/users/deleteUser', signedIn, passwordForm, ({ caller, body }) => {
    confirmPassword(caller, body.password)
    forget(caller.id)
    forgetDevices(caller.user)
    if (caller.user.avatar) files.remove(`avatar/${caller.user.avatar}`)
    // The account goes last: if an earlier step fails, it still exists and the user can ask again.
    accounts.remove(caller.id)
  }),

  put(
    '/user/users/:id/updatePassword',
    self,
    fields({ oldPassword: optional(text()), password: newPassword }),
    ({ caller, body: { oldPassword, password } }) => {
      // Taken out of the login so that saving the new password also drops the temporary one.
      const { temporary, ...login } = caller.login
      // Somebody who came in with a temporary password has no old one to give.
      const isRecovery = caller.claims.temporary && temporary && oldPassword === undefined
      // A retry after a lost response finds the new password already set.
      if (!isRecovery) {
        // Without an old password, the new one is tested against the stored one. A match means
        // that an earlier try succeeded and nothing is left to do; anything else counts as a wrong
        // guess.
        confirmPassword(caller, oldPassword ?? password, 'The old password is not correct')
        if (oldPassword === undefined) return
      }
      if (matches(password, login.password)) {
        throw new HttpError(400, 'The new password must differ from the old one')
      }
      // Notes the moment of the change and exempts the session that made it.
      const ended = { before: timeKey(), except: caller.claims.session }
      accounts.save({ ...caller, login: { ...login, password: hash(password), ended } })
      forgetOtherDevices(caller)
    },
  ),

  post('/user/users/checkIfEmailUnique', signedIn, fields({ email: text() }), ({ body }) => {
    return accounts.withEmail(body.email) === null
  }),

  post('/user/users/emailChangeRequest', signedIn, fields({ email }), ({ body }) => {
    // Comes first, so no code is mailed to an address that is already taken.
    refuseTaken(body.email)
    // The code is filed under the tidied address, the same form that is looked up when the profile
    // is saved.
    mailCode(body.email, tidyEmail(body.email), 'email')
  }),

  post('/user/users/createRoleRequest', signedIn, nothing, ({ caller }) => {
    send({
      kind: 'email',
      to: mailboxOf(caller),
      subject: 'Your role request',
      text: 'Reply to this message from your service address and name the role that you need.',
    })
  }),

  remove('/user/users/removeMyStudentRecruiterRole', signedIn, ({ caller }) => {
    const roles = caller.user.roles.filter((role) => role !== 'role_studentrecruiter')
    return accounts.save({ ...caller, user: { ...caller.user, roles } })
  }),
]

/** Wrong guesses count here as at sign-in, or a found phone would be a way around the lock. */
function confirmPassword(caller: Caller, password: string, wrong = 'Incorrect password'): void {
  // Stands before the comparison, so a locked account refuses even the right password.
  if (caller.login.locked) throw new HttpError(500, LOCKED)
  if (matches(password, caller.login.password)) return
  // The failure is counted first, so the guess that causes the lock is already answered with the
  // lock message.
  throw new HttpError(500, countFailure(caller).locked ? LOCKED : wrong)
}
