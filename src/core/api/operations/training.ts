import { get, put } from '#/core/api/backend'
import {
  all,
  listOf,
  nothing,
  nullable,
  number,
  optional,
  recordOf,
  text,
  textOrNumber,
  texts,
  unchecked,
} from '#/core/http/schemas'
import { encoded } from '#/core/http/url'

/** `weight` is in pounds, as typed. */
const weightEntry = recordOf(all(textOrNumber, 'weight', 'weightEntryDate'))

export const trainingFields = {
  /** The day of entry into active duty, as its midnight in UTC. */
  trainingStartDate: nullable(number),
  availabilityDate: nullable(number),
  ...all(number, 'qtScore', 'mechanicalScore', 'adminScore', 'generalScore', 'engineeringScore'),
  /** Newest first. */
  weightLog: listOf(weightEntry),
  ...all(unchecked, 'packingList', 'financeList'),
  selectedSpecialtyCode: text,
  topSpecialtyCodes: texts,
  ...all(listOf(unchecked), 'ptHistory', 'workoutWeeksCompleted', 'completedWorkoutData'),
  ...all(nullable(number), 'exercisesComplete', 'currentWorkoutWeek'),
  workoutWeekExpiration: nullable(text),
}

/** The training group of a profile's data. */
export const training = recordOf({}, trainingFields)

export const userTraining = {
  getUserTraining: (userId: string) =>
    get(optional(training), encoded`/user/users/${userId}/info/training`),
  /** One change of the training group at a time. */
  updateUserTraining: (userId: string, change: object) =>
    put(training, encoded`/user/users/${userId}/info/training`, change),
  logATPEngagement: (userId: string, type: string) =>
    put(nothing, encoded`/user/users/${userId}/info/engagement`, { type }),
}
