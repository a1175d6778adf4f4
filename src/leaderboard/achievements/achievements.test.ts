import { waitFor } from '@testing-library/react-native'
import type { RootState } from '#/core/store/state'
import { AchievementState, achievement, achievementActions } from '#/leaderboard/achievements/slice'
import { stepsOf } from '#/leaderboard/achievements/steps'
import { achievementSagas } from '#/leaderboard/achievements/tasks'
import { rewardModalSagas } from '#/leaderboard/modals'
import { UserState, user } from '#/profile/slice'
import { type Answers, refusal, startFeature } from '#/testing/startFeature'

const { CHECK_USER_ACHIEVEMENTS, FETCH_ACHIEVEMENTS } = achievementActions

const known = ['reader', 'runner', 'sharer'].map((name, at) => ({
  id: at + 1,
  name,
  goal: 5,
  displayName: name.toUpperCase(),
  description: 'Do it',
}))
const record = (name: string, progress: number, completionDate?: string) => ({
  sort: `achievement_${name}`,
  progress,
  completionDate,
})

const start = (answers: Answers, state: Partial<RootState> = {}) =>
  startFeature({
    slices: { achievement, user },
    state: { achievement: AchievementState({ achievementData: known }), ...state },
    tasks: [achievementSagas, rewardModalSagas],
    answers,
  })

test('a check announces what it earned, and how far the rest is, each with its own answer', async () => {
  const app = start({
    'GET /achievements/reader': record('reader', 4),
    'PUT /achievements/reader': record('reader', 5, 'today'),
    'GET /achievements/runner': record('runner', 1),
    'PUT /achievements/runner': record('runner', 2),
    'GET /achievements/sharer': record('sharer', 5, 'last week'),
  })
  const achievements = [...known, { name: 'of another audience' }]
  const { success } = await app.request(CHECK_USER_ACHIEVEMENTS, { achievements })
  expect(success?.payload).toEqual({
    checkedAchievements: known,
    updatedAchievements: [
      { cmsAchievement: known[0], userAchievement: record('reader', 5, 'today') },
      { cmsAchievement: known[1], userAchievement: record('runner', 2) },
    ],
  })
  expect(app.toasts()).toEqual(['Do it 2/5'])
  await waitFor(() =>
    expect(app.opened()).toMatchObject([
      ['AchievementModal', { updatedAchievements: [{ cmsAchievement: { name: 'reader' } }] }],
    ]),
  )
  expect(app.store.getState().achievement.userAchievementData).toHaveLength(2)
})

test('a check that fails in part announces nothing, and one at sign-in stays silent', async () => {
  const app = start({
    'GET /achievements/reader': record('reader', 4),
    'PUT /achievements/reader': record('reader', 5, 'today'),
    'GET /achievements/runner': refusal(500),
  })
  await expect(app.request(CHECK_USER_ACHIEVEMENTS, { achievements: known })).rejects.toBe(
    'Error checking user achievements',
  )
  await app.request(CHECK_USER_ACHIEVEMENTS, {
    achievements: [{ name: 'reader' }],
    silenceCompletionModal: true,
  })
  expect([app.toasts(), app.opened()]).toEqual([[], []])
})

test.each([
  [['dep', 'recruiter'], 'audienceRecruiter'],
  [['manager'], 'audienceRecruiter'],
  [['general', 'dep'], 'audienceAtp'],
  [['general'], 'audienceGeneral'],
  [['admin'], undefined],
])('users with the roles %j get the achievements for %s', async (roles, audience) => {
  const path = audience ? `?filters%5B${audience}%5D%5B%24eq%5D=true` : ''
  const created = record('runner', 0)
  const app = start(
    {
      [`GET /achievements${path}`]: known.slice(0, 2),
      'GET /achievements': audience ? [record('reader', 1)] : known.slice(0, 2),
      'POST /achievements': [created],
    },
    { user: UserState({ loggedInUser: { id: 'u1', roles } as never }) },
  )
  await app.request(FETCH_ACHIEVEMENTS, {})
  expect(app.sent()[0]).toEqual([`GET /achievements${path}`, undefined])
  expect(app.store.getState().achievement.achievementData).toEqual(known.slice(0, 2))
  expect(app.store.getState().achievement.userAchievementData).toContainEqual(created)
})

test.each([
  [3, [5, false], [2, true], [1, true]],
  [10, [10, true], [5, true], [2, true], [1, true]],
])('with a progress of %i the steps are %j', (progress, ...steps) => {
  const subGoals = [1, 2, 5].map((goal) => ({ goal }))
  const rows = stepsOf({ id: 1, name: 'x', goal: 10, subGoals }, progress)
  expect(rows.map(({ goal, isReached }) => [goal, isReached])).toEqual(steps)
})
