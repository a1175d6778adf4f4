/*
 * Plays through the leaderboard, its tasks and last week's results, and the achievements, with
 * several demo accounts. Pages are mostly opened by dispatching the action that open() builds, and
 * the checks read what is then on the screen. Where a test needs a special server state, it sets a
 * prepared answer, moves the league's clock or calls the backend as the member. The order matters:
 * an answer or a clock has to be in place before the page asks for its data, and an answer without
 * a limit stays until it is cleared.
 */
import type { Page } from '@playwright/test'
import questions from '../local/seed/content/questions.ts'
import { holdRequests } from './core/badNetwork.ts'
import { workout } from './core/members.ts'
import { navigate } from './core/places.ts'
import { callsOf, dispatch, enter, WITH_STORE } from './core/store.ts'
import { expect, test } from './fixture.ts'
import { press } from './phone.ts'

// The leagues' weeks follow the clock of the machine that they run on.
const { timeZone: timezoneId } = new Intl.DateTimeFormat().resolvedOptions()
test.use({ alone: WITH_STORE, timezoneId })

/**
 * Only builds the action; nothing opens until it is dispatched.
 */
const open = (route: string, params = {}) => ({ type: 'NAVIGATE', params: { route, params } })

const MILITARY_TIME = { categorySlug: 'militaryTime', displayName: 'MILITARY TIME' }
const CORE_VALUES = { categorySlug: 'coreValues', displayName: 'Core Values' }

/**
 * Returns the tab itself, not a number. Some tests click it, others read the count in its text.
 */
const number = (page: Page, tab: string) => page.getByRole('tab', { name: tab })

test('what a member does elsewhere completes a task, once', async ({ page }) => {
  await enter(page, 'dep')
  await dispatch(page, open('LeaderboardPage'))
  await page.getByRole('button', { name: /See what happens in this week - Week 4/ }).click()
  await page.getByRole('tab', { name: 'Week 4' }).click()
  await expect(page.getByRole('dialog', { name: "you've earned points!" })).toBeVisible()
  await expect(page.getByText('10PTS')).toBeVisible()
  await press(page, 'Dismiss Button')
  // Leaving Week 4 and choosing it again repeats the event that has just earned points. The count
  // must stay at 2 and no second dialog may appear.
  await page.getByRole('tab', { name: 'Week 5' }).click()
  await page.getByRole('tab', { name: 'Week 4' }).click()
  await press(page, 'BACK')
  await expect(number(page, 'Tasks')).toContainText('2')
  await expect(page.getByRole('dialog')).toHaveCount(0)

  await number(page, 'League Rank').click()
  await page.getByLabel(/^\d+\. Jonah Reyes, .* points$/).scrollIntoViewIfNeeded()
  await press(page, 'View Previous Results Button')
  // The league's name tells the two views apart: silver belongs to last week's results and gold to
  // the current week. Seeing gold after Escape means that only the results were closed.
  await expect(page.getByLabel('League Name')).toHaveText('silver League')
  // The phone's back key, which would leave the page.
  await page.keyboard.press('Escape')
  await expect(page.getByLabel('League Name')).toHaveText('gold League')
})

test('every type of task counts its own events', async ({ page }) => {
  await enter(page, 'dep')
  // Asks the backend directly as the same member, so the test sees what the server has counted and
  // not what a page shows.
  const call = await callsOf(page, 'dep@demo.test')
  // Adds up the daily and weekly tasks of one type, since a type may occur in both lists. Progress
  // of 1 in a daily task and 2 in a weekly one gives 3, and a type without a task gives 0.
  const progressOf = async (type: string) => {
    const { daily, weekly } = await call('/leaderboard/user/user-dep/tasks')
    const tasks: { type: string; progress: number }[] = [...daily, ...weekly]
    return tasks.reduce((sum, task) => sum + (task.type === type ? task.progress : 0), 0)
  }
  // Polls because the event reaches the server some time after the page has opened. It proves
  // something only for a type whose progress was still 0 before the step.
  const counts = (type: string) =>
    expect.poll(() => progressOf(type), { message: type }).toBeGreaterThan(0)

  await dispatch(page, open('CareerPage', { slug: 'loadmaster' }))
  await counts('xCareers')
  await dispatch(page, open('FAQSResultsPage', { id: 1 }))
  await page.getByRole('button', { name: /\?$/ }).first().click()
  await counts('particularFAQ')
  await dispatch(page, open('GamePage', { url: '/site/game', title: 'Game' }))
  await counts('playGame')
  await dispatch(page, open('BrennickPoiPage', { point: { id: 1, name: 'Band Hall' } }))
  await counts('exploreBrennick')
  await dispatch(page, open('BmtPhotosFolder', { flight: 'Flight 412', activity: 'Drill' }))
  await press(page, 'Photo 2.')
  await press(page, 'Share Photo')
  await counts('sharePhoto')
  await press(page, 'Close Photo')

  await dispatch(page, open('FlashCardsPage', { selectedCategory: MILITARY_TIME }))
  // The loop below clicks whichever of the two is there. If the last card goes between the check
  // and the click, the click lands on the closing text instead of waiting for a button that is
  // gone.
  const learned = page.getByRole('button', { name: 'Learned Button' })
  const end = page.getByText("You've learned all cards in this set!")
  // A press while the cards still slide counts for the card before.
  while (!(await end.isVisible())) await learned.or(end).first().click()
  await counts('queueCards')

  await dispatch(page, open('QuizPage', { selectedCategory: CORE_VALUES }))
  for (let question = 1; question <= 5; question++) {
    // The counter has to show the new question before the text is read, or the previous question
    // could be found and answered twice.
    await expect(page.getByText(`QUESTION ${question}/5`)).toBeVisible()
    const shown = await page.locator('body').innerText()
    // Looks the question up by its text in the seed data, so the order in which the quiz asks does
    // not matter. The answer is an index into the choices.
    const asked = questions.find((each) => shown.includes(each.question))
    await press(page, asked?.choices[asked.answer] ?? '')
  }
  // One finished quiz has to count for both types.
  await counts('quizzes')
  await counts('takeXQuiz')

  await dispatch(page, open('FitnessPlanSelectionPage'))
  await press(page, '14-Week Training Schedule')
  await press(page, 'Training Schedule Button')
  await page.getByRole('button', { name: /^(Start|Continue) Workout$/ }).click()
  await workout(page)
  await counts('dailyworkout')
})

test('a week that ends while the app is in the background is replaced by the next one', async ({
  page,
  phone,
  services,
}) => {
  // The page and the league service each have their own clock, and the two must agree on which
  // week it is. Setting the system time changes the date the page reads without firing its timers.
  const setClock = async (time: Date) => {
    await page.clock.setSystemTime(time)
    await services.control('POST', 'league', { now: time.toISOString() })
  }
  const saturday = new Date()
  // getDay() counts from Sunday as 0 to Saturday as 6. On a Wednesday this adds 6 - 3 = 3 days,
  // and on a Saturday none, so the result is always the Saturday of the running week.
  saturday.setDate(saturday.getDate() + 6 - saturday.getDay())
  saturday.setHours(23, 50, 0)
  await setClock(saturday)
  await enter(page, 'dep')
  await dispatch(page, open('LeaderboardPage'))
  // The week ends at midnight, ten minutes after 23:50. Some seconds have passed since the clock
  // was set, so 9 whole minutes are left.
  await expect(page.getByText('Reset in 0D 0H 9M').first()).toBeVisible()
  await expect(page.getByLabel('League Name')).toHaveText('gold League')

  const tasks = await callsOf(page, 'dep@demo.test')
  // Completes every weekly task through the backend, one step per call. The data is the progress
  // before the step, so a goal of 3 sends 0, 1 and 2 in that order.
  const { weekly } = await tasks('/leaderboard/user/user-dep/tasks')
  for (const { taskId, goal } of weekly)
    for (let at = 0; at < goal; at++)
      await tasks(`/leaderboard/user/user-dep/tasks/${taskId}`, 'PUT', { data: String(at) })
  await phone.set({ app: 'background' })
  // Twenty minutes after 23:50 is 00:10 on Sunday, in the next week. The clock moves while the app
  // is in the background, so the app can notice the change only when it becomes active again.
  await setClock(new Date(saturday.getTime() + 20 * 60_000))
  await phone.set({ app: 'active' })
  await expect(page.getByText('You are now in the Platinum League')).toBeVisible()
  await press(page, 'Dismiss Button')
  await expect(page.getByLabel('League Name')).toHaveText('platinum League')
  await expect(number(page, 'Tasks')).toContainText('0')
})

test('a return to the app updates the ranks, and leaves the open tab as it is', async ({
  page,
  phone,
  services,
}) => {
  await enter(page, 'dep')
  await dispatch(page, open('LeaderboardPage'))
  await number(page, 'League Rank').click()
  const before = page.getByLabel(/^\d+\. Jonah Reyes, /)
  await expect(before).toBeAttached()
  const call = await callsOf(page, 'dep@demo.test')
  // Copies the real boards with one name changed, so the rest of the answer stays valid and the
  // new data can be told from the old by Jonas instead of Jonah. The answer is wrapped in data
  // again, as the backend sends it.
  const boards = JSON.stringify({ data: await call('/leaderboard/user/user-dep') })
  const path = '/backend/leaderboard/user/user-dep'
  const body = JSON.parse(boards.replaceAll('Jonah', 'Jonas'))
  await services.answer({ method: 'GET', path, body })

  const release = await holdRequests(page, `**${path}`)
  const sent = page.waitForRequest(`**${path}`)
  await phone.leaveBriefly()
  await sent
  // The reload is still held here. The old ranks have to stay on the page while it runs, not give
  // way to a loading state.
  await page.waitForTimeout(300)
  await expect(before).toBeAttached()
  release()
  await expect(page.getByLabel(/^\d+\. Jonas Reyes, /)).toBeAttached()
  await expect(number(page, 'League Rank')).toHaveAttribute('aria-selected', 'true')
})

test("last week's results are shown to a member who does not compete this week", async ({
  page,
  services,
}) => {
  const board = { data: [] }
  const data = { league: null, team: null, leagueLeaderboard: board, teamLeaderboard: board }
  const path = '/backend/leaderboard/user/user-dep'
  // Applies to the first load only, which finds a member without a league. The later step back to
  // the current tasks gets the usual answer, and with it the gold League.
  await services.answer({ method: 'GET', path, times: 1, body: { data } })
  await services.answer({ method: 'GET', path: `${path}/tasks/previous`, body: { data: {} } })
  await enter(page, 'dep')
  await dispatch(page, open('LeaderboardPage'))
  await expect(page.getByText('League Currently In Progress')).toBeVisible()
  await press(page, 'View Previous Results Button')
  await number(page, 'League Rank').click()
  await expect(page.getByLabel(/^\d+\. Jonah Reyes, /)).toBeAttached()
  await number(page, 'Tasks').click()
  await press(page, 'View Current Tasks')
  await expect(page.getByLabel('League Name')).toHaveText('gold League')
})

test("the back key marks last week's results as seen", async ({ page, phone }) => {
  await enter(page, 'dep')
  const results = page.getByRole('dialog', { name: "Last week's results" })
  // Removes the handler that would otherwise deal with this dialog by itself, so that it is still
  // open when Escape is pressed.
  await page.removeLocatorHandler(results)
  await navigate(page, 'LeaderboardModal', { isPrevious: true })
  await expect(results).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(results).toBeHidden()
  // Searches all of the phone's kept secrets as one text, so the check does not depend on where
  // the mark is stored. It is polled because the write may finish after the dialog has closed.
  const records = async () => JSON.stringify((await phone.kept()).secrets)
  await expect.poll(records).toContain('LEADERBOARD_RESULTS_VIEWED')
})

test('tasks that could not be loaded are not called complete', async ({ page, services }) => {
  const path = '/backend/leaderboard/user/user-dep/tasks'
  // Fails once only, so the press on Try Again gets the real tasks.
  await services.answer({ method: 'GET', path, status: 500, times: 1 })
  await enter(page, 'dep')
  await dispatch(page, open('LeaderboardPage'))
  await expect(page.getByText('The tasks could not be loaded')).toBeVisible()
  await press(page, 'Try Again')
  await expect(page.getByText('Read about three careers')).toBeVisible()
})

test("a recruiter's team is loaded once the network is back", async ({ page, phone }) => {
  await enter(page, 'recruiter')
  // The network has to be gone before the page opens, so that its first load fails. Nothing is
  // pressed afterwards: the return of the network alone must start the load again.
  await phone.set({ network: 'none' })
  await dispatch(page, open('LeaderboardPage'))
  await expect(page.getByText('The members could not be loaded')).toBeVisible()
  await phone.set({ network: 'wifi' })
  await expect(page.getByLabel(/^\d+\. Jonah Reyes, /)).toBeAttached()
})

for (const [account, text] of [
  ['recruiter', /^\d+\. Jonah Reyes, /],
  ['student', /^No D&TF Members In Current League$/],
  ['general', /^Recruiter Connection Required$/],
] as const)
  test(`the leaderboard of ${account}@demo.test shows ${text}`, async ({ page }) => {
    await enter(page, account)
    await dispatch(page, open('LeaderboardPage'))
    // A member's row is found by its label and a notice by its text, so either may match. first()
    // is needed because one text can match several elements, which a strict check refuses.
    await expect(page.getByLabel(text).or(page.getByText(text)).first()).toBeVisible()
  })

test('a reload that fails leaves the notice of a user without a league', async ({
  page,
  phone,
  services,
}) => {
  await enter(page, 'general')
  await dispatch(page, open('LeaderboardPage'))
  const notice = page.getByText('Recruiter Connection Required')
  await expect(notice).toBeVisible()
  // Set only after the notice is on the page, so the first load succeeds and the reload on return
  // fails.
  await services.answer({ method: 'GET', path: '/backend/leaderboard/**', status: 500 })
  await phone.leaveBriefly()
  // Waits for the error first, which shows that the reload has really failed. Without it the
  // notice would be checked before anything could have replaced it.
  await expect(page.getByText('Error getting leaderboards')).toBeAttached()
  await expect(notice).toBeVisible()
})

test('achievements that could not be loaded can be loaded again', async ({ page, services }) => {
  const path = '/content/api/achievements'
  await services.answer({ method: 'GET', path, status: 500 })
  await enter(page, 'general')
  await dispatch(page, open('AchievementsPage'))
  await expect(page.getByText('The achievements could not be loaded')).toBeVisible()
  // The failing answer has no limit, so it must be cleared before Try Again or the second load
  // would fail as well.
  await services.clearAnswers()
  await press(page, 'Try Again')
  await expect(page.getByRole('button', { name: /^Word of Mouth/ })).toBeVisible()
})

test('a share that earns an achievement shows it on the wall', async ({
  page,
  phone,
  services,
}) => {
  // The finished state that the server reports after the share. With progress at 3 and a
  // completion date, a single share is enough to earn the achievement for three people.
  const earned = { sort: 'achievement_share_app', progress: 3, completionDate: '2027-01-01' }
  await enter(page, 'general')
  await services.answer({
    method: 'PUT',
    path: '/backend/achievements/share_app',
    body: { data: earned },
  })
  // Sets the outcome of the phone's share dialog in advance, as the share dispatched below needs
  // one.
  await phone.set({ share: 'shared' })
  // A share counts once the achievements are loaded.
  await dispatch(page, open('AchievementsPage'))
  await expect(page.getByRole('button', { name: /^Word of Mouth/ })).toBeVisible()
  await dispatch(page, { type: 'SHARE_CONTENT', params: { shareContentType: 'APP' } })
  await expect(page.getByText('You Earned Word of Mouth!')).toBeVisible()
  await press(page, 'View Achievement')
  await expect(page.getByLabel('Share Vantor with three people, done')).toBeVisible()
  await press(page, 'Close')
  // After the dialog is closed, the same button on the wall has to carry the earned state in its
  // name.
  await expect(page.getByRole('button', { name: 'Word of Mouth, earned' })).toBeVisible()
})
