import { put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { ROLES } from '#/core/auth/roles'
import { CmsService } from '#/core/cms/CmsService'
import { inUse } from '#/core/cms/content'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { sortOf } from '#/leaderboard/achievements/records'
import { achievementActions } from '#/leaderboard/achievements/requests'
import { loggedInUserSelector } from '#/profile/selectors'

/** The first of these that fits a user names the achievements meant for them. */
const audiences: [key: string, roles: string[]][] = [
  ['audienceRecruiter', [ROLES.RECRUITER, ROLES.MANAGER]],
  ['audienceAtp', [ROLES.DEP]],
  ['audienceGeneral', [ROLES.GENERAL]],
]

/** Everything is for those who belong to no audience. */
function audienceQuery(roles: readonly string[] = []) {
  const audience = audiences.find(([, any]) => any.some((role) => roles.includes(role)))?.[0]
  return audience ? { [inUse(`filters[${audience}][$eq]`, audience)]: true } : {}
}

export const getAchievementData = new AsyncSaga(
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
).catch(function* (): SagaGenerator {
  yield* put(getAchievementData.error('Error getting achievement data'))
})

export const navigateToAchievementsPage = new AsyncSaga(
  achievementActions.NAVIGATE_TO_ACHIEVEMENTS_PAGE,
  function* ({ params: { achievement, userData } = {} }): SagaGenerator {
    const params = achievement && userData ? { achievement, userData } : {}
    yield* put(navigate(NAV_ROUTES.ACHIEVEMENTS_PAGE, params))
  },
)

export const navigateToViewAchievementPage = new AsyncSaga(
  achievementActions.NAVIGATE_TO_VIEW_ACHIEVEMENT_PAGE,
  function* ({ params: { item, userAchievement } }): SagaGenerator {
    const params = item && userAchievement ? { item, userAchievement } : {}
    yield* put(navigate(NAV_ROUTES.VIEW_ACHIEVEMENT_PAGE, params))
  },
)

export function* achievementSagas(): SagaGenerator {
  yield* latestRequest(
    getAchievementData,
    navigateToAchievementsPage,
    navigateToViewAchievementPage,
  )
}
