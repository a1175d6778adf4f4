/*
 * Taps push notifications and follows app links, then checks which screen the app ends up on.
 * `readView` boils the navigation state inside the page down to a `View`, and `expectView` polls
 * it until it contains the expected one. The table `kinds` says which role gets which type and
 * what that opens; a loop makes one test per role of it and runs the entries through the ways of
 * arriving in `deliver`. The phone's log of opened addresses lasts from step to step, so
 * `phone.forget()` has to come between a step that opened something and the next expected view.
 */
import type { Page } from '@playwright/test'
import { navigate, where } from './core/places.ts'
import { callsOf, enter, WITH_STORE } from './core/store.ts'
import { expect, test } from './fixture.ts'
import type { Account, Phone } from './phone.ts'

test.use({ alone: WITH_STORE })

/**
 * Just what the walk in `readView` needs. It nests, since a route may hold a navigator with a
 * state of its own.
 */
interface State {
  type: string
  index: number
  routes: { name: string; params?: object; state?: State }[]
}

/**
 * Also serves as an expectation: a field that is left out isn't compared, except `alert` and
 * `opened`, for which `expectView` then demands that there are none.
 */
interface View {
  /** The screen's route name. */
  name?: string
  params?: object
  /** The open one of the screen's own tabs. */
  tab?: string
  /** The title of an alert over the screen. */
  alert?: string | null
  /** What went to a browser. */
  opened?: unknown[]
}

/** Reads which screen is open, and what covers it or was opened outside the app. */
const readView = (page: Page): Promise<View> =>
  page.evaluate(() => {
    // The callback runs in the browser, so it can use the page's globals but no value of this
    // module.
    const { NavigationService, phone } = globalThis as unknown as {
      NavigationService?: { getRootState(): State | undefined }
      phone: { log: { kind: string; url?: string; where?: string }[] }
    }
    // Screens lie in stacks; what is focused further inside is a tab of the screen.
    let screen: State['routes'][number] | undefined
    let tab: string | undefined
    let state = NavigationService?.getRootState()
    // Follows the focused routes from the outermost navigator inwards. With tabs around a stack on
    // `HomePage` around tabs on `X`, the tab is first the outer one, is then cleared by the stack,
    // which sets the screen, and ends as `X`. Before there is a navigation service, the loop is
    // skipped and the name stays undefined, so that polling goes on.
    while (state) {
      const route: typeof screen = state.routes[state.index]
      if (state.type === 'stack') screen = route
      tab = state.type === 'stack' ? undefined : route?.name
      state = route?.state
    }
    // If the walk found no tab, the `screen` parameter with which the screen was opened stands in
    // for it.
    return {
      name: screen?.name,
      params: screen?.params,
      tab: tab ?? (screen?.params as { screen?: string } | undefined)?.screen,
      alert: document.querySelector('dialog[open] h2')?.textContent ?? null,
      opened: phone.log.filter(({ kind }) => kind === 'open').map(({ url, where }) => [where, url]),
    }
  })

/**
 * One reading takes the screen, alert and opened addresses at the same moment. The given view is
 * spread last, so it can replace the two defaults. Objects match as subsets, but arrays must agree
 * in length, so an additional opened address fails. The first reading that matches ends the wait;
 * it doesn't show that the view stays.
 */
const expectView = (page: Page, view: View, message?: string) =>
  expect
    .poll(() => readView(page), { message, intervals: [20] })
    .toMatchObject({ alert: null, opened: [], ...view })

/** Presses the back key until the home page is there again. */
const goBackHome = (page: Page) =>
  expect
    .poll(() => page.keyboard.press('Escape').then(() => where(page)), { intervals: [20] })
    .toMatch(/^homeTab: HomePage(:|$)/)

type Who = Account | 'guest'

/** One account for each group of roles that opens notifications alike. */
const users: Who[] = ['general', 'dep', 'recruiter']
const all: Who[] = [...users, 'guest']

/**
 * Leaves the key out when there are no parameters: `params: undefined` would demand that the
 * screen has none.
 */
const on = (name: string, params?: object): View => (params ? { name, params } : { name })
const onTab = (name: string, tab: string): View => ({ name, tab })
const home = on('HomePage')
/**
 * The app stays on its home page meanwhile. Just the end of the address is compared, whatever the
 * host.
 */
const toBrowser = (path: string): View => ({
  ...home,
  opened: [['system', expect.stringMatching(`/site/${path}$`)]],
})

/**
 * Who gets notifications of each type, and what they open. Those that are in nobody's list bring
 * what they carry.
 */
const kinds: [type: string, to: Who[], opens: View, data?: object][] = [
  ['Achievement', users, on('ViewAchievementPage'), { achievementName: 'login' }],
  ['BMT Starting', ['recruiter'], on('ConnectionPage')],
  ['Bulletin', all, home],
  ['Chat', ['dep', 'recruiter'], on('SendMessagePage', { chatId: 'room-2' }), { chatId: 'room-2' }],
  [
    'Complete Your Profile',
    ['recruiter'],
    onTab('EditProfilePage', 'PROFILE_TAB_MILITARY_SERVICE'),
  ],
  ['Connection', ['dep', 'recruiter'], on('ProfilePage')],
  ['Connections', users, on('ConnectionPage')],
  ['Event', ['dep', 'recruiter'], on('EventRatingModal'), { eventId: 'events_2' }],
  ['Flight', ['general', 'guest'], on('BmtLanding'), { id: 3 }],
  ['LEADS_LIST', ['recruiter'], on('ReferralLogPage')],
  ['Leaderboard', ['dep', 'recruiter'], on('LeaderboardPage')],
  ['MassAlert', all, { ...home, alert: 'Visitor center' }, { title: 'Visitor center' }],
  ['Measurement', ['recruiter'], on('SendMessagePage', { chatId: 'room-2' })],
  ['Missing EAD', ['recruiter'], on('ConnectionPage')],
  ['Orders', ['general', 'dep'], on('ViewOrdersPage')],
  ['Unknown', ['general'], home],
  ['UpcomingTalluxEvent', ['recruiter'], on('RecruitingQrCodeDetailPage'), { qrCode: {} }],
  ['UpcomingTalluxEvents', ['recruiter'], on('RecruitingQrCodesPage')],
  ["What's New", all, on('WhatsNewPage')],
  ['Your Profile', users, onTab('EditProfilePage', 'PROFILE_TAB_ROUTES_GENERAL')],
  ['bmtPreperationReminder', ['dep'], toBrowser('prepare')],
  ['weeklyVideo', ['dep'], toBrowser('videos/first-day')],
]

/**
 * The keys complete the failure message "the app being …". They run in this order, and the loop
 * relies on it: the tap on the closed app follows the one in the background.
 */
const deliver: Record<string, (phone: Phone, message: Record<string, unknown>) => Promise<void>> = {
  open: (phone, message) => phone.push(message, true),
  async 'in the background'(phone, message) {
    await phone.set({ app: 'background' })
    await phone.push(message, true)
  },
  closed: (phone, message) => phone.startByTap(message),
}

interface Notification {
  unread: boolean
  data: { notificationType: string }
}

for (const who of all) {
  test(`notifications open their screens for ${who}`, async ({ page, phone, services }) => {
    // Triples the timeout: for a recruiter, 17 types in three app states make 51 taps.
    test.slow()
    // Without events, no rating opens at each start.
    const path = '/backend/user/users/*/events'
    await services.answer({ method: 'GET', path, body: { data: [] } })
    const isGuest = who === 'guest'
    await enter(page, isGuest ? undefined : who)
    const call = isGuest ? undefined : await callsOf(page, `${who}@demo.test`)
    // A guest has no account to ask for, so the list is empty and the table's own data is used
    // throughout.
    const list = async (): Promise<Notification[]> =>
      (await call?.('/pushNotifications/notifications')) ?? []

    const held = await list()
    for (const [type, to, opens, carried] of kinds) {
      if (!to.includes(who)) continue
      const own = held.find(({ data }) => data.notificationType === type)
      // The data of a listed notification is taken whole; what the table carries isn't merged into
      // it.
      const message = { data: own?.data ?? { notificationType: type, ...carried } }
      for (const [state, tap] of Object.entries(deliver)) {
        // A restart signs a guest out.
        if (isGuest && state === 'closed') continue
        await tap(phone, message)
        await expectView(page, opens, `${type}, the app being ${state}`)
        await phone.forget()
        // The next tap after one in the background restarts the app, which leads home as well.
        if (isGuest || state !== 'in the background') await goBackHome(page)
      }
    }
    // Tapping has to mark as read. An unread notification whose type `kinds` lacks for this role
    // would be left over here, as would a second one of the same type, since `find` takes the
    // first.
    await expect.poll(async () => (await list()).filter(({ unread }) => unread)).toEqual([])
  })
}

/**
 * The shortcut for a tap while the app runs, built from a type and what it carries.
 */
const tap = (phone: Phone, notificationType: string, carried?: object) =>
  phone.push({ data: { notificationType, ...carried } }, true)

test('the rating of past events waits until no other screen is open', async ({ page, phone }) => {
  await enter(page, 'student')
  await expectView(page, on('EventRatingModal'))
  // Listening starts before the app does, or the response could pass unnoticed. Once it is in, the
  // app knows of the unrated event, and the next check shows that it still holds the rating back.
  const loaded = page.waitForResponse(/user-student\/events$/)
  await phone.startByTap({ data: { notificationType: "What's New" } })
  await loaded
  await expectView(page, on('WhatsNewPage'))
  // Until then, the back key has no effect.
  await expect(page.getByLabel('Navigating')).toHaveCount(0)
  await page.keyboard.press('Escape')
  await expectView(page, on('EventRatingModal'))
  // Closes the rating without giving one, which is why it comes up again after the reload.
  await page.keyboard.press('Escape')
  await expectView(page, home)
  await page.reload()
  await expectView(page, on('EventRatingModal'))
})

test('a notification closes menus, sheets and modals above the screen that it opens', async ({
  page,
  phone,
}) => {
  await enter(page, 'recruiter')
  await page.getByRole('tab', { name: 'Account' }).click()
  const logOut = page.getByRole('button', { name: 'Log Out' })
  await expect(logOut).toBeVisible()
  await tap(phone, 'Your Profile')
  await expect(logOut).toBeHidden()

  await page.getByLabel('Edit Photo').click()
  const takePhoto = page.getByRole('button', { name: 'Take Photo' })
  await expect(takePhoto).toBeVisible()
  await tap(phone, "What's New")
  await expect(takePhoto).toBeHidden()

  await navigate(page, 'ChangePasswordPage')
  await page.getByLabel('Old Password').fill('Unsaved1!')
  // The second chat takes the place of the first: the path below has a single `SendMessagePage`,
  // and its parameter is `room-2`.
  for (const chatId of ['room-1', 'room-2']) await tap(phone, 'Chat', { chatId })
  const form = 'homeTab: HomePage > WhatsNewPage > ChangePasswordPage'
  await expect.poll(() => where(page)).toBe(`${form} > SendMessagePage`)
  await expectView(page, on('SendMessagePage', { chatId: 'room-2' }))
  // This page already lies below the form, so going there drops the form with its unsaved
  // password. Hence the question that `Leave` answers. The chats above lay on top of the form and
  // asked nothing.
  await tap(phone, "What's New")
  await page.getByRole('button', { name: 'Leave' }).click()
  await expect.poll(() => where(page)).toBe('homeTab: HomePage > WhatsNewPage')
})

test('malformed notifications open nothing, and alerts follow their links', async ({
  page,
  phone,
  baseURL,
}) => {
  await enter(page, 'recruiter')
  await tap(phone, 'Leaderboard')
  const leaderboard = on('LeaderboardPage')
  await expectView(page, leaderboard)

  const failure = page.getByText('Error with notification navigation')
  // Wrong types, missing keys, script addresses and an oversized name. `constructor` is a property
  // that plain objects inherit, so a bare lookup by type would find something.
  for (const data of [
    {},
    { notificationType: 'constructor' },
    { notificationType: { odd: true }, notificationId: 7 },
    { notificationType: 'Unknown', url: 'javascript:alert(1)' },
    { notificationType: 'weeklyVideo', url: 'javascript:alert(1)' },
    { notificationType: 'weeklyVideo', url: ['https://site.test'] },
    { notificationType: 'bmtPreperationReminder' },
    { notificationType: 'Chat', chatId: 5 },
    { notificationType: 'Connection', connectionKey: 'odd' },
    { notificationType: 'Event' },
    { notificationType: 'Measurement', recruitId: null },
    { notificationType: 'UpcomingTalluxEvent', qrCode: 'odd' },
    { notificationType: 'Achievement', achievementName: 'x'.repeat(100_000) },
  ])
    await phone.push({ data }, true)
  // The old view alone would match before a single message was handled, so a failure notice is
  // awaited first. Several can be on the screen at once.
  await expect(failure.first()).toBeVisible()
  await expect(page.getByLabel('Navigating')).toBeHidden()
  await expectView(page, leaderboard)

  const url = `${baseURL}/site/videos/first-day`
  await tap(phone, 'Bulletin', { url })
  await expectView(page, { ...leaderboard, opened: [['browser', url]] })
  await phone.forget()
  // An address on another site is asked about first: the alert is up and nothing has been opened
  // yet.
  await tap(phone, 'weeklyVideo', { url: 'https://elsewhere.test' })
  await expectView(page, { ...leaderboard, alert: 'You are leaving the Vantor app' })
  await page.keyboard.press('Escape')

  const call = await callsOf(page, 'recruiter@demo.test')
  const connections: { status: string }[] = await call('/user/users/user-recruiter/connections')
  // The demo data must hold an accepted connection; the whole record is sent as the key.
  const accepted = connections.find(({ status }) => status === 'accepted')
  await tap(phone, 'Connection', { connectionKey: accepted })
  await expectView(page, onTab('ConnectionPage', 'CONNECTIONS_TAB_ROUTES_CONNECTED'))
  await goBackHome(page)
  // Unlike `odd` above, this key is well formed but belongs to no connection, so the page opens
  // with a notice.
  const gone = { id: 'user-recruiter', sort: 'connection_gone' }
  await tap(phone, 'Connection', { connectionKey: gone })
  await expect(page.getByText('Request has been canceled')).toBeVisible()
  await expectView(page, on('ConnectionPage'))
  await goBackHome(page)

  await navigate(page, 'MenuPage')
  await tap(phone, 'MassAlert', { title: 'Visitor center', body: 'Opens late.' })
  const alert = page.getByRole('alertdialog', { name: 'Visitor center' })
  // The array demands exactly one button: without a link there is nothing but `Dismiss`.
  await expect(alert.getByRole('button')).toHaveText(['Dismiss'])
  await alert.getByRole('button').click()
  await expectView(page, home)
  // `alert` is a locator and is looked up anew, so it finds this second alert too.
  await tap(phone, 'MassAlert', { title: 'Visitor center', link: url })
  await alert.getByRole('button', { name: 'Learn More' }).click()
  await expectView(page, { ...home, opened: [['system', url]] })
})

const code = '1111-1111-1111'

/** The page that a link for connecting opens. */
const connectPages: [who: Who, page: string][] = [
  ['general', 'EnterCodePage'],
  ['guest', 'LoginPage'],
]

for (const [who, connect] of connectPages) {
  test(`app links open their screens for ${who}, and unknown ones nothing`, async ({
    page,
    phone,
    baseURL,
  }) => {
    await enter(page, who === 'guest' ? undefined : who)
    await navigate(page, 'MenuPage')
    // Unknown paths, a path below a known one, a broken escape, known paths on a foreign host or
    // scheme, and texts that are no links. Starting from the menu page makes a wrong jump visible.
    for (const link of [
      ...['elsewhere', 'connect/elsewhere?code=1', '%', '?code=1'].map((it) => `${baseURL}/${it}`),
      ...['https://elsewhere.test/connect?code=1', 'https://elsewhere.test/homePage'],
      ...['javascript://connect?code=1', `vantor://${'x'.repeat(100_000)}`, 'no link at all'],
    ])
      await phone.openLink(link)
    await expectView(page, on('MenuPage'))
    await phone.openLink(`${baseURL}/homePage`)
    await expectView(page, home)

    const follow = async (link: string, params: object) => {
      await phone.openLink(link)
      await expectView(page, on(connect, params))
    }
    await follow(`${baseURL}/connect?code=${code}`, { code })
    await phone.set({ app: 'background' })
    await follow('vantor://connect?code=2', { code: '2' })
    // Here the address itself starts the app, whereas the links above reached it while it ran.
    await page.goto(`/connect?code=${code}`)
    await expectView(page, on(connect, { code }))
    // The link has been followed: the next start is one like any other.
    await page.reload()
    await expectView(page, who === 'guest' ? on('SplashPage') : home)
  })
}

test('links and notifications that need a login open after it', async ({
  page,
  phone,
  baseURL,
}) => {
  // Nobody is signed in, so both this target and that of the link below have to outlast the login.
  await phone.startByTap({ data: { notificationType: 'Leaderboard' } })
  await expectView(page, on('SplashPage'))
  await phone.openLink(`${baseURL}/connect?code=${code}`)
  await expectView(page, on('LoginPage', { code }))
  await phone.logIn('general')
  // `where` gives the whole path, so a page also matches while another lies on top of it. Neither
  // target may push out the other.
  await expect.poll(() => where(page)).toMatch(/LeaderboardPage/)
  await expect.poll(() => where(page)).toMatch(/EnterCodePage/)
})
