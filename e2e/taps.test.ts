/*
 * Checks that a control acts once when it is tapped twice in nearly the same place. Each row names
 * a button, a step that brings the app to it, and what has to be visible after the first tap and
 * still after the second. `tapTwice` stops the page's clock between the taps, so the gap the app
 * measures does not depend on the machine. The last test covers the opposite case: a press
 * elsewhere right after a change of screen has to count.
 */
import type { Locator, Page } from '@playwright/test'
import { navigate, where } from './core/places.ts'
import { dispatch, enter, WITH_STORE } from './core/store.ts'
import { expect, test } from './fixture.ts'
import type { Services } from './services.ts'

test.use({ alone: WITH_STORE })

/**
 * Some targets are tabs, not buttons. Several screens can hold a match at once, and the last in
 * the document is taken, since an action on more than one match would fail.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).or(page.getByRole('tab', { name })).last()

/**
 * Taps twice in the same place. The app's time stands still but for `gapMs`: on a busy machine the second
 * tap would come later.
 */
async function tapTwice(
  page: Page,
  target: Locator,
  gapMs: number,
  expectNext: () => Promise<void>,
) {
  await target.scrollIntoViewIfNeeded()
  const box = await target.boundingBox()
  if (!box) throw new Error('There is nothing to tap')
  // The middle of the target. For a box of 60 by 20 at (100, 40) the taps land on (130, 50) and
  // (138, 42), as a finger rarely hits the same point twice.
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2]
  // The clock cannot be paused in the past, so the target is a second ahead of the page's own
  // time.
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000))
  await page.touchscreen.tap(x, y)
  // Waits for the result of the first tap while the app's time stands still. The second tap
  // therefore meets whatever now lies in that place.
  await expectNext()
  await page.clock.runFor(gapMs)
  await page.touchscreen.tap(x + 8, y - 8)
  // Lets timers that the second tap may have started run out, so that a wrong effect shows.
  await page.clock.runFor(1000)
  await page.clock.resume()
  // What the second tap should not have done can take a request.
  await page.waitForTimeout(300)
}

const sees = (text: string) => (page: Page) => expect(page.getByText(text).last()).toBeVisible()
/** Of a row of cards, all of which are visible to the test. */
const scrolledTo = (text: string) => (page: Page) =>
  expect(page.getByText(text).last()).toBeInViewport()
/**
 * A second tap that counted would dismiss this remaining notice too.
 */
const hasOneNotice = (page: Page) =>
  expect(page.getByRole('button', { name: 'Dismiss banner' })).toHaveCount(1)
const isMenuOpen = async (page: Page) => {
  await expect(page.getByRole('button', { name: 'Close Drawer' })).toBeVisible()
  // The second tap lands on the open menu and must not bring up a question such as the one before
  // logging out.
  await expect(page.getByRole('alertdialog')).toHaveCount(0)
}
const isAt = (place: string) => (page: Page) => expect.poll(() => where(page)).toBe(place)

const ask =
  (...keys: string[]) =>
  async (page: Page) => {
    const initialQuestions = keys.map((key) => ({
      id: key,
      key,
      title: `Question ${key}`,
      type: 'radio-select',
    }))
    const payload = { initialQuestions, followUpQuestions: [] }
    await dispatch(page, { type: 'GET_APP_QUESTIONS_SUCCESS', payload })
    await navigate(page, 'QuestionnaireModal')
  }

/** The modal opens by itself once the events have loaded. */
async function rate(page: Page, services: Services) {
  // The events ended long ago, so they can be rated. There are two because a second tap that
  // counted would rate the next one as well.
  const events = ['Air Show', 'Open Day'].map((name) => ({
    eventId: name,
    name,
    endDate: '2020-01-01',
  }))
  const path = '/backend/user/users/*/events'
  await services.answer({ method: 'GET', path, body: { data: events } })
  // A star matches one segment, so this longer path needs a plan of its own.
  await services.answer({ method: 'PUT', path: `${path}/*`, body: { data: events[0] } })
  await dispatch(page, { type: 'GET_CHECKED_IN_EVENTS', meta: { globalLoad: false } })
}

const open = (screen: string, params?: object) => (page: Page) => navigate(page, screen, params)
const flashCards = {
  selectedCategory: { categorySlug: 'militaryTime', displayName: 'MILITARY TIME' },
}
/** The page of the plans loads the activities. */
const openWorkout = (screen: string, params: object) => async (page: Page) => {
  await navigate(page, 'FitnessPlanSelectionPage')
  await button(page, '14-Week Training Schedule').waitFor()
  await navigate(page, screen, params)
}
const workout = { selectedWeek: 3, currentExerciseNum: 1 }
const finished = { exerciseType: 'run', weekNumber: 3, currentExerciseNum: 1 }

type Step = (page: Page, services: Services) => Promise<unknown>

/** What the first tap leads to has to be there still after the second. */
const rows: [button: string | RegExp, prepare: Step, next: (page: Page) => Promise<void>][] = [
  ['Continue', ask('A', 'B', 'C'), sees('Question B')],
  ['Continue', ask('A'), sees('Questionnaire Completed')],
  ['Submit Rating', rate, sees('How was the Open Day?')],
  ['Dismiss banner', open('HomePage'), hasOneNotice],
  ['Learned Button', open('FlashCardsPage', flashCards), scrolledTo('CARD 2/7')],
  ['MARK AS COMPLETE', openWorkout('WorkoutPage', workout), sees('ACTIVITY COMPLETED')],
  [
    'Next Fitness Activity',
    openWorkout('AtpExerciseCompleteModal', finished),
    sees('MARK AS COMPLETE'),
  ],
  [/^Settings/, open('MenuPage'), isAt('menuTab: MenuPage > SettingsPage')],
  ['BACK', open('SettingsPage'), isAt('menuTab: MenuPage')],
  ['Bottom Menu Account Option', open('HomePage'), isMenuOpen],
]

// Three gaps and ten rows give thirty tests. The index keeps their titles apart, since `Continue`
// occurs twice and titles in a file must be unique.
for (const gapMs of [80, 250, 500])
  for (const [index, [name, prepare, next]] of rows.entries())
    test(`${name} (${index}) acts once when it is tapped again after ${gapMs} ms`, async ({
      page,
      services,
    }) => {
      await enter(page, 'general')
      await page.clock.install({ time: Date.now() })
      await prepare(page, services)
      const target = button(page, name)
      await target.waitFor()
      await tapTwice(page, target, gapMs, () => next(page))
      // The same check as between the taps: the second may not have led any further.
      await next(page)
    })

test('a press on another button right after the screen has changed counts', async ({ page }) => {
  await enter(page, 'general')
  await page.clock.install({ time: Date.now() })
  await navigate(page, 'MenuPage')
  const settings = button(page, /^Settings/)
  await settings.waitFor()
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000))
  await settings.click()
  await isAt('menuTab: MenuPage > SettingsPage')(page)
  // The pointer is moved to another control while the page's time stands still, so the press
  // begins immediately after the change in the app's eyes. It lasts 60 ms, less than the shortest
  // gap above, and still has to lead back.
  await button(page, 'BACK').hover()
  await page.mouse.down()
  await page.clock.runFor(60)
  await page.mouse.up()
  await isAt('menuTab: MenuPage')(page)
})
