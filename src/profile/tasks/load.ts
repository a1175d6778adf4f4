import isEqual from 'fast-deep-equal'
import { all, call, put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { failIfUserChanged } from '#/core/api/failIfUserChanged'
import { isCurrentUser } from '#/core/auth/currentUser'
import { selectSessionUserId } from '#/core/auth/selectors'
import { LocalStorageService } from '#/core/device/LocalStorageService'
import { responseStatus } from '#/core/http/HttpFailure'
import type { HttpResponse } from '#/core/http/HttpRequests'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { refetchIfStale } from '#/core/requests/refetchIfStale'
import { inBackground, noLoadingOverlay, request } from '#/core/requests/request'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { GET_FEATURE_TOGGLES } from '#/core/toggles/slice'
import { parseJson } from '#/core/utils/parseJson'
import { recommendationsActions } from '#/home/recommendations/requests'
import { achievementActions } from '#/leaderboard/achievements/slice'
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
import { selectSavedProgress } from '#/training/selectors'

export const getLoggedInUser = new AsyncSaga(
  userActions.GET_LOGGED_IN_USER,
  function* (): SagaGenerator {
    const id = yield* select(selectSessionUserId)
    const user = id
      ? (yield* refetchIfStale(loggedInUserSelector, () => ApiService.getUserById(id))).data.data
      : null
    const before = yield* select(loggedInUserSelector)
    yield* put(getLoggedInUser.success({ user }))
    if (before && before.id === user?.id && !isEqual(before.roles, user.roles))
      yield* reloadForNewRoles()
  },
)

/**
 * The feature toggles, the training data and the home page depend on the user's roles. Without a reload,
 * members whom their recruiter has just added would see the letter and their start date only after a restart.
 */
function* reloadForNewRoles(): SagaGenerator {
  yield* put(request(GET_FEATURE_TOGGLES, undefined, inBackground))
  yield* put(request(userActions.GET_LOGGED_IN_USER_DATA, undefined, inBackground))
  yield* put(request(recommendationsActions.GET_ALL_RECOMMENDATIONS, undefined, inBackground))
}

export const getLoggedInUserData = new AsyncSaga(
  userActions.GET_LOGGED_IN_USER_DATA,
  function* (): SagaGenerator {
    const id = yield* select(selectSessionUserId)
    const data = id ? yield* loadUserData(id) : yield* loadGuestData()
    if (data && (yield* isCurrentUser(id))) yield* put(getLoggedInUserData.success(data))
  },
).catch(function* (): SagaGenerator {
  // Keeps the stored data. The next poll or screen loads it again.
})

/** Undefined when the assessment group fails to load. */
function* loadUserData(id: string): SagaGenerator<UserData | undefined> {
  const groups = yield* refetchIfStale(selectSavedProgress, () =>
    failIfUserChanged(fetchGroups(id)),
  )
  const { assessment, training, progress } = groups
  // Progress on the device needs no network. A training record that could not be read is left out: as
  // an empty one it would empty the checklists, and the next tick would save the short list.
  yield* restoreProgress({ ...(training === undefined ? {} : progressOf(training)), ...progress })
  if (assessment === undefined) return undefined

  yield* put(request(achievementActions.FETCH_ACHIEVEMENTS, {}, noLoadingOverlay))
  return yield* keepUnreadGroups(groups)
}

/**
 * Loads the profile again before a save, which would otherwise overwrite changes made on another phone
 * or by the recruiter.
 */
export function* refetchProfile(id: string): SagaGenerator {
  const { record, groups } = yield* all({
    record: call(() => ApiService.getUserById(id)),
    groups: call(() => failIfUserChanged(fetchGroups(id))),
  })
  yield* put(getLoggedInUser.success({ user: record.data.data }))
  yield* put(getLoggedInUserData.success(yield* keepUnreadGroups(groups)))
}

interface Groups extends Partial<UserData> {
  progress?: Partial<DeviceProgress>
}

function* fetchGroups(id: string): SagaGenerator<Groups> {
  return yield* all({
    assessment: call(fetchGroup<Assessment>, ApiService.getLoggedInUserAssessment(id)),
    zodavAvavi: call(fetchGroup<ZodavAvavi>, ApiService.getLoggedInUserZodavAvavi(id)),
    training: call(fetchGroup<Training>, ApiService.getUserTraining(id)),
    progress: call(storedRecords, studyRecords),
  })
}

/** Replaces the groups that were loaded and keeps the stored copy of the others. */
function* keepUnreadGroups({
  assessment,
  zodavAvavi,
  training,
  progress,
}: Groups): SagaGenerator<UserData> {
  const stored = yield* select(loggedInUserDataSelector)
  const orStored = <T>(read: T | undefined, before: T | undefined) =>
    read === undefined ? (before ?? null) : read
  return {
    assessment: orStored(assessment, stored?.assessment),
    zodavAvavi: orStored(zodavAvavi, stored?.zodavAvavi),
    training: training ? { ...training, ...progress } : orStored(training, stored?.training),
  }
}

/** Null when the backend has no such group (404), undefined when loading failed. */
function* fetchGroup<T>(
  response: SagaGenerator<HttpResponse<{ data: T | undefined }>>,
): SagaGenerator<T | null | undefined> {
  try {
    return (yield* response).data.data ?? null
  } catch (error) {
    const status = responseStatus(error)
    // AsyncSaga refreshes the token and repeats the whole load.
    if (status === 401) throw error
    return status === 404 ? null : undefined
  }
}

function* loadGuestData(): SagaGenerator<UserData | undefined> {
  const training = yield* storedRecords({ ...workoutRecords, ...studyRecords })
  if (!training) return undefined
  // A guest's checklists and scores are kept in the store alone, which holds them already.
  yield* restoreProgress(training)
  return { assessment: null, zodavAvavi: null, training }
}

function* restoreProgress(saved: SavedProgress): SagaGenerator {
  yield* put(request(awaitingTrainingActions.INITIALIZE_STATE, saved, noLoadingOverlay))
}

/** Progress stored on the device: storage key and default value. */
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

/** Undefined when the device's store can't be read. */
function* storedRecords(
  records: StoredRecords,
): SagaGenerator<(Training & Partial<DeviceProgress>) | undefined> {
  const entries = Object.entries(records)
  try {
    const texts = yield* call(() =>
      Promise.all(entries.map(([, [key]]) => LocalStorageService.get(key))),
    )
    return Object.fromEntries(
      entries.map(([name, [, none]], index) => [name, parseJson(texts[index]) || none]),
    )
  } catch {
    return undefined
  }
}
