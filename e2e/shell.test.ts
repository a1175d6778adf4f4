/*
 * Tests the frame around the app's screens: tabs, the stack of open screens, side menu, trays,
 * keyboard, focus, loading covers and analytics. A test usually enters as a demo user, reaches a
 * screen with `navigate` or a real press, and compares what is visible with `where`, which names
 * the open tab and its stack. The `phone` fixture and planned answers of the services supply
 * conditions such as a notch, an open keyboard or a refused request. Tests that depend on time
 * install the page's clock after entering and then move it by hand.
 */
import type { Page } from '@playwright/test'
import { DarkPalette, LightPalette } from '../src/design/palettes.ts'
import { holdRequests } from './core/badNetwork.ts'
import { navigate, where } from './core/places.ts'
import { dispatch, enter, WITH_STORE } from './core/store.ts'
import { fingersOn } from './fingers.ts'
import { expect, test } from './fixture.ts'
import { bottomOf, press } from './phone.ts'

test.use({ alone: WITH_STORE })

const tab = (page: Page, title: string) =>
  page.getByRole('tab', { name: `Bottom Menu ${title} Option` })

test('the unread dot and count disappear once messages are read', async ({
  page,
  phone,
  services,
}) => {
  await enter(page, 'dep')
  // The dot is recognised by its computed corner radius alone, so a change of its size or shape in
  // the design has to be followed here.
  const hasDot = () =>
    tab(page, 'Messaging')
      .locator('div')
      .evaluateAll((parts) => parts.some((part) => getComputedStyle(part).borderRadius === '6px'))
  await expect.poll(hasDot).toBe(true)
  await tab(page, 'More').click()
  const row = page.getByRole('button', { name: /^Messages/ })
  await expect(row).toContainText('4 New Messages')

  const read = { id: 'room-2', type: 'direct', unreadMessageCount: 0 }
  // Planned before the phone is left, so that the app finds the room without unread messages when
  // it comes back.
  await services.answer({
    method: 'GET',
    path: '/backend/chatrooms/chatrooms',
    body: { data: [read] },
  })
  await phone.leaveBriefly()
  await expect(row).toContainText('Direct and Group Messaging')
  // Not polled: the row has changed by now, and the dot has to have gone with it.
  expect(await hasDot()).toBe(false)
})

test('each way back leaves one screen, from ten screens deep', async ({ page }) => {
  await enter(page, 'recruiter')
  const deep = ['CareerPage', 'EventPage', 'FAQsPage', 'GamePage', 'LinksPage', 'ChannelPage']
  const deeper = ['ConnectionPage', 'WhatsNewPage', 'LeaderboardPage', 'ReferralLogPage']
  const screens = ['HomePage', ...deep, ...deeper]
  // Expects the first `count` names as the whole stack: 3 gives `homeTab: HomePage > CareerPage >
  // EventPage`.
  const expectOpen = (count: number) =>
    expect.poll(() => where(page)).toBe(`homeTab: ${screens.slice(0, count).join(' > ')}`)
  for (const name of screens) await navigate(page, name)
  await expectOpen(11)
  await page.keyboard.press('Escape')
  await expectOpen(10)
  await page.goBack()
  await expectOpen(9)
  await page.getByRole('button', { name: 'BACK', exact: true }).click()
  await expectOpen(8)
  // `EventPage` is third in the open stack of eight. Asking for it again goes back to it and drops
  // the five screens above, instead of adding a ninth.
  await navigate(page, 'EventPage')
  await expectOpen(3)

  await tab(page, 'More').click()
  await tab(page, 'Home').click()
  // Coming back by the tab bar leaves just the tab's first screen; the two above it are gone.
  await expectOpen(1)
  await tab(page, 'Notifications').click()
  // On the first screen of another tab, the way back leads to the home tab.
  await page.keyboard.press('Escape')
  await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true')
})

const flight = (name: string) => ({ flight: { id: Number(name), name }, analytics: {} })
/**
 * The id is the length of the name, so the two names used must differ in length: `Band Hall` gives
 * 9, `Chapel` 6. The repeated description makes the page long enough to scroll.
 */
const point = (name: string) => ({
  point: {
    id: name.length,
    name,
    description: 'Open to all. '.repeat(200),
    pictures: [],
    videos: [],
  },
})
/**
 * Both events share id 1 on purpose: a screen that compared ids alone would go on showing the
 * first one.
 */
const event = (name: string) => ({ event: { id: 1, name } })
const filteredBy = (id: number) => ({ selectedFilters: [{ id }] })

/** What a screen shows for its parameters, and for those that it is opened with again while it is open. */
const reopened: [screen: string, params: object, text: string, next: object, nextText: string][] = [
  ['SendMessagePage', { chatId: 'room-3' }, 'Saturday runners', { chatId: 'broken' }, 'Chat'],
  [
    'OfficerTrainingSchoolPage',
    { activeModuleId: 2 },
    'Briefing skills',
    { activeModuleId: 3 },
    'Mission planning',
  ],
  ['LinksPage', { slug: 'marrowford' }, 'River walk', { slug: 'aptitude-test' }, 'Practice test'],
  ['BmtLanding', flight('412'), 'Flight 412', flight('387'), 'Flight 387'],
  ['BrennickPoiPage', point('Band Hall'), 'Band Hall', point('Chapel'), 'Chapel'],
  ['EventPage', event('Open Day'), 'Open Day', event('Air Show'), 'Air Show'],
  ['RecruitingQrCodesPage', filteredBy(2), 'Fitness morning', filteredBy(1), 'Lakeside Air Show'],
]

for (const [screen, params, text, next, nextText] of reopened)
  test(`${screen} follows its new parameters when it is open already`, async ({
    page,
    services,
  }) => {
    // Needed by the `SendMessagePage` row alone: its second chat cannot be loaded, and the screen
    // is expected to fall back to the title `Chat`.
    const path = '/backend/chatrooms/chatrooms/broken/**'
    await services.answer({ method: 'GET', path, status: 422 })
    await enter(page, 'recruiter')
    // Covered screens can stay in the document with the same text, so only visible matches count.
    const shown = (what: string) =>
      page.getByText(what, { exact: true }).filter({ visible: true }).first()
    await navigate(page, screen, params)
    await expect(shown(text)).toBeVisible()
    await navigate(page, screen, next)
    await expect(shown(nextText)).toBeVisible()
    // The old text must go, which fails if the new record is merely added to the old one.
    await expect(shown(text)).toBeHidden()
  })

for (const [screen, before, next, title] of [
  ['BmtLanding', flight('412'), flight('387'), 'Flight 387'],
  ['CareerPage', { slug: 'loadmaster' }, { slug: 'dentist' }, 'Dentist'],
  ['BrennickPoiPage', point('Band Hall'), point('Chapel'), 'Chapel'],
] as const)
  test(`${screen} begins at its top when it is opened with another record`, async ({ page }) => {
    await enter(page, 'general')
    const heading = page.getByRole('heading', { name: `${title} Heading` })
    // What is still to be loaded would begin at its top in any case.
    await navigate(page, screen, next)
    await expect(heading).toBeInViewport()
    await navigate(page, screen, before)
    await expect(heading).toBeHidden()
    // The wheel scrolls whatever lies under the pointer, so the pointer has to be over the page
    // first.
    await page.mouse.move(195, 500)
    await page.mouse.wheel(0, 600)
    // Makes sure that the page really has scrolled; otherwise the last check would pass without
    // any jump to the top.
    await expect(page.getByRole('heading', { level: 1 }).first()).not.toBeInViewport()
    await navigate(page, screen, next)
    await expect(heading).toBeInViewport()
  })

test('losing the role that the open tab needs selects the home tab', async ({ page }) => {
  await enter(page, 'recruiter')
  await tab(page, 'Messaging').click()
  const user = { id: 'user-recruiter', roles: ['manager'] }
  await dispatch(page, { type: 'GET_LOGGED_IN_USER_SUCCESS', payload: { user } })
  await expect(page.getByRole('tab')).toContainText(['Account', 'Home', 'Find Recruiter', 'More'])
  await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true')
  // Allows a place within the home screen after a colon, but no second screen on top of it.
  expect(await where(page)).toMatch(/^homeTab: HomePage(:|$)/)
})

test('hidden tabs and covered screens are out of reach of text search and focus', async ({
  page,
}) => {
  await enter(page, 'dep')
  // The tab is opened once so that its content has been rendered. Text that was never there would
  // be hidden in any case.
  await tab(page, 'More').click()
  await expect(page.getByText('Prepare for your journey to begin')).toBeVisible()
  await tab(page, 'Home').click()
  await expect(page.getByText('Prepare for your journey to begin')).toBeHidden()
  await expect(page.getByText('Log Out')).toBeHidden()

  await tab(page, 'Account').click()
  const close = page.getByRole('button', { name: 'Close Drawer' })
  await expect(close).toBeVisible()
  await expect(page.getByRole('tab')).toHaveCount(0)
  // Walks the focus through the open menu; twenty presses give it ample chance to slip out to the
  // tab bar. The counter hides the imported `press` inside this loop.
  for (let press = 0; press < 20; press++) {
    await page.keyboard.press('Tab')
    const label = await page.evaluate(() => document.activeElement?.getAttribute('aria-label'))
    expect(label ?? '').not.toContain('Bottom Menu')
  }
  await close.click()
  await expect(tab(page, 'Account')).toBeFocused()
})

test('the side menu opens scrolled to its top', async ({ page }) => {
  // On so small a screen the menu is longer than the view, so reaching its last option scrolls the
  // name at the top out of sight.
  await page.setViewportSize({ width: 320, height: 400 })
  await enter(page, 'general')
  const name = page.getByLabel('Drawer Logged In User First Name')
  await tab(page, 'Account').click()
  await page.getByRole('button', { name: 'Drawer Menu Log Out Option' }).scrollIntoViewIfNeeded()
  await expect(name).not.toBeInViewport()
  await page.keyboard.press('Escape')
  await expect(name).toBeHidden()
  await tab(page, 'Account').click()
  await expect(name).toBeInViewport()
})

test('a swipe from the left edge opens the side menu, and one back closes it', async ({ page }) => {
  await enter(page, 'general')
  await tab(page, 'More').click()
  const ground = page.locator('meta[name=theme-color]')
  await expect(ground).toHaveAttribute('content', LightPalette.background.level0)
  const fingers = await fingersOn(page)
  const logOut = page.getByRole('button', { name: 'Drawer Menu Log Out Option' })
  // Neither of these two swipes may open the menu. The first starts at the left edge but goes 200
  // down and only 20 across; the second goes far enough across but does not start at the edge.
  await fingers.swipe({ x: 20, y: 200 }, { x: 10, y: 420 })
  await fingers.swipe({ x: 150 })
  await expect(logOut).toBeHidden()
  await fingers.swipe({ x: 150 }, { x: 10, y: 420 })
  await expect(logOut).toBeVisible()
  await expect(ground).toHaveAttribute('content', DarkPalette.background.level0)
  // Begins on the log-out button, so a swipe that was also taken for a tap would open a dialog,
  // which the last check would find.
  await fingers.swipe({ x: -150 }, (await logOut.boundingBox()) ?? undefined)
  await expect(logOut).toBeHidden()
  await expect(ground).toHaveAttribute('content', LightPalette.background.level0)
  // The swipe pressed nothing.
  await expect(page.getByRole('dialog')).toHaveCount(0)
})

/** The way to each tray that fills the screen, and its cross. */
const trays: [close: string, screen: string, params: object, steps: readonly string[]][] = [
  ['Close Filters Panel', 'HomePage', { screen: 'HOME_TAB_ROUTES_EVENTS' }, ['Set Search Filters']],
  ['Close Referral Log Filters', 'ReferralLogPage', {}, ['Set Search Filters']],
  ['Close New Message Panel', 'MessagesPage', {}, ['New Message']],
  ['Close Manage Groups Panel', 'ConnectionPage', {}, ['View actions', "'s Groups"]],
  ['Close Manage Group Panel', 'ManageGroupTray', { chatId: 'room-3' }, []],
  ['Close', 'ViewAchievementPage', {}, []],
]

test('trays begin below the notch, under a clock that can be read', async ({ page, phone }) => {
  const notch = 59
  await phone.setInsets({ top: notch, bottom: 34 })
  await enter(page, 'recruiter')
  // The filters can be opened before the events' tab has loaded, which then closes them.
  await page.getByRole('tab', { name: 'Home Menu Events Option' }).click()
  await page
    .getByRole('button', { name: / Event, / })
    .first()
    .waitFor()
  const ground = page.locator('meta[name=theme-color]')
  // Each round closes its tray again, so the next one starts from an ordinary screen. A row
  // without steps names a screen that is itself the tray.
  for (const [close, screen, params, steps] of trays) {
    await navigate(page, screen, params)
    for (const name of steps) await page.getByRole('button', { name }).first().click()
    const cross = page.getByRole('button', { name: close, exact: true })
    // The cross has to begin exactly where the notch ends. Polling gives a tray that is still
    // moving time to arrive.
    await expect.poll(async () => (await cross.boundingBox())?.y).toBe(notch)
    // The theme colour is light while the tray is open and dark again once it has closed, so both
    // changes are checked.
    await expect(ground).toHaveAttribute('content', LightPalette.background.level0)
    await cross.click()
    await expect(ground).toHaveAttribute('content', DarkPalette.background.level0)
  }
})

test("a form's field and button are in sight above the keyboard", async ({ page, phone }) => {
  const keyboard = 300
  await enter(page, 'dep')
  for (const [screen, field, button] of [
    ['EditProfilePage', 'Commander Support Staff Email Field', 'Save To My Profile Button'],
    ['PTCalculatorPage', 'Sit Ups', 'Calculate Score'],
    ['ProfileDeletePage', 'Confirm Password', 'Verify'],
  ] as const) {
    await navigate(page, screen)
    // This page asks for a confirmation before it shows its password field.
    if (screen === 'ProfileDeletePage') await press(page, 'Continue')
    await page.getByLabel(field).focus()
    await phone.set({ keyboard })
    // With a keyboard of 300, the lower edges of field and button may lie at 544 at most.
    const top = 844 - keyboard
    const submit = page.getByRole('button', { name: button })
    await expect.poll(() => bottomOf(submit)).toBeLessThanOrEqual(top)
    await expect.poll(() => bottomOf(page.getByLabel(field))).toBeLessThanOrEqual(top)
    // The keyboard is put away so that the next screen starts without it.
    await phone.set({ keyboard: 0 })
  }
})

test('the page shows where the caret is in a long text', async ({ page, phone }) => {
  await enter(page, 'general')
  await navigate(page, 'SubmitFeedbackPage')
  const field = page.getByLabel('Feedback', { exact: true })
  // A field without a box counts as 0, which fails both kinds of check below: less than -300 and
  // greater than 0.
  const top = async () => (await field.boundingBox())?.y ?? 0
  // Filling leaves the caret at the end, so the page has to scroll down and push the top of the
  // field far above the view.
  await field.fill('A line\n'.repeat(50))
  await expect.poll(top).toBeLessThan(-300)

  await page.getByLabel('Feedback Type').scrollIntoViewIfNeeded()
  // Moves the caret to the start and types there. The page may not jump back to the end of the
  // text.
  await field.press('Control+Home')
  await field.press('Enter')
  // An animated scroll would have begun by then.
  await page.waitForTimeout(500)
  // Read once after a fixed wait: a poll would pass at once, before a wrong scroll had moved
  // anything. The same holds after the keyboard opens below.
  expect(await top()).toBeGreaterThan(0)
  await phone.set({ keyboard: 300 })
  await page.waitForTimeout(500)
  expect(await top()).toBeGreaterThan(0)
  await field.press('Control+End')
  await field.press('Enter')
  await expect.poll(top).toBeLessThan(-300)
})

test('the keyboard closes below the side menu, and with its tab', async ({ page, phone }) => {
  await enter(page, 'general')
  await tab(page, 'More').click()
  const fingers = await fingersOn(page)
  const openMenu = async () => {
    await fingers.swipe({ x: 150 }, { x: 10, y: 420 })
    await press(page, 'Close Drawer')
  }
  for (const cover of [openMenu, () => navigate(page, 'EventPage')]) {
    await phone.set({ keyboard: 300 })
    // The tab bar is absent while the keyboard is open, so its return below is the sign that the
    // keyboard has closed.
    await expect(tab(page, 'Home')).toHaveCount(0)
    await cover()
    await expect(tab(page, 'Home')).toBeVisible()
  }
})

test('keyboard focus returns to the control that opened a screen', async ({ page }) => {
  await enter(page, 'general')
  await tab(page, 'More').click()
  const settings = page.getByRole('button', { name: /^Settings/ })
  // Opened with a key, so the control holds the focus that Escape has to bring back later.
  await settings.press('Enter')
  const back = page.getByRole('button', { name: 'BACK', exact: true })
  await expect(back).toBeVisible()
  // A single Tab reaches the back button, so the focus starts at the top of the new screen and not
  // in the covered one.
  await page.keyboard.press('Tab')
  await expect(back).toBeFocused()
  await page.keyboard.press('Escape')
  await expect(settings).toBeFocused()

  // Into another tab, too. The first one stays as it is.
  const row = await settings.elementHandle()
  await tab(page, 'Account').press('Enter')
  await page.getByRole('button', { name: 'Drawer Menu Profile Option' }).press('Enter')
  await expect(page.getByLabel('Login Email')).toBeVisible()
  await page.keyboard.press('Tab')
  await expect(back).toBeFocused()
  await tab(page, 'More').click()
  expect(await row?.isVisible()).toBe(true)
})

test('logging out asks for confirmation, then closes all screens of the user', async ({ page }) => {
  await enter(page, 'dep')
  await navigate(page, 'SettingsPage')
  const logOut = page.getByRole('button', { name: 'Log Out' })
  await logOut.click()
  await page.getByRole('button', { name: 'Cancel' }).click()
  await expect.poll(() => where(page)).toMatch(/SettingsPage/)
  await logOut.click()
  await page.getByRole('button', { name: 'Logout' }).click()
  await expect.poll(() => where(page)).toMatch(/^AuthStack/)
  await expect(page.getByText('You have successfully logged out.')).toBeVisible()
  // The way back must not lead from the signed-out screens to those of the user.
  await page.keyboard.press('Escape')
  expect(await where(page)).toMatch(/^AuthStack/)
})

test('the loading overlay appears only during long loads', async ({ page }) => {
  await enter(page, 'general')
  const wait = page.getByRole('progressbar', { name: 'Navigating' })
  // Writes even the briefest appearance of the overlay into the title, where it stays. Checks made
  // from outside at intervals could miss a flash.
  await page.evaluate(() => {
    const seen = () => document.querySelector('[role="progressbar"][aria-label="Navigating"]')
    new MutationObserver(() => {
      if (seen()) document.title = 'Covered'
    }).observe(document.body, { subtree: true, childList: true })
  })
  // On a busy machine too, these take the app no time at all.
  await page.clock.install({ time: Date.now() })
  // From here the page's time moves only through `runFor`, until `resume`.
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000))
  for (const route of ['WhatsNewPage', 'MenuPage', 'SettingsPage'])
    await dispatch(page, { type: 'NAVIGATE', params: { route }, meta: { globalLoad: true } })
  await expect.poll(() => where(page)).toMatch(/SettingsPage$/)

  // Nothing ever ends this load. After 200 ms the overlay may not have shown yet; once time runs
  // on, it has to.
  await dispatch(page, { type: 'COMMON_ADD_LOAD', id: 'LONG', global: true, meta: {} })
  await page.clock.runFor(200)
  expect(await page.title()).not.toBe('Covered')
  await page.clock.resume()
  await expect(wait).toBeVisible()
  // The back key leaves a page whose answer does not come.
  await page.keyboard.press('Escape')
  await expect(wait).toBeHidden()
  await expect.poll(() => where(page)).toMatch(/MenuPage$/)
})

test('without a response, the page gets its own spinner after ten seconds, a new account after a minute', async ({
  page,
}) => {
  await enter(page, 'general')
  // Two different indicators: the cover belongs to the app as a whole, the spinner to the page
  // that is still waiting.
  const cover = page.getByRole('progressbar', { name: 'Navigating' })
  const spinner = page.getByRole('progressbar', { name: 'Loading' }).filter({ visible: true })
  await page.clock.install({ time: Date.now() })
  // Has to be in place before the navigation, or the page's request could be answered and both
  // indicators would end early.
  const release = await holdRequests(page, /\/content\/.*release/i)
  await navigate(page, 'WhatsNewPage')
  await expect(cover).toBeVisible()
  await expect(spinner).toBeHidden()
  await page.clock.fastForward(10_000)
  await expect(cover).toBeHidden()
  await expect(spinner).toBeVisible()

  // The id sets this load apart: the cover outlasts the usual ten seconds, is still there after 50
  // and has gone after 50 + 10 = 60.
  await dispatch(page, {
    type: 'COMMON_ADD_LOAD',
    id: 'VERIFY_AND_CREATE_ACCOUNT',
    global: true,
    meta: {},
  })
  await expect(cover).toBeVisible()
  await page.clock.fastForward(50_000)
  await expect(cover).toBeVisible()
  await page.clock.fastForward(10_000)
  await expect(cover).toBeHidden()
  release()
})

test('a screen whose code fails to load can be retried', async ({ page }) => {
  await enter(page, 'general')
  const wait = page.getByRole('progressbar', { name: 'Opening' })
  // The request fails only once the `Opening` indicator has shown, so the test covers the wait as
  // well as the failure. The star stands for the part of the file name that a build may change.
  await page.route('**/SettingsPage-*.js', async (route) => {
    await wait.waitFor()
    await route.abort()
  })
  await navigate(page, 'SettingsPage')
  await expect(page.getByRole('alert')).toContainText('Something went wrong')
  // Removed before the retry, which would otherwise be aborted too.
  await page.unroute('**/SettingsPage-*.js')
  await page.getByRole('button', { name: 'Try Again' }).click()
  await expect(page.getByRole('button', { name: 'Send Feedback' })).toBeVisible()
})

test('analytics receives each change of screen once', async ({ page, phone, services }) => {
  await enter(page, 'general')
  const logged = async () => {
    // Leaving the app gives it the occasion to send what it has gathered, so each round of a poll
    // does this before it reads the log.
    await phone.leaveBriefly()
    const events = await services.control<
      { event_type: string; event_properties: { value: object } }[]
    >('GET', 'events')
    return events
      .filter(({ event_type }) => event_type === 'NAVIGATE_TO_ROUTE')
      .map(({ event_properties }) => event_properties.value)
  }
  await expect.poll(logged).toHaveLength(1)
  await tab(page, 'More').click()
  await page.getByRole('button', { name: /^Settings/ }).click()
  await page.getByRole('button', { name: 'Update Password' }).click()
  // One entry from entering and three from the presses. A change reported twice would make five,
  // and the comparison below fixes order and content.
  await expect.poll(logged).toHaveLength(4)
  expect((await logged()).slice(1)).toEqual([
    { route: 'MenuPage', previousRouteName: 'HOME_TAB_ROUTES_ALL' },
    { route: 'SettingsPage', previousRouteName: 'MenuPage' },
    { route: 'ChangePasswordPage', previousRouteName: 'SettingsPage' },
  ])
})
