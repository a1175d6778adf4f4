import { waitFor } from '@testing-library/react-native'
import { careersActions } from '#/careers/requests'
import { authActions } from '#/core/auth/actions'
import { commonActions } from '#/core/common/actions'
import { DAY } from '#/core/dates/dates'
import { request } from '#/core/requests/request'
import { successType } from '#/core/requests/requestType'
import { taskCompletionSagas } from '#/leaderboard/completion/tasks'
import { rewardModalSagas } from '#/leaderboard/modals'
import { leaderboardActions } from '#/leaderboard/requests'
import { LeaderboardState, leaderboard, leaderboardWeek } from '#/leaderboard/slice'
import { leaderboardSagas } from '#/leaderboard/tasks'
import { leagueStart, leagueWeek } from '#/leaderboard/weeks'
import { UserState, user } from '#/profile/slice'
import { type Answers, refusal, startFeature } from '#/testing/startFeature'

const mockDevice = { store: jest.requireActual('#/testing/memoryStore').memoryStore().store }
jest.mock('#/platform/secureStore', () => ({
  get secureStore() {
    return mockDevice.store
  },
}))

const { FETCH_CURRENT_LEADERBOARDS, MARK_LEADERBOARD_RESULT_AS_VIEWED, HANDLE_BMT_WEEK_VIEW } =
  leaderboardActions

const boards = (tier?: string) => ({
  team: null,
  teamLeaderboard: { data: [] },
  league: tier ? { tier } : null,
  leagueLeaderboard: { data: [{ id: 'u1', value: 10, tier }] },
})

type Task = { taskId: string; type: string; [field: string]: unknown }
const task = ({ taskId, type, ...more }: Task) => ({
  taskId,
  type,
  id: taskId,
  sort: taskId,
  description: `Do ${taskId}`,
  value: 20,
  goal: 1,
  progress: 0,
  ...more,
})

const BOARDS = 'GET /leaderboard/user/u1'
const TASKS = 'GET /leaderboard/user/u1/tasks'
const put = (taskId: string) => `PUT /leaderboard/user/u1/tasks/${taskId}`

const start = (answers: Answers, roles = ['dep'], access?: null) =>
  startFeature({
    slices: { leaderboard, leaderboardWeek, user },
    state: { user: UserState({ loggedInUser: { id: 'u1', roles } as never }) },
    tasks: [leaderboardSagas, taskCompletionSagas, rewardModalSagas],
    answers,
    access,
  })

test('another league is announced once, however many fetches find it, and the first one never', async () => {
  const app = start({ [BOARDS]: boards('silver') })
  const fetch = () => app.request(FETCH_CURRENT_LEADERBOARDS)
  await fetch()
  app.answers[BOARDS] = boards('platinum')
  await Promise.all([fetch(), fetch()])
  app.answers[BOARDS] = boards('gold')
  await fetch()
  app.answers[BOARDS] = boards('unheard of')
  await fetch()
  app.answers[BOARDS] = { ...boards('bronze'), teamLeaderboard: undefined }
  await expect(fetch()).rejects.toBe('Error getting leaderboards')
  await waitFor(() => expect(app.opened()).toHaveLength(2))
  expect(app.opened()).toEqual([
    [
      'LeaderboardModal',
      { title: "you've ranked up", description: 'You are now in the Platinum League' },
    ],
    [
      'LeaderboardModal',
      { title: "you've lost rank", description: 'You are now in the Gold League' },
    ],
  ])
  expect(app.store.getState().leaderboard.league).toEqual({ tier: 'unheard of' })
  expect(app.store.getState().leaderboardWeek).toBe(leagueWeek())
})

test("last week's results are offered until they were seen, and the next ones in the next week", async () => {
  async function offered() {
    const lastWeek = `${BOARDS}?leagueStart=${leagueStart(1)}`
    const app = start({ [BOARDS]: boards('gold'), [lastWeek]: boards('silver') })
    await app.request(FETCH_CURRENT_LEADERBOARDS)
    app.store.dispatch({ type: authActions.HOMEPAGE_LOADED })
    await waitFor(() =>
      expect(app.actions.map(({ type }) => type)).toContain(
        successType(leaderboardActions.SHOW_LEADERBOARD_RESULTS_MODAL),
      ),
    )
    await app.request(FETCH_CURRENT_LEADERBOARDS)
    await app.request(MARK_LEADERBOARD_RESULT_AS_VIEWED)
    return app.opened()
  }
  const results = [['LeaderboardModal', { isPrevious: true }]]
  expect([await offered(), await offered()]).toEqual([results, []])
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 7 * DAY)
  expect(await offered()).toEqual(results)
  jest.restoreAllMocks()
})

test('an event counts toward the open tasks that it fits, and completed ones are announced', async () => {
  const tasks = [
    task({ taskId: 'any', type: 'weekXBmt' }),
    task({ taskId: 'first', type: 'weekXBmt', data: { slug: 0 } }),
    task({ taskId: 'third', type: 'weekXBmt', data: { slug: 2, name: 'Week 2' } }),
    task({ taskId: 'text', type: 'weekXBmt', data: { slug: '2' } }),
    task({ taskId: 'other', type: 'weekXBmt', data: { slug: 3 } }),
    task({ taskId: 'list', type: 'weekXBmt', data: { slugs: [2] } }),
    task({ taskId: 'done', type: 'weekXBmt', completionDate: 'today' }),
    task({ taskId: 'quiz', type: 'quizzes' }),
  ]
  const done = { ...tasks[2], progress: 1, completionDate: 'now' }
  const app = start({
    [TASKS]: { weekly: tasks },
    [BOARDS]: boards('gold'),
    [put('third')]: { weekly: done },
  })
  await app.request(HANDLE_BMT_WEEK_VIEW, { order: 3, title: 'Week 2' })
  const data = { slug: 2, name: 'Week 2' }
  const updates = app.sent().filter(([call]) => call?.toString().startsWith('PUT'))
  expect(updates).toEqual(['any', 'first', 'third'].map((id) => [put(id), { data }]))
  await waitFor(() =>
    expect(app.opened()).toEqual([
      [
        'LeaderboardModal',
        { title: "you've earned points!", description: 'Do third', pointValue: 20 },
      ],
    ]),
  )
  expect(app.store.getState().leaderboard.tasks.map(({ progress }) => progress)).toEqual([
    0, 0, 1, 0, 0, 0, 0, 0,
  ])
  await waitFor(() => expect(app.store.getState().leaderboard.league).toEqual({ tier: 'gold' }))
})

test('a career counts once, and a workout only on its own day', async () => {
  const week = leagueStart()
  const tasks = {
    daily: [
      task({ taskId: 'now', type: 'dailyworkout', sort: `daily_${week}_1` }),
      task({ taskId: 'past', type: 'dailyworkout', sort: 'daily_2020-01-05_1' }),
    ],
    weekly: [
      task({ taskId: 'seen', type: 'xCareers', taskData: ['pilot'] }),
      task({ taskId: 'more', type: 'xCareers' }),
      task({ taskId: 'list', type: 'particularCareer', data: { slugs: ['pilot'] } }),
    ],
  }
  const app = start({ [TASKS]: tasks, [BOARDS]: boards('gold') })
  const sent = () => app.sent().flatMap(([call]) => String(call).match(/tasks\/(.+)/)?.[1] ?? [])
  await app.request(leaderboardActions.FETCH_LEADERBOARD_TASKS)
  const career = { slug: 'pilot' } as never
  app.store.dispatch(request(careersActions.UPDATE_CAREER_ACHIEVEMENTS, { career }))
  await waitFor(() => expect(sent().sort()).toEqual(['list', 'more']))
  const [yesterday, today] = [1, 0].map((days) => new Date(Date.now() - days * DAY).toISOString())
  for (const payload of [
    { isComplete: false, doneAt: today },
    { isComplete: true, doneAt: yesterday },
    { isComplete: true, doneAt: today },
  ])
    app.store.dispatch({ type: 'SAVE_TRAINING_SCHEDULE_SUCCESS', payload } as never)
  await waitFor(() => expect(sent().slice(2)).toEqual(['now']))
})

test('an event of a new week counts toward its tasks, not those held since the last one', async () => {
  const weekly = (taskId: string) => ({ weekly: [task({ taskId, type: 'playGame' })] })
  const app = start({ [TASKS]: weekly('old'), [BOARDS]: boards('gold') })
  await app.request(FETCH_CURRENT_LEADERBOARDS)
  await app.request(leaderboardActions.FETCH_LEADERBOARD_TASKS)
  app.answers[TASKS] = weekly('new')
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 7 * DAY)
  await app.request(leaderboardActions.HANDLE_GAME_PLAYED)
  jest.restoreAllMocks()
  expect(app.sent().filter(([call]) => String(call).startsWith('PUT'))).toEqual([[put('new'), {}]])
})

test('one failed update discards the others, and guests count nothing', async () => {
  const weekly = ['a', 'b'].map((taskId) => task({ taskId, type: 'playGame' }))
  const done = { weekly: { ...weekly[0], completionDate: 'now' } }
  const answers = { [TASKS]: { weekly }, [put('a')]: done, [put('b')]: refusal(500) }
  const app = start(answers)
  await expect(app.request(leaderboardActions.HANDLE_GAME_PLAYED)).rejects.toBe(
    'Error updating leaderboard tasks',
  )
  expect(app.store.getState().leaderboard.tasks).toEqual(weekly)
  expect(app.opened()).toEqual([])

  const guest = start(answers, [], null)
  await guest.request(leaderboardActions.HANDLE_GAME_PLAYED)
  expect([guest.sent(), guest.errors()]).toEqual([[], []])
})

test('without a network an event is lost silently', async () => {
  const cutOff = new TypeError('Network request failed')
  const app = start({ [TASKS]: cutOff, [BOARDS]: cutOff })
  app.store.dispatch({ type: commonActions.OFFLINE })
  await expect(app.request(leaderboardActions.HANDLE_GAME_PLAYED)).rejects.toBeTruthy()
  // With the tasks held, the boards are what fails.
  app.answers[TASKS] = { weekly: [task({ taskId: 'a', type: 'quizzes' })] }
  await app.request(leaderboardActions.HANDLE_GAME_PLAYED)
  await waitFor(() =>
    expect(app.errors()).toEqual([
      ['Error getting tasks', false],
      ['Error updating leaderboard tasks', false],
      ['Error getting leaderboards', false],
    ]),
  )
})

test("a recruiter's team comes without a league, and an empty last week clears what was held", () => {
  const held = LeaderboardState({
    league: { tier: 'gold' },
    previousWeekLeague: { tier: 'gold' },
    hasViewed: true,
  })
  const after = (type: string, payload?: object) =>
    leaderboard(held, { type: successType(type), payload } as never)
  const { GET_RECRUITER_TEAM_LEADERBOARD, GET_PREVIOUS_LEADERBOARD } = leaderboardActions
  expect(after(GET_RECRUITER_TEAM_LEADERBOARD, { teamMembers: [] }).league).toBeNull()
  expect(after(FETCH_CURRENT_LEADERBOARDS)).toBe(held)
  expect(after(GET_PREVIOUS_LEADERBOARD, {})).toMatchObject({
    previousWeekLeague: null,
    hasViewed: null,
  })
})
