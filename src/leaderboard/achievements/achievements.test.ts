/*
 * Drives the achievement sagas, the reward modal and the offline queue together, with network
 * answers fixed by method and path. The tests look at the effects from outside: requests sent,
 * modals opened, toasts shown and records stored. They cover checks that succeed, fail in part or
 * are repeated by the queue, then the choice of audience, and last the pure function that works
 * out the steps.
 */
import { waitFor } from '@testing-library/react-native'
import { commonActions } from '#/core/common/actions'
import { sendQueue } from '#/core/offline/outbox'
import { request } from '#/core/requests/request'
import type { RootState } from '#/core/store/state'
import { bmtWorkoutActions } from '#/fitness/bmtWorkout/slice'
import { AchievementState, achievement, achievementActions } from '#/leaderboard/achievements/slice'
import { stepsOf } from '#/leaderboard/achievements/steps'
import { achievementSagas } from '#/leaderboard/achievements/tasks'
import { rewardModalSagas } from '#/leaderboard/modals'
import { UserState, user } from '#/profile/slice'
import { type Answers, refusal, startFeature } from '#/testing/startFeature'

const { CHECK_USER_ACHIEVEMENTS, FETCH_ACHIEVEMENTS } = achievementActions

/**
 * Ids start at 1, and the common goal of 5 means that a record at 4 is one step from being earned.
 */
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

/**
 * The given state is spread last, so a test can replace the loaded achievements, for instance with
 * an empty state as after a restart.
 */
const start = (answers: Answers, state: Partial<RootState> = {}) =>
  startFeature({
    slices: { achievement, user },
    state: { achievement: AchievementState({ achievementData: known }), ...state },
    tasks: [achievementSagas, rewardModalSagas, sendQueue],
    answers,
  })

// Three cases in one check: reader goes from 4 to 5 and is earned, runner goes from 1 to 2 and
// only advances, and sharer was earned before, so no PUT is sent for it.
test('a check announces what it earned, and how far the rest is, each with its own answer', async () => {
  const app = start({
    'GET /achievements/reader': record('reader', 4),
    'PUT /achievements/reader': record('reader', 5, 'today'),
    'GET /achievements/runner': record('runner', 1),
    'PUT /achievements/runner': record('runner', 2),
    'GET /achievements/sharer': record('sharer', 5, 'last week'),
  })
  // The extra name matches no loaded achievement and has to be dropped from `checkedAchievements`
  // without failing the check.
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
  // Only the two advanced records are stored. The one for sharer was fetched to look at its
  // completion date, but fetching alone does not put it in the slice.
  expect(app.store.getState().achievement.userAchievementData).toHaveLength(2)
})

test('a check that fails in part announces the rest, and one at sign-in stays silent', async () => {
  const app = start({
    'GET /achievements/reader': record('reader', 4),
    'PUT /achievements/reader': record('reader', 5, 'today'),
    'GET /achievements/sharer': record('sharer', 4),
    'PUT /achievements/sharer': record('sharer', 5, 'today'),
    'GET /achievements/runner': refusal(500),
  })
  // Reader is earned here as well, but silently. The list of opened modals below has to match in
  // length, so a modal for it would fail the test.
  await app.request(CHECK_USER_ACHIEVEMENTS, {
    achievements: [{ name: 'reader' }],
    silenceCompletionModal: true,
  })
  // The order matters: achievements are advanced one after another and the first failure ends the
  // run. Sharer has to come first to be earned before runner is refused.
  const achievements = ['sharer', 'runner'].map((name) => ({ name }))
  await expect(app.request(CHECK_USER_ACHIEVEMENTS, { achievements })).rejects.toBe(
    'Error checking user achievements',
  )
  await waitFor(() =>
    expect(app.opened()).toMatchObject([
      ['AchievementModal', { updatedAchievements: [{ cmsAchievement: { name: 'sharer' } }] }],
    ]),
  )
})

test('a workout card counts after a restart, when the achievements are not loaded yet', async () => {
  const names = ['workout_beginner', 'workout_first_core_completed']
  const achievements = names.map((name, id) => ({ id, name, goal: 1, category: 'workoutCard' }))
  const records = names.map((name) => ({ ...record(name, 0), achievementId: name, goal: 1 }))
  const earned = (at: number) => ({ ...records[at], progress: 1, completionDate: 'now' })
  const [beginner, first] = [earned(0), earned(1)]
  // The first call takes the error out of the array; later calls find it empty and return the
  // answer. Each use of the helper has an array of its own, so each request is lost once.
  const loseOnce = (answer: unknown) => {
    const answers = [new TypeError('Network request failed')]
    return () => answers.pop() ?? answer
  }
  const app = start(
    {
      'GET /achievements?filters%5BaudienceAtp%5D%5B%24eq%5D=true': achievements,
      'GET /achievements': loseOnce(records),
      'PUT /achievements/workout_beginner': beginner,
      'PUT /achievements/workout_first_core_completed': loseOnce(first),
    },
    {
      achievement: AchievementState(),
      user: UserState({ loggedInUser: { id: 'u1', roles: ['dep'] } as never }),
    },
  )
  const completions = [{ slug: 'core', timeStamp: '2027-01-04T10:00:00Z' }]
  app.store.dispatch(request(bmtWorkoutActions.UPDATE_WORKOUT_CARD_ACHIEVEMENTS, { completions }))
  // `waitFor` repeats this callback, so each attempt reports the network as back and lets the
  // queue try again, until nothing is queued.
  await waitFor(() => {
    app.store.dispatch({ type: commonActions.ONLINE })
    expect(app.store.getState().offlineQueue.queuedItems.size).toBe(0)
  })
  // The first run is lost while reading the records, before any PUT. The second stores the
  // beginner card and loses the other, and the third sends only the lost one again. Requests that
  // are not a PUT give an empty array, which `flatMap` removes.
  expect(app.sent().flatMap(([call]) => String(call).match(/PUT .*\/(.*)/)?.[1] ?? [])).toEqual([
    'workout_beginner',
    'workout_first_core_completed',
    'workout_first_core_completed',
  ])
  const modalOf = (userAchievement: object) => [
    'AchievementModal',
    { updatedAchievements: [{ userAchievement }] },
  ]
  // Two modals of one achievement each: the beginner card is announced by the run that failed
  // after it, the other by the repeat.
  await waitFor(() => expect(app.opened()).toMatchObject([beginner, first].map(modalOf)))
  expect(app.errors()).toEqual([])
})

// The order of the audiences decides, not that of the user's roles: 'dep' with 'recruiter' gives
// the recruiter audience. A role that belongs to none, such as 'admin', leaves the request without
// a filter.
test.each([
  [['dep', 'recruiter'], 'audienceRecruiter'],
  [['manager'], 'audienceRecruiter'],
  [['general', 'dep'], 'audienceAtp'],
  [['general'], 'audienceGeneral'],
  [['admin'], undefined],
])('users with the roles %j get the achievements for %s', async (roles, audience) => {
  const path = audience ? `?filters%5B${audience}%5D%5B%24eq%5D=true` : ''
  const created = record('runner', 0)
  // Without an audience, both GET keys are the same path, so the achievements also serve as the
  // answer for the records. They have no `sort`, so both count as missing and are created. With an
  // audience, only runner lacks a record.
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

// At 3, the goals 1 and 2 are reached and 5 comes next. At 10 no sub-goal is left, so the
// achievement's own goal of 10 is the top row, and it is reached too.
test.each([
  [3, [5, false], [2, true], [1, true]],
  [10, [10, true], [5, true], [2, true], [1, true]],
])('with a progress of %i the steps are %j', (progress, ...steps) => {
  // Ascending order is required, because `stepsOf` takes the number of reached steps as the index
  // of the next one.
  const subGoals = [1, 2, 5].map((goal) => ({ goal }))
  const rows = stepsOf({ id: 1, name: 'x', goal: 10, subGoals }, progress)
  expect(rows.map(({ goal, isReached }) => [goal, isReached])).toEqual(steps)
})
