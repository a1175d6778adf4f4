/*
 * Reads and writes what the backend keeps about a user: the account and its roles, the assessment,
 * event check-ins and a recruiter's history. Several reads wrap their schema in `optional`, since
 * a user may not have entered that data yet, while the matching updates expect the stored record
 * back. The recruiter's history is read in a nested shape but comes back flat from an update, so
 * the two results are not interchangeable.
 */
import { get, post, put, remove } from '#/core/api/backend'
import { documents, user } from '#/core/api/user'
import { acceptStatus } from '#/core/http/acceptStatus'
import {
  all,
  flag,
  listOf,
  nothing,
  nullable,
  number,
  optional,
  recordOf,
  type Schema,
  text,
  textOrNumber,
} from '#/core/http/schemas'
import { encoded } from '#/core/http/url'

/** Dates are milliseconds since the epoch. */
export const assessment = recordOf(
  {},
  {
    ...all(nullable(number), 'dateOfBirth', 'graduationDate'),
    /** Whole inches; 0 when not given. */
    height: number,
    /** Pounds, as typed. */
    weight: textOrNumber,
    ...all(text, 'maritalStatus', 'citizenship', 'school', 'degree', 'specialty', 'gpa'),
    dependents: number,
    priorMilitary: flag,
  },
)

/**
 * Any of these may be missing, so readers must allow for undefined as well as false.
 */
export const zodavAvavi = recordOf(
  {},
  all(flag, 'relocate', 'wantsInsurance', 'partTime', 'fullTime'),
)

/** An event that a user checked into. */
export const checkedInEvent = recordOf(
  { eventId: text },
  {
    ...all(text, 'sort', 'searchId', 'name', 'location'),
    ...all(textOrNumber, 'startDate', 'endDate'),
    ...all(flag, 'checkedIn', 'favorite', 'addedToCalendar', 'attended'),
    rating: nullable(number),
  },
)

/**
 * Lets a whole list be absent while still checking one that is there. This keeps "no entries sent"
 * apart from "entries that can't be read", which the rule for `recruiterExperience` depends on.
 */
const entries = <T>(entry: Schema<T>) => optional(listOf(entry))
const civilianEducation = entries(
  recordOf(
    {},
    { ...all(text, 'degree', 'school', 'typeOfDegree', 'notes'), graduationDate: nullable(text) },
  ),
)
const militaryEducation = entries(
  recordOf({}, { ...all(text, 'school', 'location', 'notes'), completionDate: nullable(text) }),
)
const militaryServiceExperience = entries(
  recordOf(
    {},
    {
      /** `vdsc` is the specialty code. */
      ...all(text, 'dutyTitle', 'dutyStation', 'vdsc'),
      ...all(nullable(text), 'startDate', 'endDate'),
    },
  ),
)
const militaryServiceRank = entries(recordOf({}, { rank: text, date: nullable(text) }))

/**
 * A recruiter's history. It is written back as a whole, so that a list that can't be read must fail
 * the call, not count as empty.
 */
export const recruiterExperience = recordOf({
  civilianEducation,
  militaryEducation,
  militaryServiceExperience,
  militaryServiceRank,
})
/**
 * Holds the same four lists as `recruiterExperience`, but in two groups: `militaryServiceRank`
 * there is `militaryService.rank` here. A group may be missing, and so may a list within it, so
 * both levels need a check.
 */
const recruiterHistory = recordOf({
  educationHistory: optional(
    recordOf({ civilian: civilianEducation, military: militaryEducation }),
  ),
  militaryService: optional(
    recordOf({ experience: militaryServiceExperience, rank: militaryServiceRank }),
  ),
})

export const profile = {
  getUserById: (userId: string) => get(user, encoded`/user/users/${userId}`),
  /** Fails where `getUserById` leaves out a list of documents that it can't read. */
  getUserDocuments: (userId: string) =>
    get(recordOf({ documents: optional(documents) }), encoded`/user/users/${userId}`),
  updateUser: (userId: string, fields: object) => put(user, encoded`/user/users/${userId}`, fields),
  // The response may come without a user, unlike that of `updateUser`, so don't count on getting
  // the changed roles back.
  updateUserRoles: (userId: string, roles: readonly string[]) =>
    put(optional(user), encoded`/user/users/${userId}/roles`, { roles }),
  requestRoleUpdate: () => post(nothing, '/user/users/createRoleRequest'),
  removeMyStudentRecruiterRole: () => remove(user, '/user/users/removeMyStudentRecruiterRole'),

  // Gives undefined when the response holds no assessment, which callers must tell apart from an
  // assessment with some fields missing.
  getLoggedInUserAssessment: (userId: string) =>
    get(optional(assessment), encoded`/user/users/${userId}/info/assessment`),
  getLoggedInUserZodavAvavi: (userId: string) =>
    get(optional(zodavAvavi), encoded`/user/users/${userId}/info/zodavavavi`),
  updateUserAssessment: (userId: string, fields: object) =>
    put(assessment, encoded`/user/users/${userId}/info/assessment`, fields),
  updateUserZodavAvavi: (userId: string, fields: object) =>
    put(zodavAvavi, encoded`/user/users/${userId}/info/zodavavavi`, fields),

  getCheckedInEvents: (userId: string) =>
    get(listOf(checkedInEvent), encoded`/user/users/${userId}/events`),
  // A 409 is accepted because the user is then checked in already, so repeating a check-in doesn't
  // fail.
  checkUserIntoEvent: (userId: string, event: object) =>
    acceptStatus(409, post(nothing, encoded`/user/users/${userId}/events`, event)),
  // A 404 is accepted for the same reason: there is no check-in left to remove.
  uncheckUserIntoEvent: (userId: string, eventId: string) =>
    acceptStatus(404, remove(nothing, encoded`/user/users/${userId}/events/${eventId}`)),
  // Both values are sent together, so a null `rating` with `attended` true reports attendance
  // without a rating.
  updateUserEvent: (
    userId: string,
    eventId: string,
    rating: { rating: number | null; attended: boolean },
  ) => put(checkedInEvent, encoded`/user/users/${userId}/events/${eventId}`, rating),

  fetchRecruiterExperienceData: (userId: string) =>
    get(recruiterHistory, encoded`/user/users/${userId}/recruiterExperience`),
  // Pass all four lists, including the unchanged ones, because the history is replaced as a whole.
  updateRecruiterExperienceData: (userId: string, experience: object) =>
    post(recruiterExperience, encoded`/user/users/${userId}/recruiterExperience`, experience),
}
