import { all, call, put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { failIfUserChanged } from '#/core/api/failIfUserChanged'
import { isCurrentUser } from '#/core/auth/currentUser'
import { authUserIdSelector } from '#/core/auth/selectors'
import { LocalStorageService } from '#/core/device/LocalStorageService'
import { responseStatus } from '#/core/http/HttpFailure'
import type { HttpResponse } from '#/core/http/HttpRequests'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { refetchIfStale } from '#/core/requests/refetchIfStale'
import { noLoadingOverlay, request } from '#/core/requests/request'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { achievementActions } from '#/leaderboard/achievements/requests'
import type { Assessment, UserData, ZodavAvavi } from '#/profile/records'
import { userActions } from '#/profile/requests'
import { loggedInUserDataSelector, loggedInUserSelector } from '#/profile/selectors'
import {
  type DeviceProgress,
  NO_PROGRESS,
  progressOf,
  type SavedProgress,
  type Training,
} from '#/training/records'
import { awaitingTrainingActions } from '#/training/requests'

export const getLoggedInUser = new AsyncSaga(
  userActions.GET_LOGGED_IN_USER,
  function* (): SagaGenerator {
    const id = yield* select(authUserIdSelector)
    const user = id
      ? (yield* refetchIfStale(loggedInUserSelector, () => ApiService.getUserById(id))).data.data
      : null
    yield* put(getLoggedInUser.success({ user }))
  },
)

export const getLoggedInUserData = new AsyncSaga(
  userActions.GET_LOGGED_IN_USER_DATA,
  function* (): SagaGenerator {
    const id = yield* select(authUserIdSelector)
    const data = id ? yield* dataOf(id) : yield* dataOfGuest()
    if (data && (yield* isCurrentUser(id))) yield* put(getLoggedInUserData.success(data))
  },
).catch(function* (): SagaGenerator {
  // Loaded again at the next occasion; until then what is held stands.
})

/** Nothing when the first group can't be read. */
function* dataOf(id: string): SagaGenerator<UserData | undefined> {
  const groups = yield* refetchIfStale(loggedInUserDataSelector, () =>
    failIfUserChanged(readGroups(id)),
  )
  const { assessment, training, progress } = groups
  // Progress on the device needs no network. A training record that could not be read is left out: as
  // an empty one it would empty the checklists, and the next tick would save the short list.
  yield* restoreProgress({ ...(training === undefined ? {} : progressOf(training)), ...progress })
  if (assessment === undefined) return undefined

  yield* put(request(achievementActions.FETCH_ACHIEVEMENTS, {}, noLoadingOverlay))
  return yield* besideHeld(groups)
}

/**
 * Takes in what has changed elsewhere: on another phone of the user's, or at their recruiter's. Saving
 * a whole profile would undo it.
 */
export function* catchUp(id: string): SagaGenerator {
  const { record, groups } = yield* all({
    record: call(() => ApiService.getUserById(id)),
    groups: call(() => failIfUserChanged(readGroups(id))),
  })
  yield* put(getLoggedInUser.success({ user: record.data.data }))
  yield* put(getLoggedInUserData.success(yield* besideHeld(groups)))
}

interface Groups extends Partial<UserData> {
  progress?: Partial<DeviceProgress>
}

function* readGroups(id: string): SagaGenerator<Groups> {
  return yield* all({
    assessment: call(group<Assessment>, ApiService.getLoggedInUserAssessment(id)),
    zodavAvavi: call(group<ZodavAvavi>, ApiService.getLoggedInUserZodavAvavi(id)),
    training: call(group<Training>, ApiService.getUserTraining(id)),
    progress: call(storedRecords, studyRecords),
  })
}

/** A group that could not be read stays as it is held. */
function* besideHeld({
  assessment,
  zodavAvavi,
  training,
  progress,
}: Groups): SagaGenerator<UserData> {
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
  answer: SagaGenerator<HttpResponse<{ data: T | undefined }>>,
): SagaGenerator<T | null | undefined> {
  try {
    return (yield* answer).data.data ?? null
  } catch (error) {
    const status = responseStatus(error)
    // An expired access token is renewed, and all of this repeated.
    if (status === 401) throw error
    return status === 404 ? null : undefined
  }
}

function* dataOfGuest(): SagaGenerator<UserData | undefined> {
  const training = yield* storedRecords({ ...workoutRecords, ...studyRecords })
  if (!training) return undefined
  // A guest's checklists and scores are kept in the store alone, which holds them already.
  yield* restoreProgress(training)
  return { assessment: null, zodavAvavi: null, training }
}

function* restoreProgress(saved: SavedProgress): SagaGenerator {
  yield* put(request(awaitingTrainingActions.INITIALIZE_STATE, saved, noLoadingOverlay))
}

/** What this device keeps of a user's progress: the key, and what stands for nothing. */
const studyRecords = {
  storedFlashcardData: ['LOCAL_COMPLETED_FLASHCARDS', {}],
  recentQuizScores: ['LOCAL_RECENT_QUIZ_SCORES', {}],
  currentBMTWorkout: ['LOCAL_CURRENT_BMT_WORKOUT', {}],
  bmtWorkoutProgress: ['LOCAL_BMT_WORKOUT_PROGRESS', {}],
} satisfies StoredRecords

const workoutRecords = {
  workoutWeeksCompleted: ['LOCAL_WORKOUT_WEEKS_COMPLETED', NO_PROGRESS.workoutWeeksCompleted],
  completedWorkoutData: ['LOCAL_WORKOUTS_COMPLETED', NO_PROGRESS.completedWorkoutData],
  exercisesComplete: ['LOCAL_EXERCISES_COMPLETED', NO_PROGRESS.exercisesComplete],
  workoutWeekExpiration: ['LOCAL_WORKOUT_WEEK_EXPIRATION', NO_PROGRESS.workoutWeekExpiration],
  currentWorkoutWeek: ['LOCAL_CURRENT_WORKOUT_WEEK', NO_PROGRESS.currentWorkoutWeek],
} satisfies StoredRecords

type StoredRecords = { [name in keyof SavedProgress]?: [key: string, none: SavedProgress[name]] }

/** Nothing when the device can't be read. */
function* storedRecords(
  records: StoredRecords,
): SagaGenerator<(Training & Partial<DeviceProgress>) | undefined> {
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
