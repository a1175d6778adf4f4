/*
 * Turns calls about a user's account, roles, training, events, recruiter history, test attempts
 * and connections into backend requests. A method picks the schema for the answer, builds the path
 * and body, and hands them to `get`, `post`, `put` or `remove`; no state is kept between calls.
 * Ids in a path go through `encoded`, so that a character such as a slash can't change the route.
 * The choice of schema decides how strictly an answer is read: `wholeRecordOf` guards the
 * histories and documents, while a plain `record` leaves the fields to the caller.
 */
import { get, post, put, remove } from '#/core/api/backend'
import { connection, user } from '#/core/api/people'
import type { AccountForm } from '#/core/auth/actions'
import {
  all,
  flag,
  list,
  listOf,
  nothing,
  optional,
  record,
  recordOf,
  text,
  wholeRecordOf,
} from '#/core/http/schemas'
import { encoded } from '#/core/http/url'

/** A recruiter's history is written as a whole: a list that can't be read must not count as empty. */
const historyOf = (...names: string[]) => wholeRecordOf(all(optional(list), ...names))
/**
 * Reading nests the lists in two groups, such as `educationHistory.civilian`, and a group or list
 * may be absent. One that is present but unreadable fails the request, so that a later write can't
 * replace it with nothing.
 */
const history = wholeRecordOf({
  educationHistory: optional(historyOf('civilian', 'military')),
  militaryService: optional(historyOf('experience', 'rank')),
})
/**
 * The answer to a write is flat: what is read as `educationHistory.civilian` comes back as
 * `civilianEducation`. The two schemas therefore can't stand in for each other.
 */
const writtenHistory = historyOf(
  'civilianEducation',
  'militaryEducation',
  'militaryServiceExperience',
  'militaryServiceRank',
)

const event = recordOf(all(text, 'eventId', 'sort', 'searchId', 'name', 'location'))

export const users = {
  // The form goes out as it is, with `passwordConfirmation` and both consent flags.
  createAccount: (form: AccountForm) => post(record, '/user/users', form),
  createUserEmailVerification: (form: AccountForm) =>
    post(nothing, '/user/users/createUserEmailVerification', form),
  // The code is a number here and in `VERIFY_USER_EMAIL`, but text in `VERIFY_AND_CREATE_ACCOUNT`,
  // so a code from that action has to be converted first.
  verifyUserEmail: (code: { email: string; verificationCode: number }) =>
    post(nothing, '/user/users/verifyUserEmail', code),
  passwordResetRequest: (email: string) =>
    post(nothing, '/user/users/passwordResetRequest', { email }),
  // The password travels in the body, as in `deleteProfile`, which is why that one is a POST to
  // its own path. Neither request names a user id.
  verifyPassword: (password: string) => put(nothing, '/user/users/verifyPassword', { password }),
  deleteProfile: (password: string) => post(nothing, '/user/users/deleteUser', { password }),
  sendEmailChangeValidationCode: (address: { email: string }) =>
    post(nothing, '/user/users/emailChangeRequest', address),
  // A POST although it asks a question, which keeps the address out of the URL.
  checkIfEmailUnique: (address: { email: string }) =>
    post(flag, '/user/users/checkIfEmailUnique', address),

  // Reads the same path as `getUserDocuments`, but with the lenient schema. Use the other one
  // before writing documents back.
  getUserById: (userId: string) => get(user, encoded`/user/users/${userId}`),
  /** Fails where `getUserById` leaves out a list of documents that it can't read. */
  getUserDocuments: (userId: string) =>
    get(wholeRecordOf({ documents: optional(list) }), encoded`/user/users/${userId}`),
  updateUser: (userId: string, fields: object) => put(user, encoded`/user/users/${userId}`, fields),
  // The answer may come without a user, so callers can't count on a fresh record here, unlike
  // after `updateUser`.
  updateUserRoles: (userId: string, roles: readonly string[]) =>
    put(optional(user), encoded`/user/users/${userId}/roles`, { roles }),
  requestRoleUpdate: () => post(nothing, '/user/users/createRoleRequest'),
  removeMyStudentRecruiterRole: () => remove(user, '/user/users/removeMyStudentRecruiterRole'),

  // A user may have no assessment yet, hence `optional`; `updateUserAssessment` has just written
  // one and expects a record. The next group follows the same pattern.
  getLoggedInUserAssessment: (userId: string) =>
    get(optional(record), encoded`/user/users/${userId}/info/assessment`),
  getLoggedInUserZodavAvavi: (userId: string) =>
    get(optional(record), encoded`/user/users/${userId}/info/zodavavavi`),
  getUserTraining: (userId: string) =>
    get(optional(record), encoded`/user/users/${userId}/info/training`),
  updateUserAssessment: (userId: string, fields: object) =>
    put(record, encoded`/user/users/${userId}/info/assessment`, fields),
  updateUserZodavAvavi: (userId: string, fields: object) =>
    put(record, encoded`/user/users/${userId}/info/zodavavavi`, fields),
  /** One change of the training group at a time. */
  updateUserTraining: (userId: string, change: object) =>
    put(record, encoded`/user/users/${userId}/info/training`, change),
  logATPEngagement: (userId: string, type: string) =>
    put(nothing, encoded`/user/users/${userId}/info/engagement`, { type }),

  getCheckedInEvents: (userId: string) => get(listOf(event), encoded`/user/users/${userId}/events`),
  // The parameter `event` hides the schema of that name above: here it is the body to send.
  checkUserIntoEvent: (userId: string, event: object) =>
    post(nothing, encoded`/user/users/${userId}/events`, event),
  uncheckUserIntoEvent: (userId: string, eventId: string) =>
    remove(nothing, encoded`/user/users/${userId}/events/${eventId}`),
  // Both fields are required, so changing one means sending the other again. `{ rating: null,
  // attended: true }` stands for attendance without a rating.
  updateUserEvent: (
    userId: string,
    eventId: string,
    rating: { rating: number | null; attended: boolean },
  ) => put(event, encoded`/user/users/${userId}/events/${eventId}`, rating),

  fetchRecruiterExperienceData: (userId: string) =>
    get(history, encoded`/user/users/${userId}/recruiterExperience`),
  // Since the history is written as a whole, a change to one list has to carry the others along.
  updateRecruiterExperienceData: (userId: string, experience: object) =>
    post(writtenHistory, encoded`/user/users/${userId}/recruiterExperience`, experience),

  getIftAttempts: (userId: string) => get(list, encoded`/user/users/${userId}/iftAttempts`),
  // Returns no attempt; call `getIftAttempts` again to see the new one.
  createIftAttempts: (userId: string, attempt: object) =>
    post(nothing, encoded`/user/users/${userId}/iftAttempts`, attempt),

  getConnections: (userId: string) =>
    get(listOf(connection), encoded`/user/users/${userId}/connections`),
  // The other person is named by their `connectionCode`, not by a user id. Accepting, updating and
  // removing then go by the connection's own id.
  initiateConnection: (userId: string, connectionCode: string, relationshipType: string) =>
    post(record, encoded`/user/users/${userId}/connections`, { connectionCode, relationshipType }),
  acceptConnection: (userId: string, connectionId: string) =>
    put(connection, encoded`/user/users/${userId}/connections/${connectionId}/accept`),
  updateConnection: (userId: string, connectionId: string, relationshipType: string) =>
    put(connection, encoded`/user/users/${userId}/connections/${connectionId}/update`, {
      relationshipType,
    }),
  removeConnection: (userId: string, connectionId: string) =>
    remove(nothing, encoded`/user/users/${userId}/connections/${connectionId}`),
}
