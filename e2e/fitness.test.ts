/*
 * Works through the fitness pages: the 14-week plan, workout cards, timed routines, the timer, the
 * weight log and the fitness score. `openPlan` and `openRoutine` lead to a page, `restart` shows
 * what outlasts a reload, and `savesOf` lists what was sent to the training record, which reveals
 * double or missing saves. `callsOf` reads and prepares that record directly, while
 * `services.answer` replaces single responses to provoke failures. Clocks are moved instead of
 * waited for. Many expected numbers rest on the demo member `dep`, who is in week 3 with two of
 * three workouts done.
 */
import type { Page } from '@playwright/test'
import { loseResponse } from './core/badNetwork.ts'
import { fill } from './core/editor.ts'
import { workout } from './core/members.ts'
import { callsOf, dispatch, enter, open, WITH_STORE } from './core/store.ts'
import { expect, test } from './fixture.ts'
import { type Account, press } from './phone.ts'
import type { Services } from './services.ts'

test.use({ alone: WITH_STORE })

// A workout earns points, which are announced over whatever comes next.
test.beforeEach(({ page }) =>
  page.addLocatorHandler(page.getByRole('button', { name: 'Dismiss Button' }), (dismiss) =>
    dismiss.click(),
  ),
)

const meta = { globalLoad: false }

/**
 * In milliseconds, the unit of `Date.now()`.
 */
const MINUTE = 60_000
const DAY = 24 * 60 * MINUTE

/** Opens a plan or a program of the fitness page by its title. */
async function openPlan(page: Page, title: string) {
  await open(page, 'FitnessPlanSelectionPage')
  await press(page, title)
}

/** Opens the only routine of the workout card "Mobility". */
async function openRoutine(page: Page) {
  await openPlan(page, 'Daily Training')
  await page
    .getByRole('button', { name: /Mobility/ })
    .last()
    .click()
  await page.getByRole('button', { name: /Hips and Shoulders/ }).click()
}

/** Closes the app and starts it again; a guest enters anew. */
async function restart(page: Page, account: Account | undefined) {
  // The wait at the end matters: the caller opens the next page at once, which needs an app that
  // has started.
  await page.reload()
  if (account)
    await expect(page.getByRole('tab', { name: 'Bottom Menu Home Option' })).toBeVisible()
  else await enter(page)
}

/** What was sent to the training record, oldest first. */
async function savesOf(services: Services) {
  const requests = await services.control<{ method: string; path: string; body: object }[]>(
    'GET',
    'requests',
  )
  // The user's id isn't compared, so requests of whichever account count. `flatMap` filters and
  // picks the body in one go, keeping the order of the log.
  return requests.flatMap(({ method, path, body }) =>
    method === 'PUT' && path.endsWith('/info/training') ? [body] : [],
  )
}

const people: [who: string, account: Account | undefined][] = [
  ['a member', 'dep'],
  ['a guest', undefined],
]

for (const [who, account] of people)
  test.describe(`as ${who}`, () => {
    test('a week of the 14-week plan goes on after a restart, to its end', async ({ page }) => {
      test.slow()
      await enter(page, account)
      // Needed again after each restart, which leaves the plan's pages.
      const openWeek = async () => {
        await openPlan(page, '14-Week Training Schedule')
        await press(page, 'Training Schedule Button')
      }
      await openWeek()
      // Takes the number from the heading, such as `3` from `WEEK 3 FITNESS PLAN`; the end of the
      // test then expects `WEEK 4`. It is read rather than fixed because member and guest needn't
      // be in the same week.
      const [week = ''] = /\d+/.exec(await page.getByLabel('Fitness Plan').innerText()) ?? []
      // The label depends on whether this person's workout has been started before.
      await page.getByRole('button', { name: /^(Start|Continue) Workout$/ }).click()
      await press(page, 'MARK AS COMPLETE')
      await press(page, 'Close Workout')
      await expect(page.getByRole('button', { name: 'Continue Workout' })).toBeVisible()
      await restart(page, account)
      await openWeek()
      await press(page, 'Continue Workout')
      await workout(page)

      const done = page.getByText(/^\d\/3$/)
      // Does as many workouts as the week still lacks: at 1/3 the loop runs twice, at 3/3 not at
      // all.
      while ((await done.innerText()) !== '3/3') {
        const before = await done.innerText()
        await press(page, 'Start Workout')
        await workout(page)
        // Without this wait, the condition could read the old count and begin one workout too
        // many.
        await expect(done).not.toHaveText(before)
      }
      await press(page, 'Complete Week')
      // The page shows the next week before it is saved.
      await expect(page.getByText('Week Successfully Completed')).toBeVisible()
      await expect(page.getByLabel('Fitness Plan')).toHaveText(
        `WEEK ${Number(week) + 1} FITNESS PLAN`,
      )
      await expect(done).toHaveText('0/3')
      // Shows that the new week was kept, and not just displayed.
      await restart(page, account)
      await openWeek()
      await expect(page.getByLabel('Fitness Plan')).toHaveText(
        `WEEK ${Number(week) + 1} FITNESS PLAN`,
      )
    })

    test('a workout card goes on after a restart, to its end', async ({ page }) => {
      await enter(page, account)
      await openRoutine(page)
      await press(page, 'Start Workout')
      await press(page, 'MARK AS COMPLETE')
      await press(page, 'Close Workout')
      // The one finished exercise stays ticked on the list, and the restart below must not lose
      // it.
      await expect(page.getByRole('checkbox', { name: 'Lunges' })).toBeChecked()

      await restart(page, account)
      await openRoutine(page)
      await press(page, 'Resume Workout')
      await press(page, 'Exercise Timer')
      await press(page, 'Mark As Complete')
      await press(page, 'Finish Workout')
      // On the list, and once more on the sheet.
      await press(page, 'Complete Workout')
      // The list behind has a button of the same name, so the search is limited to the sheet.
      const dialog = page.getByRole('dialog', { name: 'Activity Completed' })
      await dialog.getByRole('button', { name: 'Complete Workout' }).click()
      // Guests have no achievements.
      if (account) {
        // The award covers the page, and has to be dismissed before the next press.
        await expect(page.getByRole('dialog', { name: 'You Earned Flexible!' })).toBeVisible()
        await press(page, 'Done')
      }
      await press(page, 'Daily Training')
      // The card must now show `100` behind its name.
      await page.getByRole('button', { name: /Mobility.*100/ }).click()
      await page.getByRole('button', { name: /Hips and Shoulders/ }).click()
      await expect(page.getByText('ROUTINE:')).toBeVisible()
      // No button to start, resume, finish or complete is left, so the routine can't be counted a
      // second time.
      await expect(page.getByRole('button', { name: /Workout$/ })).toHaveCount(0)
    })

    test('a routine runs by its clocks, and is done once', async ({ page }) => {
      await enter(page, account)
      // Installed before the routine opens, so that its timers already run on the controlled
      // clock.
      await page.clock.install({ time: Date.now() })
      await openPlan(page, 'Burpee Challenge')
      await press(page, 'Start Every Day')
      await press(page, 'Start Exercise')
      await press(page, 'Finish Exercise')
      await expect(page.getByRole('button', { name: 'Skip Rest Period' })).toBeVisible()
      // The rest period ends by itself after half a minute, and the next exercise follows without
      // a press.
      await page.clock.runFor(30_000)
      await expect(page.getByRole('heading', { name: 'Burpees' })).toBeVisible()
      await page.getByRole('button', { name: 'BACK' }).click()
      await press(page, 'Quit Workout')

      await restart(page, account)
      await openPlan(page, 'Burpee Challenge')
      await press(page, 'Resume Every Day')
      await press(page, 'Continue Exercise')
      await expect(page.getByText('5 SEC')).toBeVisible()
      // The second click must not finish anything further.
      await page.getByRole('button', { name: 'Finish Exercise' }).dblclick()
      await expect(page.getByRole('heading', { name: 'Congratulations' })).toBeVisible()
      // The clock of the exercise would have ended by now.
      await page.clock.runFor(2 * MINUTE)
      await press(page, 'Back to Burpee Challenge')
      await expect(page.getByText('1 / 5 DAYS COMPLETED')).toBeVisible()
    })
  })

// Two of three workouts repeat week 3, all three lead on to week 4. Either way the new week begins
// at 0/3.
for (const [workouts, toast, week] of [
  [2, 'Current workout week has expired.', 3],
  [3, 'Week Successfully Completed', 4],
] as const)
  test(`a week that ended with ${workouts} workouts leads to week ${week}`, async ({
    page,
    services,
  }) => {
    const path = '/user/users/user-dep/info/training'
    const call = await callsOf(page, 'dep@demo.test')
    // Two are done in the demo.
    if (workouts === 3)
      await call(path, 'PUT', { weekNumber: 3, exerciseNumber: 0, isComplete: true, reps: 0 })
    // The member's real record with nothing but its end changed, to the start of 1970, which is
    // past for any clock in these tests. It is read after the third workout was added and before
    // the answer below replaces it.
    const data = { ...(await call(path)), workoutWeekExpiration: new Date(0).toISOString() }
    await services.answer({ method: 'GET', path: `/backend${path}`, body: { data } })
    await enter(page, 'dep')
    await openPlan(page, '14-Week Training Schedule')
    await press(page, 'Training Schedule Button')
    await expect(page.getByText(toast)).toBeVisible()
    await expect(page.getByLabel('Fitness Plan')).toHaveText(`WEEK ${week} FITNESS PLAN`)
    await expect(page.getByText('0/3')).toBeVisible()
  })

test('a phone whose clock is days ahead ends no running week', async ({ page }) => {
  // Eight days are more than a whole week, so by the phone's clock alone the running week would be
  // over.
  await page.clock.setSystemTime(Date.now() + 8 * DAY)
  await enter(page, 'dep')
  await openPlan(page, '14-Week Training Schedule')
  await press(page, 'Training Schedule Button')
  // Between 0 and 6 full days must remain, which the phone's date by itself wouldn't give.
  await expect(page.getByText(/^WEEK ENDS IN [0-6]D/)).toBeVisible()
  await expect(page.getByText('2/3', { exact: true })).toBeVisible()
  await expect(page.getByText('Current workout week has expired.')).toBeHidden()
})

test('a week that ends while the app is away is closed on the way back, but not during a workout', async ({
  page,
  phone,
  services,
}) => {
  const start = Date.now()
  // Counted from the start of the test, not from the last return: 1 means seven days after it, 2
  // means fourteen.
  const returnAfterWeeks = (weeks: number) => phone.leaveUntil(start + weeks * 7 * DAY)
  // A renewed token would show that only the phone's clock has gone on.
  await services.control('POST', 'tokens', { accessSeconds: 1e8, refreshSeconds: 1e8 })
  await enter(page, 'dep')
  await openPlan(page, '14-Week Training Schedule')
  await press(page, 'Training Schedule Button')
  await press(page, 'Continue Workout')
  await expect(page.getByRole('button', { name: 'MARK AS COMPLETE' })).toBeVisible()
  await returnAfterWeeks(1)
  // A week has passed, but the workout was open on the return, so its week still stands at 2/3.
  await page.goBack()
  await expect(page.getByText('2/3', { exact: true })).toBeVisible()
  // The running week ends, whichever one is shown, and also from another tab.
  await page.getByRole('tab', { name: 'Week 4', exact: true }).click()
  await page.getByRole('tab', { name: 'Bottom Menu Home Option' }).click()
  await returnAfterWeeks(2)
  // The second return finds no workout open, and now the week is closed.
  await expect(page.getByText('Current workout week has expired.')).toBeVisible()
  await page.getByRole('tab', { name: 'Bottom Menu More Option' }).click()
  // The expired week had two workouts, so week 3 itself begins again.
  await page.getByRole('tab', { name: 'Week 3', exact: true }).click()
  await expect(page.getByText('0/3', { exact: true })).toBeVisible()
})

test('a week whose end is not saved goes on, and counts when it is', async ({ page, services }) => {
  const path = '/user/users/user-dep/info/training'
  const call = await callsOf(page, 'dep@demo.test')
  // The third workout, which makes `Complete Week` possible.
  await call(path, 'PUT', { weekNumber: 3, exerciseNumber: 0, isComplete: true, reps: 0 })
  await enter(page, 'dep')
  await openPlan(page, '14-Week Training Schedule')
  await press(page, 'Training Schedule Button')
  // Refuses one save only, so that the second press gets through.
  await services.answer({ method: 'PUT', path: `/backend${path}`, status: 422, times: 1 })
  await press(page, 'Complete Week')
  await expect(page.getByText('Error closing workout week')).toBeVisible()
  // The page must not stay ahead of the service: after the refusal it is week 3 again.
  await expect(page.getByLabel('Fitness Plan')).toHaveText('WEEK 3 FITNESS PLAN')
  await press(page, 'Complete Week')
  await expect(page.getByLabel('Fitness Plan')).toHaveText('WEEK 4 FITNESS PLAN')
  // Two attempts, but week 3 is in the list once.
  expect((await call(path)).workoutWeeksCompleted).toEqual([1, 2, 3])
})

test('the timer saves a workout with its last activity, which counts once when it is marked again', async ({
  page,
  services,
}) => {
  await enter(page, 'dep')
  await openPlan(page, '14-Week Training Schedule')
  await press(page, 'Training Schedule Button')
  await expect(page.getByText('2/3', { exact: true })).toBeVisible()
  // Goes straight to the last activity, so that marking it completes the workout.
  await open(page, 'WorkoutPage', { selectedWeek: 3, currentExerciseNum: 4 })
  await press(page, 'Exercise Timer')
  await press(page, 'Mark As Complete')
  await expect(page.getByRole('button', { name: 'Complete Workout' })).toBeVisible()
  const completed = { weekNumber: 3, exerciseNumber: 0, isComplete: true, reps: 0 }
  // Sent by the timer's own button, before `Complete Workout` was pressed.
  await expect.poll(() => savesOf(services)).toEqual([completed])
  await press(page, 'Close')
  await press(page, 'Mark As Complete')
  await press(page, 'Close')
  await press(page, 'BACK')
  // The same activity is marked once more by the timer, and then on its own page. None of these
  // rounds may add to the single save checked at the end.
  await press(page, 'Exercise Timer')
  await press(page, 'Mark As Complete')
  await press(page, 'Close')
  await press(page, 'BACK')
  await press(page, 'MARK AS COMPLETE')
  await press(page, 'Complete Workout')
  await expect(page.getByText('3/3')).toBeVisible()
  expect(await savesOf(services)).toEqual([completed])
})

test('a workout card finished without a network counts once, after a restart and a lost response', async ({
  page,
  phone,
}) => {
  const call = await callsOf(page, 'dep@demo.test')
  await enter(page, 'dep')
  await openRoutine(page)
  // Cut off only now, since the routine had to be loaded first.
  await phone.set({ network: 'none' })
  for (const exercise of await page.getByRole('checkbox').all()) await exercise.click()
  await press(page, 'Complete Workout')
  // Both list and sheet have this button; the last one is the sheet's.
  await page.getByRole('button', { name: 'Complete Workout' }).last().click()
  // Another card is the current one by the time this one counts.
  const subcategory = { workoutCard: { name: 'Core Strength' } }
  await dispatch(page, { type: 'SET_CURRENT_BMT_WORKOUT', params: { subcategory }, meta })
  // Toasts take a moment. `toHaveCount` would wait until they are gone.
  await page.waitForTimeout(1000)
  expect(await page.getByText(/^(Error|Could not)/).count()).toBe(0)

  // Still without a network, so the finished workout has to be kept on the phone to count later.
  await restart(page, 'dep')
  // In place before the network returns, so that it meets the first attempt. It does so once, and
  // the repeated attempt gets its response.
  await page.route('**/achievements/workout_beginner', loseResponse, { times: 1 })
  await phone.set({ network: 'wifi' })
  await expect(page.getByRole('dialog', { name: 'You Earned Flexible!' })).toBeVisible()
  const records: { achievementId: string; progress: number }[] = await call('/achievements')
  const progress = new Map(records.map((record) => [record.achievementId, record.progress]))
  // The lost response makes the app send again, yet the progress must be 1 and not 2.
  expect(progress.get('workout_beginner')).toBe(1)
})

test('a workout that is open at the sign-out begins no plan for the next guest', async ({
  page,
  phone,
}) => {
  await enter(page, 'general')
  await openPlan(page, '14-Week Training Schedule')
  await press(page, 'Training Schedule Button')
  await press(page, 'Start Workout')
  await expect(page.getByRole('button', { name: 'MARK AS COMPLETE' })).toBeVisible()
  // Signs out with the workout page still open; its closing must not leave the start of a week on
  // the phone, where the next guest would find it.
  await dispatch(page, { type: 'CLEAR_AUTH', meta })
  await expect(page.getByText('You have successfully logged out.')).toBeVisible()
  expect(Object.keys((await phone.kept()).secrets)).not.toContain('LOCAL_WORKOUT_WEEK_EXPIRATION')
})

test('a day that can’t be loaded doesn’t run the one before', async ({ page, services }) => {
  await enter(page, 'dep')
  await openPlan(page, 'Burpee Challenge')
  await press(page, 'Start Every Day')
  // The first plan's exercises have to be loaded, or there would be nothing old that could wrongly
  // run later.
  await expect(page.getByRole('button', { name: 'Start Exercise' })).toBeEnabled()
  const routines = { method: 'GET', path: '/content/api/fitness-routines/*' }
  // Fails a single request, whichever routine it is for, so `Try Again` succeeds.
  await services.answer({ ...routines, status: 500, times: 1 })
  await openPlan(page, 'Ready in Four Weeks')
  await press(page, 'Start Day 1: Basics')
  await expect(page.getByText('The exercises could not be loaded')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Start Exercise' })).toBeHidden()
  await press(page, 'Try Again')
  await expect(page.getByRole('button', { name: /Jumping Jacks/ })).toBeVisible()
})

test('an activity that was timed is saved once, with the sets that were done', async ({
  page,
  services,
}) => {
  await enter(page, 'dep')
  await openPlan(page, '14-Week Training Schedule')
  await press(page, 'Training Schedule Button')
  await press(page, 'Continue Workout')
  await press(page, 'Exercise Timer')
  await press(page, 'Mark As Complete')
  await press(page, 'Close')
  await press(page, 'Mark As Complete')
  // The number of sets is sent as `reps`, hence the 4 in the first save below.
  await fill(page, 'Number of sets completed?', '4')
  await press(page, 'Next Fitness Activity')
  await expect(page.getByRole('button', { name: 'Sit-ups that count' })).toBeVisible()
  // The list has to match exactly: marking by the timer and again on the page gives one save with
  // the sets, not two.
  await expect
    .poll(() => savesOf(services))
    .toEqual([
      { weekNumber: 3, exerciseNumber: 3, isComplete: false, reps: 4 },
      // The page of the activity, as it closes.
      { weekNumber: 3, exerciseNumber: 3, reps: 0 },
    ])
})

test('a timer goes on in the background and below another page', async ({ page, phone }) => {
  await enter(page, 'dep')
  await page.clock.install({ time: Date.now() })
  await open(page, 'TimerPage')
  await press(page, 'Minutes')
  await press(page, '3')
  await page.getByRole('switch', { name: 'Beep When Finished Toggle' }).click()
  await press(page, 'Start Timer')
  await phone.set({ app: 'background' })
  // Jumps ahead like a phone that slept, instead of playing through the minute.
  await page.clock.fastForward(MINUTE)
  await phone.set({ app: 'active' })
  const digits = page.getByLabel('Progress Circle Digits')
  // The clock keeps running between the steps, so from 3:00 one minute on, anything from 2:00 down
  // to 1:50 is fine.
  await expect(digits).toHaveText(/^0(2:00|1:5\d)$/)

  await open(page, 'StopwatchPage')
  await page.clock.fastForward(MINUTE)
  // The page below stays in the document with its own button, so the last one belongs to the
  // stopwatch.
  await page.getByRole('button', { name: 'BACK' }).last().click()
  await expect(digits).toHaveText(/^0(1:00|0:5\d)$/)
  await phone.set({ app: 'background' })
  // Two minutes are more than the one that is left, so the timer ends in the background. The alarm
  // waits for the return and then plays once.
  await page.clock.fastForward(2 * MINUTE)
  expect(await phone.log('sound')).toEqual([])
  await phone.set({ app: 'active' })
  await expect(digits).toHaveText('00:00')
  expect(await phone.log('sound')).toEqual([{ kind: 'sound', name: 'alarm', action: 'play' }])
})

test('the weight log shows what the service holds', async ({ page, services }) => {
  await enter(page, 'dep')
  const log = async (weight: string) => {
    await open(page, 'WeightTrackingPage')
    await fill(page, 'Weight (Lbs)', weight)
    await press(page, 'Log Weight')
  }
  // The demo's last entry is 172, hence the difference of -1.
  await log('171')
  await expect(page.getByText('171 lbs | -1 lbs')).toBeVisible()

  // The log is saved, the assessment isn't.
  const assessment = { method: 'PUT', path: '/backend/user/users/*/info/assessment', status: 422 }
  await services.answer({ ...assessment, times: 1 })
  await log('169')
  await expect(page.getByText('Error while updating user weight data')).toBeVisible()
  // Measured against 172 and not 171: a second entry on the same day replaces the first, so 169 -
  // 172 = -3.
  await expect(page.getByText('169 lbs | -3 lbs')).toBeVisible()
  // The last entry is the oldest one, 178.
  await page.getByRole('button', { name: 'View actions' }).last().click()
  await press(page, 'Delete Entry')
  await expect(page.getByText('178 lbs')).toBeHidden()

  const call = await callsOf(page, 'dep@demo.test')
  const { weightLog } = await call('/user/users/user-dep/info/training')
  // Newest first, and as text. The 171 was replaced and the 178 deleted.
  expect(weightLog.map(({ weight }: { weight: string }) => weight)).toEqual(['169', '172', '174'])
})

test('a fitness score is added to the history, and stays there when it can’t be saved', async ({
  page,
  services,
}) => {
  await enter(page, 'dep')
  await open(page, 'PTCalculatorPage')
  const calculate = async (pushUps: string) => {
    const entries = { 'Run Time Minutes': '13', 'Run Time Seconds': '36', 'Sit Ups': '51' }
    for (const [name, value] of Object.entries(entries)) await fill(page, name, value)
    await fill(page, 'Push Ups', pushUps)
    // A double click must add just one score.
    await page.getByRole('button', { name: 'Calculate Score' }).dblclick()
  }
  for (const [name, value] of [
    ['Age', '25'],
    ['Gender', 'Male'],
    // As iPhones in some languages write it.
    ['Waist', '38,0'],
  ] as const)
    await fill(page, name, value)
  await calculate('62')
  await expect(page.getByLabel('Total Score')).toHaveText('75/100')
  await expect(page.getByText('MAX: 13:36')).toBeVisible()

  const save = { method: 'PUT', path: '/backend/user/users/*/info/training', status: 500 }
  await services.answer({ ...save, times: 1 })
  // With `-` in place of 62 push-ups, the total falls from 75 to 65.5. The score is shown and kept
  // although its save fails.
  await calculate('-')
  await expect(page.getByText('PT Score not saved to user profile')).toBeVisible()
  await expect(page.getByLabel('Total Score')).toHaveText('65.5/100')
  await page.getByRole('button', { name: 'History' }).click()
  const scores = page.getByText(/: (PASS|FAIL)$/)
  // The two new scores and two older ones; the double clicks added none.
  await expect(scores).toHaveCount(4)

  const removeLatest = async () => {
    await page.getByRole('button', { name: 'Options' }).first().click()
    await press(page, 'Delete Score')
  }
  // The first removal is refused and must leave all four; the second gets through.
  await services.answer({ ...save, times: 1 })
  await removeLatest()
  await expect(page.getByText(/^Something went wrong/)).toBeVisible()
  await expect(scores).toHaveCount(4)
  await removeLatest()
  await expect(scores).toHaveCount(3)
})

test('a recruiter reads the weight log of a recruit', async ({ page }) => {
  await enter(page, 'recruiter')
  const user = { id: 'user-dep', firstName: 'Jonah', lastName: 'Reyes', roles: ['general', 'dep'] }
  await dispatch(page, { type: 'GET_CONNECTIONS', meta })
  await open(page, 'ProfilePage', { profile: user })
  await page.getByRole('button', { name: /Navigate to Weight Log/ }).click()
  // Compared with the entry before it: 172 - 174 = -2.
  await expect(page.getByText('172 lbs | -2 lbs')).toBeVisible()
  // A recruiter may read the entries but gets no way to change them.
  await expect(page.getByRole('button', { name: 'View actions' })).toHaveCount(0)
})

test('a weight is logged for the day on which it is entered, and never without its point', async ({
  page,
  phone,
}) => {
  const yesterday = Date.now() - DAY
  // Set before the app starts, so that it takes yesterday for today.
  await page.clock.setSystemTime(yesterday)
  await enter(page, 'dep')
  await open(page, 'WeightTrackingPage')
  await fill(page, 'Weight (Lbs)', '171')
  await press(page, 'Log Weight')
  await expect(page.getByText('171 lbs | -1 lbs')).toBeVisible()
  await page.getByRole('button', { name: 'BACK' }).last().click()

  // The page stays open over night.
  await phone.leaveUntil(yesterday + DAY)
  // Typed key by key, as the field handles each change. If it dropped the point, 98.5 would turn
  // into 985; instead the entry has to be refused with its point.
  await page.getByLabel('Weight (Lbs)').pressSequentially('98.5')
  await press(page, 'Log Weight')
  await expect(page.getByText(/must only contain numeric characters/i)).toBeVisible()
  await fill(page, 'Weight (Lbs)', '170')
  await press(page, 'Log Weight')
  // 170 - 171 = -1. Yesterday's entry stays beside it, so the page that was left open has noticed
  // the new day; on the same day, 170 would have replaced 171.
  await expect(page.getByText('170 lbs | -1 lbs')).toBeVisible()
  await expect(page.getByText('171 lbs | -1 lbs')).toBeVisible()
})
