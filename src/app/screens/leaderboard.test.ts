/*
 * Draws the leaderboard screens for the `dep` account, with one achievement shared by the page and
 * the modal.
 */
import { leaderboardScreens } from '#/app/screens/leaderboard'
import { routesOf } from '#/app/screens/table'
import { MODAL_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import { drawScreens } from '#/testing/drawScreens'

const item = { id: 1, name: 'login', goal: 5, displayName: 'Regular', description: 'Come back' }
/**
 * Matches `item`: the sort ends in its name, `login`, and a progress of 5 reaches the goal of 5,
 * so it counts as completed.
 */
const userAchievement = { sort: 'achievement_login', progress: 5, completionDate: '2026-01-01' }

drawScreens('dep', routesOf(leaderboardScreens), {
  [NAV_ROUTES.VIEW_ACHIEVEMENT_PAGE]: { item, userAchievement },
  [MODAL_ROUTES.ACHIEVEMENT_MODAL]: {
    updatedAchievements: [{ cmsAchievement: item, userAchievement }],
  },
  [MODAL_ROUTES.LEADERBOARD_MODAL]: { title: 'you earned points', pointValue: 10 },
})
