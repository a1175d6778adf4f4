import { all, call, put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { whileSignedIn } from '#/core/api/whileSignedIn'
import { isCurrentUser } from '#/core/auth/currentUser'
import { authUserIdSelector } from '#/core/auth/selectors'
import { LocalStorageService } from '#/core/device/LocalStorageService'
import { refusalStatus } from '#/core/http/HttpFailure'
import type { HttpResponse } from '#/core/http/HttpRequests'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { request, unseen } from '#/core/requests/request'
import type { Task } from '#/core/requests/Task'
import { upToDate } from '#/core/requests/upToDate'
import { achievementActions } from '#/leaderboard/achievements/requests'
import type { Assessment, Training, UserData, ZodavAvavi } from '#/profile/records'
import { userActions } from '#/profile/requests'
import { loggedInUserDataSelector, loggedInUserSelector } from '#/profile/selectors'
import { awaitingTrainingActions } from '#/training/requests'

export const getLoggedInUser = new AsyncSaga(userActions.GET_LOGGED_IN_USER, function* (): Task {
  const id = yield* select(authUserIdSelector)
  const user = id
    ? (yield* upToDate(loggedInUserSelector, () => ApiService.getUserById(id))).data.data
    : null
  yield* put(getLoggedInUser.success({ user }))
})

export const getLoggedInUserData = new AsyncSaga(
  userActions.GET_LOGGED_IN_USER_DATA,
  function* (): Task {
    const id = yield* select(authUserIdSelector)
    const data = id ? yield* dataOf(id) : yield* dataOfGuest()
    if (data && (yield* isCurrentUser(id))) yield* put(getLoggedInUserData.success(data))
  },
).catch(function* (): Task {
  // Loaded again at the next occasion; until then what is held stands.
})

/** Nothing when the first group can't be read. */
function* dataOf(id: string): Task<UserData | undefined> {
  const groups = yield* upToDate(loggedInUserDataSelector, () => whileSignedIn(readGroups(id)))
  const { assessment, training, progress } = groups
  if (assessment === undefined) return undefined

  yield* put(request(achievementActions.FETCH_ACHIEVEMENTS, {}, unseen))
  // Lists that are written as a whole start from this: they must not start empty for want of a network.
  if (training !== undefined && progress) yield* initializeTraining({ ...training, ...progress })
  return yield* besideHeld(groups)
}

/**
 * Takes in what has changed elsewhere: on another phone of the user's, or at their recruiter's. Saving
 * a whole profile would undo it.
 */
export function* catchUp(id: string): Task {
  const { record, groups } = yield* all({
    record: call(() => ApiService.getUserById(id)),
    groups: call(() => whileSignedIn(readGroups(id))),
  })
  yield* put(getLoggedInUser.success({ user: record.data.data }))
  yield* put(getLoggedInUserData.success(yield* besideHeld(groups)))
}

interface Groups extends Partial<UserData> {
  progress?: Training
}

function* readGroups(id: string): Task<Groups> {
  return yield* all({
    assessment: call(group<Assessment>, ApiService.getLoggedInUserAssessment(id)),
    zodavAvavi: call(group<ZodavAvavi>, ApiService.getLoggedInUserZodavAvavi(id)),
    training: call(group<Training>, ApiService.getUserTraining(id)),
    progress: call(storedRecords, studyRecords),
  })
}

/** A group that could not be read stays as it is held. */
function* besideHeld({ assessment, zodavAvavi, training, progress }: Groups): Task<UserData> {
  const held = yield* select(loggedInUserDataSelector)
  const orHeld = <T>(read: T | undefined, before: T | undefined) =>
    read === undefined ? (before ?? null) : read
  return {
    assessment: orHeld(assessment, held?.assessment),
    zodavAvavi: orHeld(zodavAvavi, held?.zodavAvavi),
    training: training ? { ...training, ...progress } : orHeld(training, held?.training),
  }
}

/** Null when the backend has no such group, undefined when that is not known. */
function* group<T>(
  answer: Task<HttpResponse<{ data: T | undefined }>>,
): Task<T | null | undefined> {
  try {
    return (yield* answer).data.data ?? null
  } catch (error) {
    const status = refusalStatus(error)
    // An expired access token is renewed, and all of this repeated.
    if (status === 401) throw error
    return status === 404 ? null : undefined
  }
}

function* dataOfGuest(): Task<UserData | undefined> {
  const training = yield* storedRecords({ ...workoutRecords, ...studyRecords })
  if (!training) return undefined
  yield* initializeTraining(training)
  return { assessment: null, zodavAvavi: null, training }
}

function* initializeTraining(saved: Training): Task {
  yield* put(request(awaitingTrainingActions.INITIALIZE_STATE, saved, unseen))
}

/** What this device keeps of a user's progress: where, and what stands for nothing. */
const studyRecords = {
  storedFlashcardData: ['LOCAL_COMPLETED_FLASHCARDS', {}],
  recentQuizScores: ['LOCAL_RECENT_QUIZ_SCORES', {}],
  currentBMTWorkout: ['LOCAL_CURRENT_BMT_WORKOUT', {}],
  bmtWorkoutProgress: ['LOCAL_BMT_WORKOUT_PROGRESS', {}],
} satisfies StoredRecords

const workoutRecords = {
  workoutWeeksCompleted: ['LOCAL_WORKOUT_WEEKS_COMPLETED', []],
  completedWorkoutData: ['LOCAL_WORKOUTS_COMPLETED', []],
  exercisesComplete: ['LOCAL_EXERCISES_COMPLETED', null],
  workoutWeekExpiration: ['LOCAL_WORKOUT_WEEK_EXPIRATION', null],
  currentWorkoutWeek: ['LOCAL_CURRENT_WORKOUT_WEEK', null],
} satisfies StoredRecords

type StoredRecords = { [name in keyof Training]?: [key: string, none: Training[name]] }

/** Nothing when the device can't be read. */
function* storedRecords(records: StoredRecords): Task<Training | undefined> {
  const entries = Object.entries(records)
  try {
    const texts = yield* call(() =>
      Promise.all(entries.map(([, [key]]) => LocalStorageService.get(key))),
    )
    return Object.fromEntries(
      entries.map(([name, [, none]], index) => [name, parsed(texts[index]) || none]),
    )
  } catch {
    return undefined
  }
}

function parsed(text: string | null | undefined): unknown {
  try {
    return JSON.parse(text ?? 'null')
  } catch {
    return null
  }
}
