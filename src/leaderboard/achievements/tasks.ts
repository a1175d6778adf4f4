import { put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { ROLES } from '#/core/auth/roles'
import { CmsService } from '#/core/cms/CmsService'
import { inUse } from '#/core/cms/content'
import { successToast } from '#/core/common/actions'
import { navigate, target } from '#/core/navigation/requests'
import { MODAL_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { refetchIfStale } from '#/core/requests/refetchIfStale'
import { everyRequest, latestRequest } from '#/core/requests/register'
import { noLoadingOverlay, type RequestMeta } from '#/core/requests/request'
import { action } from '#/core/requests/requestType'
import { runOrThrow } from '#/core/requests/runAsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { cardAchievements } from '#/fitness/bmtWorkout/achievements'
import { bmtWorkoutActions } from '#/fitness/bmtWorkout/slice'
import {
  type Achievement,
  type AchievementCheck,
  achievementActions,
  selectAchievements,
  selectUserAchievements,
  sortOf,
  type UserAchievement,
} from '#/leaderboard/achievements/slice'
import { openRewardModal } from '#/leaderboard/modals'
import type { UpdatedAchievement } from '#/leaderboard/routes'
import { ownRecord } from '#/profile/ownRecord'
import { loggedInUserSelector } from '#/profile/selectors'

/** The first entry that has one of the user's roles selects their achievements. */
const audiences: [key: string, roles: string[]][] = [
  ['audienceRecruiter', [ROLES.RECRUITER, ROLES.MANAGER]],
  ['audienceAtp', [ROLES.DEP]],
  ['audienceGeneral', [ROLES.GENERAL]],
]

/** Users who belong to no audience get all achievements. */
function audienceQuery(roles: readonly string[] = []) {
  const audience = audiences.find(([, any]) => any.some((role) => roles.includes(role)))?.[0]
  return audience ? { [inUse(`filters[${audience}][$eq]`, audience)]: true } : {}
}

function* loadAchievements(): SagaGenerator {
  const user = yield* select(loggedInUserSelector)
  const { data: cmsAchievements } = yield* CmsService.getAchievements(audienceQuery(user?.roles))
  const held = yield* readRecords()
  const missing = cmsAchievements.filter(
    ({ name }) => !held.some(({ sort }) => sort === sortOf(name)),
  )
  const begun = missing.length ? (yield* ApiService.createAchievements(missing)).data.data : []
  // The start of the app and the offline queue can both begin them: the second answer is empty.
  const userAchievements =
    missing.length && !begun.length ? yield* readRecords() : [...held, ...begun]
  yield* put(getAchievementData.success({ cmsAchievements, userAchievements }))
}

function* readRecords(): SagaGenerator<UserAchievement[]> {
  return (yield* refetchIfStale(selectUserAchievements, () => ApiService.getAchievements())).data
    .data
}

const getAchievementData = new AsyncSaga(
  achievementActions.FETCH_ACHIEVEMENTS,
  loadAchievements,
).catchWith('Error getting achievement data')

/**
 * After a restart, the offline queue may send a check before the achievements are loaded. Running
 * `FETCH_ACHIEVEMENTS` would fail with a text, and the queue repeats a request only after a network
 * error or an overload.
 */
function* loadAchievementsOnce(): SagaGenerator {
  if ((yield* select(selectAchievements)).length) return
  // Without the user's roles, the achievements of every audience would be loaded.
  yield* ownRecord()
  yield* loadAchievements()
}

export const getUserAchievement = new AsyncSaga(
  achievementActions.FETCH_USER_ACHIEVEMENT,
  function* ({ params }): SagaGenerator {
    const { data } = yield* ApiService.getUserAchievement(params.achievementId)
    yield* put(getUserAchievement.success(data.data))
  },
)

/** In order: the achievement for all workout cards depends on those of the cards before. */
const queued: RequestMeta = {
  globalLoad: false,
  quietOffline: true,
  retryOnFail: true,
  lane: 'achievements',
}

/** Counts something that the user did toward the achievements named, and announces what it earned. */
const checkUserAchievements = new AsyncSaga(
  achievementActions.CHECK_USER_ACHIEVEMENTS,
  function* ({ params }): SagaGenerator {
    if (params.achievements.length) yield* loadAchievementsOnce()
    const known = yield* select(selectAchievements)
    const checkedAchievements = params.achievements.flatMap(
      ({ name }) => known.find((achievement) => achievement.name === name) ?? [],
    )
    const updatedAchievements = yield* advance(checkedAchievements, params)
    const { doneAt } = params
    yield* put(checkUserAchievements.success({ updatedAchievements, checkedAchievements, doneAt }))
  },
  queued,
).catchWith('Error checking user achievements')

const updateWorkoutCardAchievements = new AsyncSaga(
  bmtWorkoutActions.UPDATE_WORKOUT_CARD_ACHIEVEMENTS,
  function* ({ params: { completions } }): SagaGenerator {
    yield* loadAchievementsOnce()
    const achievements = yield* select(selectAchievements)
    const records = yield* select(selectUserAchievements)
    yield* advance(cardAchievements({ achievements, records, completions }))
    yield* put(updateWorkoutCardAchievements.success({ doneAt: completions.at(-1)?.timeStamp }))
  },
  queued,
).catchWith('Could not update workout card achievements')

/**
 * Advances achievements by one step each. What has been earned is announced even when a later one fails:
 * it is left out when the offline queue repeats the request.
 */
function* advance(
  achievements: readonly Achievement[],
  { achievementData, silenceCompletionModal }: Partial<AchievementCheck> = {},
): SagaGenerator<readonly UpdatedAchievement[]> {
  const updated: UpdatedAchievement[] = []
  try {
    for (const cmsAchievement of achievements) {
      const userAchievement = yield* advanceOne(cmsAchievement.name, achievementData)
      if (userAchievement) updated.push({ cmsAchievement, userAchievement })
    }
  } finally {
    if (!silenceCompletionModal) yield* announce(updated)
  }
  return updated
}

/** Leaves an achievement alone that is earned already. */
function* advanceOne(
  name: string,
  achievementData: unknown,
): SagaGenerator<UserAchievement | undefined> {
  const records = yield* select(selectUserAchievements)
  const { FETCH_USER_ACHIEVEMENT, UPDATE_USER_ACHIEVEMENT } = achievementActions
  const record =
    records.find(({ sort }) => sort === sortOf(name)) ??
    (yield* runOrThrow(FETCH_USER_ACHIEVEMENT, { achievementId: name }, noLoadingOverlay))
  if (record.completionDate) return undefined
  const { data: updated } = (yield* ApiService.updateAchievement(name, achievementData)).data
  yield* put(action(UPDATE_USER_ACHIEVEMENT, { updated }))
  return updated
}

function* announce(updated: readonly UpdatedAchievement[]): SagaGenerator {
  const completed = updated.filter(({ userAchievement }) => userAchievement.completionDate)
  if (completed.length) {
    const modal = target(MODAL_ROUTES.ACHIEVEMENT_MODAL, { updatedAchievements: completed })
    yield* put(openRewardModal(modal))
  }
  for (const { cmsAchievement, userAchievement } of updated) {
    const { id, displayName, description, goal } = cmsAchievement
    const { progress, completionDate } = userAchievement
    if (completionDate || progress <= 0) continue
    const steps = `${description} ${progress}/${goal}`
    yield* put(successToast(`${displayName} progress.`, steps, String(id)))
  }
}

const navigateToAchievementsPage = new AsyncSaga(
  achievementActions.NAVIGATE_TO_ACHIEVEMENTS_PAGE,
  function* ({ params: { achievement, userData } = {} }): SagaGenerator {
    const params = achievement && userData ? { achievement, userData } : {}
    yield* put(navigate(NAV_ROUTES.ACHIEVEMENTS_PAGE, params))
  },
)

const navigateToViewAchievementPage = new AsyncSaga(
  achievementActions.NAVIGATE_TO_VIEW_ACHIEVEMENT_PAGE,
  function* ({ params: { item, userAchievement } }): SagaGenerator {
    const params = item && userAchievement ? { item, userAchievement } : {}
    yield* put(navigate(NAV_ROUTES.VIEW_ACHIEVEMENT_PAGE, params))
  },
)

export function* achievementSagas(): SagaGenerator {
  yield* everyRequest(getUserAchievement, checkUserAchievements, updateWorkoutCardAchievements)
  yield* latestRequest(
    getAchievementData,
    navigateToAchievementsPage,
    navigateToViewAchievementPage,
  )
}
