import { get, post, put, withNewKey } from '#/core/api/backend'
import {
  all,
  flag,
  listOf,
  nothing,
  nullable,
  number,
  optional,
  recordOf,
  text,
  textOrNumber,
  texts,
} from '#/core/http/schemas'
import { encoded } from '#/core/http/url'

/** `weight` is in pounds, as typed. */
const weightEntry = recordOf(all(textOrNumber, 'weight', 'weightEntryDate'))

/** `time`, in milliseconds, identifies an entry. `run` is the time as typed, "12:30". */
const ptHistoryEntry = recordOf(
  { time: number },
  {
    run: text,
    ...all(number, 'waist', 'waistScore', 'runScore', 'pushUps', 'pushUpsScore'),
    ...all(number, 'sitUps', 'sitUpsScore', 'total'),
    pass: flag,
  },
)

/** A workout has a `weekCompletedDate` once its week is over. */
const completedWorkout = recordOf(
  { weekNumber: number },
  { reps: textOrNumber, weekCompletedDate: nullable(text) },
)

export const trainingFields = {
  /** The day of entry into active duty, as its midnight in UTC. */
  trainingStartDate: nullable(number),
  availabilityDate: nullable(number),
  ...all(number, 'qtScore', 'mechanicalScore', 'adminScore', 'generalScore', 'engineeringScore'),
  /** Newest first. */
  weightLog: listOf(weightEntry),
  /** The ids of what is ticked. */
  ...all(texts, 'packingList', 'financeList'),
  selectedSpecialtyCode: text,
  /** The careers featured for the user, and those they qualify for. */
  ...all(texts, 'topSpecialtyCodes', 'qualifiedSpecialtyCodes'),
  /** Newest first. */
  ptHistory: listOf(ptHistoryEntry),
  /** The weeks of the 14-week plan that are done, by number. */
  workoutWeeksCompleted: listOf(number),
  completedWorkoutData: listOf(completedWorkout),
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
  completeProgramTraining: (userId: string, completion: object) =>
    post(nothing, encoded`/user/users/${userId}/programTraining`, completion),
  logATPEngagement: (userId: string, type: string) =>
    withNewKey(put(nothing, encoded`/user/users/${userId}/info/engagement`, { type })),
}
