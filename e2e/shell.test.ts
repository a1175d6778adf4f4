import type { Locator, Page } from '@playwright/test'
import { navigate, where } from './core/places.ts'
import { dispatch, enter, WITH_STORE } from './core/store.ts'
import { expect, test } from './fixture.ts'
import type { Account } from './phone.ts'

test.use({ alone: WITH_STORE })

const tab = (page: Page, title: string) =>
  page.getByRole('tab', { name: `Bottom Menu ${title} Option` })

/** Where each row leads; one that leads to no screen is not here. */
const targets: Record<string, string> = {
  'Awaiting Training': 'DepMenuPage',
  'Basic Military Training': 'BmtSearch',
  BMT: 'BmtSearch',
  'Career Guide': 'Career Guide',
  'Component Library': 'ComponentLibraryPage',
  Connections: 'ConnectionPage',
  DEP: 'DepMenuPage',
  'Delete Account': 'ProfileDeletePage',
  Events: 'HomePage',
  'Find A Recruiter': 'FindRecruiterPage',
  Fitness: 'FitnessPlanSelectionPage',
  'Get Orders': 'ScanWeekGroupPage',
  Leaderboard: 'LeaderboardPage',
  Messages: 'MessagesPage',
  'My Connections': 'ConnectionPage',
  'My Events': 'RecruitingQrCodesPage',
  'My Leads': 'ReferralLogPage',
  'Notification Settings': 'NotificationsSettingsPage',
  'Officer Training School': 'OfficerTrainingSchoolPage',
  Profile: 'EditProfilePage',
  'Role Request': 'RoleRequestPage',
  'Send Feedback': 'SubmitFeedbackPage',
  Settings: 'SettingsPage',
  'Share Orders': 'ShareOrdersPage',
  'Unit Qr Code': 'UnitQrCodesPage',
  'Update Password': 'ChangePasswordPage',
  "What's New": 'WhatsNewPage',
}

const visitorTabs = ['Account', 'Home', 'Find Recruiter', 'Notifications', 'More']
const memberTabs = ['Account', 'Home', 'Messaging', 'Notifications', 'More']
const visitorDrawer = ['Profile', 'BMT', 'Events', 'Settings']
const recruiterDrawer = ['Profile', 'My Leads', 'My Connections', 'My Events', 'Leaderboard']
const social = ['Messages', 'Connections', 'Find A Recruiter']
const training = ['Awaiting Training', 'Basic Military Training', 'Officer Training School']
const connect = 'Connect To Learn More'
const refer = 'Refer A Friend [TOVAR]'

interface World {
  name: string
  tabs: string[]
  drawer: string[]
  menu: string[]
  /** What stands under the rows of the menu. */
  referral: string[]
}

const recruiters = {
  tabs: memberTabs,
  drawer: [...recruiterDrawer, 'Settings'],
  menu: [...social, 'Leaderboard', ...training, 'Settings'],
  referral: [],
}
const visitors = {
  tabs: visitorTabs,
  drawer: visitorDrawer,
  menu: [...social, ...training, 'Settings'],
  referral: [refer],
}

const worlds: Record<Account, World> = {
  general: { ...visitors, name: 'Maya Ellison', referral: [connect, refer] },
  dep: {
    name: 'Jonah Reyes',
    tabs: memberTabs,
    drawer: ['Profile', 'Events', 'Career Guide', 'Fitness', 'DEP', 'Leaderboard', 'Settings'],
    menu: [...social, 'Leaderboard', ...training, 'Settings'],
    referral: [refer],
  },
  recruiter: { ...recruiters, name: 'Dana Whitlock' },
  student: { ...recruiters, name: 'Theo Marsh' },
  manager: { ...visitors, name: 'Ruth Calloway' },
  instructor: {
    ...visitors,
    name: 'Marcus Hale',
    drawer: ['Profile', 'BMT', 'Events', 'Share Orders', 'Settings'],
    menu: ['Share Orders', ...visitors.menu],
  },
  unit: {
    ...visitors,
    name: 'Priya Nair',
    menu: [...social, ...training, 'Unit Qr Code', 'Settings'],
  },
  admin: { ...visitors, name: 'Owen Castell' },
}

const settings = [
  ...['Notification Settings', 'Update Password', 'Role Request', 'Get Orders', 'Delete Account'],
  ...['Send Feedback', 'Clear Cache', 'Purge App State', 'Component Library'],
  ...["What's New", 'Privacy Policy / Terms and Conditions', 'Log Out'],
]

/** Presses each row that opens a screen, and goes back from there. */
async function follow(page: Page, rows: string[], reach: (row: string) => Promise<Locator>) {
  for (const row of rows) {
    const target = targets[row]
    if (!target) continue
    await (await reach(row)).click()
    await expect.poll(() => where(page), row).toMatch(new RegExp(`\\b${target}(:|$)`))
    if (target === 'HomePage') continue
    const there = await where(page)
    await page.keyboard.press('Escape')
    await expect.poll(() => where(page), `back from ${row}`).not.toBe(there)
  }
}

for (const [account, world] of Object.entries(worlds) as [Account, World][]) {
  test(`the tabs and menus of ${account} lead where they say and back`, async ({
    page,
    services,
  }) => {
    // None has an event to rate.
    const events = { method: 'GET', path: '/backend/user/users/*/events', body: { data: [] } }
    await services.control('POST', 'answers', events)
    await enter(page, account)
    await expect(page.getByRole('tab')).toContainText(world.tabs)

    const buttons = page.getByRole('button')
    await tab(page, 'Account').click()
    await expect(buttons).toContainText(['', ...world.drawer, ...world.referral, 'Log Out', ''])
    await page.getByRole('button', { name: 'Close Drawer' }).click()
    await follow(page, world.drawer, async (row) => {
      await tab(page, 'Account').click()
      return page.getByRole('button', { name: `Drawer Menu ${row} Option` })
    })

    const openMenu = async () => {
      await tab(page, 'Home').click()
      await navigate(page, 'MenuPage')
    }
    await openMenu()
    const menu = [world.name, ...world.menu, ...world.referral, 'Share this App']
    await expect(buttons).toContainText(menu)
    await follow(page, world.menu, async (row) => {
      await openMenu()
      return buttons.filter({ hasText: row })
    })

    const openSettings = () => navigate(page, 'SettingsPage')
    await openSettings()
    await expect(buttons).toContainText(['', ...settings])
    await follow(page, settings, async (row) => {
      await openSettings()
      return buttons.filter({ hasText: row })
    })
  })
}

test('guests see an invitation to log in, and a menu of their own', async ({ page }) => {
  await enter(page)
  await expect(page.getByRole('tab')).toContainText(['Account', 'Home', 'Find Recruiter', 'More'])
  await tab(page, 'More').click()
  await expect(page.getByRole('button')).toContainText([
    ...['Profile', 'Find A Recruiter', ...training, 'Settings'],
    ...[connect, refer, 'Share this App'],
  ])
  await tab(page, 'Account').click()
  await page.getByRole('button', { name: 'Log In' }).click()
  await expect.poll(() => where(page)).toMatch(/AuthStack/)
})

test('messages are announced until they are read', async ({ page, phone, services }) => {
  await enter(page, 'dep')
  const hasDot = () =>
    tab(page, 'Messaging')
      .locator('div')
      .evaluateAll((parts) => parts.some((part) => getComputedStyle(part).borderRadius === '6px'))
  await expect.poll(hasDot).toBe(true)
  await tab(page, 'More').click()
  const row = page.getByRole('button', { name: /^Messages/ })
  await expect(row).toContainText('4 New Messages')

  const read = { id: 'room-2', type: 'direct', unreadMessageCount: 0 }
  await services.answer({
    method: 'GET',
    path: '/backend/chatrooms/chatrooms',
    body: { data: [read] },
  })
  await phone.set({ app: 'background' })
  await phone.set({ app: 'active' })
  await expect(row).toContainText('Direct and Group Messaging')
  expect(await hasDot()).toBe(false)
})

test('the ways back from deep inside end where people expect them to', async ({ page }) => {
  await enter(page, 'recruiter')
  const deep = ['CareerPage', 'EventPage', 'FAQsPage', 'GamePage', 'LinksPage', 'ChannelPage']
  for (const name of deep) await navigate(page, name)
  await expect.poll(() => where(page)).toMatch(/> LinksPage > ChannelPage$/)
  await page.keyboard.press('Escape')
  await expect.poll(() => where(page)).toMatch(/> LinksPage$/)
  await page.goBack()
  await expect.poll(() => where(page)).toMatch(/> GamePage$/)
  await page.getByRole('button', { name: 'BACK', exact: true }).click()
  await expect.poll(() => where(page)).toMatch(/> FAQsPage$/)

  await tab(page, 'More').click()
  await tab(page, 'Home').click()
  await expect.poll(() => where(page)).toMatch(/^homeTab: HomePage(:|$)/)
  await tab(page, 'Notifications').click()
  await page.keyboard.press('Escape')
  await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true')
})

test('who loses a role in use of its tab arrives at the home tab', async ({ page }) => {
  await enter(page, 'recruiter')
  await tab(page, 'Messaging').click()
  const user = { id: 'user-recruiter', roles: ['manager'] }
  await dispatch(page, { type: 'GET_LOGGED_IN_USER_SUCCESS', payload: { user } })
  await expect(page.getByRole('tab')).toContainText(['Account', 'Home', 'Find Recruiter', 'More'])
  await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true')
  expect(await where(page)).toMatch(/^homeTab: HomePage(:|$)/)
})

test('what is closed or covered can be neither read nor reached', async ({ page }) => {
  await enter(page, 'dep')
  await tab(page, 'More').click()
  await expect(page.getByText('Prepare for your journey to begin')).toBeVisible()
  await tab(page, 'Home').click()
  await expect(page.getByText('Prepare for your journey to begin')).toBeHidden()
  await expect(page.getByText('Log Out')).toBeHidden()

  await tab(page, 'Account').click()
  const close = page.getByRole('button', { name: 'Close Drawer' })
  await expect(close).toBeVisible()
  await expect(page.getByRole('tab')).toHaveCount(0)
  for (let press = 0; press < 20; press++) {
    await page.keyboard.press('Tab')
    const label = await page.evaluate(() => document.activeElement?.getAttribute('aria-label'))
    expect(label ?? '').not.toContain('Bottom Menu')
  }
  await close.click()
  await expect(tab(page, 'Account')).toBeFocused()
})

test('the keyboard goes on where it was left', async ({ page }) => {
  await enter(page, 'general')
  await navigate(page, 'MenuPage')
  const settings = page.getByRole('button', { name: /^Settings/ })
  await settings.press('Enter')
  const back = page.getByRole('button', { name: 'BACK', exact: true })
  await expect(back).toBeVisible()
  await page.keyboard.press('Tab')
  await expect(back).toBeFocused()
  await page.keyboard.press('Escape')
  await expect(settings).toBeFocused()
})

test('logging out asks first, then leaves nothing of the user open', async ({ page }) => {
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
  await page.keyboard.press('Escape')
  expect(await where(page)).toMatch(/^AuthStack/)
})

test('only a wait that is worth a word covers the app', async ({ page }) => {
  await enter(page, 'general')
  const wait = page.getByRole('progressbar', { name: 'Navigating' })
  await page.evaluate(() => {
    const seen = () => document.querySelector('[role="progressbar"][aria-label="Navigating"]')
    new MutationObserver(() => {
      if (seen()) document.title = 'Covered'
    }).observe(document.body, { subtree: true, childList: true })
  })
  for (const route of ['SettingsPage', 'WhatsNewPage', 'MenuPage'])
    await dispatch(page, { type: 'NAVIGATE', params: { route }, meta: { globalLoad: true } })
  await expect.poll(() => where(page)).toMatch(/MenuPage$/)
  expect(await page.title()).not.toBe('Covered')

  await dispatch(page, { type: 'COMMON_ADD_LOAD', id: 'LONG', global: true, meta: {} })
  await expect(wait).toBeVisible()
  await dispatch(page, { type: 'COMMON_REMOVE_LOAD', id: 'LONG' })
  await expect(wait).toBeHidden()
})

test('a screen whose code does not arrive can be tried again', async ({ page }) => {
  await enter(page, 'general')
  const wait = page.getByRole('progressbar', { name: 'Opening' })
  await page.route('**/SettingsPage-*.js', async (route) => {
    await wait.waitFor()
    await route.abort()
  })
  await navigate(page, 'SettingsPage')
  await expect(page.getByRole('alert')).toContainText('Something went wrong')
  await page.unroute('**/SettingsPage-*.js')
  await page.getByRole('button', { name: 'Try Again' }).click()
  await expect(page.getByRole('button', { name: 'Send Feedback' })).toBeVisible()
})

test('every change of screen is told once, by the name of what is seen', async ({
  page,
  services,
}) => {
  await enter(page, 'general')
  const told = async () => {
    const events = await services.control<{ name: string; properties: { value: object } }[]>(
      'GET',
      'events',
    )
    return events
      .filter(({ name }) => name === 'NAVIGATE_TO_ROUTE')
      .map(({ properties }) => properties.value)
  }
  await tab(page, 'More').click()
  await page.getByRole('button', { name: /^Settings/ }).click()
  await page.getByRole('button', { name: 'Update Password' }).click()
  await expect.poll(told).toHaveLength(4)
  expect((await told()).slice(1)).toEqual([
    { route: 'MenuPage', previousRouteName: 'HomePage' },
    { route: 'SettingsPage', previousRouteName: 'MenuPage' },
    { route: 'ChangePasswordPage', previousRouteName: 'SettingsPage' },
  ])
})
