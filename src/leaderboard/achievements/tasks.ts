import { all, call, put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { ROLES } from '#/core/auth/roles'
import { CmsService } from '#/core/cms/CmsService'
import { inUse } from '#/core/cms/content'
import { successToast } from '#/core/common/actions'
import { navigate, target } from '#/core/navigation/requests'
import { MODAL_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { everyRequest, latestRequest } from '#/core/requests/register'
import { noLoadingOverlay } from '#/core/requests/request'
import { runOrThrow } from '#/core/requests/runAsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import {
  type Achievement,
  achievementActions,
  selectAchievements,
  selectUserAchievements,
  sortOf,
} from '#/leaderboard/achievements/slice'
import { openRewardModal } from '#/leaderboard/modals'
import type { UpdatedAchievement } from '#/leaderboard/routes'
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

const getAchievementData = new AsyncSaga(
  achievementActions.FETCH_ACHIEVEMENTS,
  function* (): SagaGenerator {
    const user = yield* select(loggedInUserSelector)
    const { data: cmsAchievements } = yield* CmsService.getAchievements(audienceQuery(user?.roles))
    const held = (yield* ApiService.getAchievements()).data.data
    const missing = cmsAchievements.filter(
      ({ name }) => !held.some(({ sort }) => sort === sortOf(name)),
    )
    const begun = missing.length ? (yield* ApiService.createAchievements(missing)).data.data : []
    const userAchievements = [...held, ...begun]
    yield* put(getAchievementData.success({ cmsAchievements, userAchievements }))
  },
).catchWith('Error getting achievement data')

export const getUserAchievement = new AsyncSaga(
  achievementActions.FETCH_USER_ACHIEVEMENT,
  function* ({ params }): SagaGenerator {
    const { data } = yield* ApiService.getUserAchievement(params.achievementId)
    yield* put(getUserAchievement.success(data.data))
  },
)

const updateUserAchievement = new AsyncSaga(
  achievementActions.UPDATE_USER_ACHIEVEMENT,
  function* ({ params: { id, achievementData } }): SagaGenerator {
    const { data } = yield* ApiService.updateAchievement(id, achievementData)
    yield* put(updateUserAchievement.success(data.data))
  },
)

/** Counts something that the user did toward the achievements named, and announces what it earned. */
const checkUserAchievements = new AsyncSaga(
  achievementActions.CHECK_USER_ACHIEVEMENTS,
  function* ({ params }): SagaGenerator {
    const known = yield* select(selectAchievements)
    const checkedAchievements = params.achievements.flatMap(
      ({ name }) => known.find((achievement) => achievement.name === name) ?? [],
    )
    const records = yield* select(selectUserAchievements)
    const recordOf = ({ name }: Achievement) => records.find(({ sort }) => sort === sortOf(name))
    const outcomes = yield* all(
      checkedAchievements.map((achievement) =>
        call(updateCmsAchievement, achievement, recordOf(achievement), params.achievementData),
      ),
    )
    const updatedAchievements = outcomes.flatMap((outcome) => outcome ?? [])
    if (!params.silenceCompletionModal) yield* announce(updatedAchievements)
    yield* put(checkUserAchievements.success({ updatedAchievements, checkedAchievements }))
  },
).catchWith('Error checking user achievements')

/** Leaves an achievement alone that is earned already. */
function* updateCmsAchievement(
  cmsAchievement: Achievement,
  held: UpdatedAchievement['userAchievement'] | undefined,
  achievementData: unknown,
): SagaGenerator<UpdatedAchievement | null> {
  const { name } = cmsAchievement
  const { FETCH_USER_ACHIEVEMENT, UPDATE_USER_ACHIEVEMENT } = achievementActions
  const record =
    held ?? (yield* runOrThrow(FETCH_USER_ACHIEVEMENT, { achievementId: name }, noLoadingOverlay))
  if (record.completionDate) return null
  const update = { id: name, achievementData }
  const userAchievement = yield* runOrThrow(UPDATE_USER_ACHIEVEMENT, update, noLoadingOverlay)
  return { cmsAchievement, userAchievement }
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
  yield* everyRequest(getUserAchievement, updateUserAchievement, checkUserAchievements)
  yield* latestRequest(
    getAchievementData,
    navigateToAchievementsPage,
    navigateToViewAchievementPage,
  )
}
