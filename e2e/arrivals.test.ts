import type { Page } from '@playwright/test'
import { callsOf, WITH_STORE } from './core/store.ts'
import { expect, test } from './fixture.ts'
import type { Phone } from './phone.ts'

test.use({ alone: WITH_STORE })

interface Screen {
  name: string
  params?: unknown
}

type State = { index: number; routes: (Screen & { state?: State })[] } | undefined

/** The screens in view, the outermost first. */
const shown = (page: Page): Promise<Screen[]> =>
  page.evaluate(() => {
    const { NavigationService } = globalThis as unknown as {
      NavigationService: { getRootState(): State }
    }
    const path: Screen[] = []
    let state = NavigationService.getRootState()
    while (state) {
      const route: (Screen & { state?: State }) | undefined = state.routes[state.index]
      if (route) path.push({ name: route.name, params: route.params })
      state = route?.state
    }
    return path
  })

const expectScreen = (page: Page, name: string, params?: Record<string, unknown>) =>
  expect
    .poll(() => shown(page), { message: `${name} opens`, timeout: 10_000 })
    .toContainEqual(
      params
        ? { name, params: expect.objectContaining(params) }
        : expect.objectContaining({ name }),
    )

interface Notification {
  unread: boolean
  data: { notificationType: string; [field: string]: unknown }
}

const ACCOUNT = 'recruiter'

async function listOf(page: Page): Promise<Notification[]> {
  const call = await callsOf(page, `${ACCOUNT}@demo.test`)
  return call('/pushNotifications/notifications')
}

/** What a tap opens. The notification is that of the user's list, where it has one of the type. */
const taps: [type: string, screen: string, params?: Record<string, unknown>, data?: object][] = [
  ['Missing EAD', 'ConnectionPage'],
  ['Connection', 'ProfilePage'],
  ['LEADS_LIST', 'ReferralLogPage'],
  ['BMT Starting', 'ConnectionPage'],
  ['UpcomingTalluxEvent', 'RecruitingQrCodeDetailPage', { data: expect.anything() }],
  ['UpcomingTalluxEvents', 'RecruitingQrCodesPage', { selectedFilters: [expect.anything()] }],
  ['Complete Your Profile', 'PROFILE_TAB_MILITARY_SERVICE'],
  ['Chat', 'SendMessagePage', { chatId: 'room-1' }, { chatId: 'room-1', chatType: 'Chatroom' }],
  ['Chat', 'SendMessagePage', { chatId: 'room-2' }, { chatId: 'room-2', chatType: 'Direct' }],
  ['Measurement', 'SendMessagePage', { chatId: 'room-2', chatType: 'CHATROOM' }],
  ['Your Profile', 'PROFILE_TAB_ROUTES_GENERAL'],
  ['Achievement', 'ViewAchievementPage', {}, { achievementName: 'login' }],
  ['Leaderboard', 'LeaderboardPage'],
  ['Orders', 'ViewOrdersPage'],
  ["What's New", 'WhatsNewPage'],
  ['Connections', 'ConnectionPage'],
  ['Flight', 'BmtLanding', { analytics: { fromRqdApi: false, flightName: '412' } }, { id: 3 }],
  ['Event', 'EventRatingModal', undefined, { eventId: 'events_2' }],
]

const arrive: Record<string, (phone: Phone, message: Record<string, unknown>) => Promise<void>> = {
  open: (phone, message) => phone.push(message, true),
  async 'in the background'(phone, message) {
    await phone.set({ app: 'background' })
    await phone.push(message, true)
  },
  closed: (phone, message) => phone.startByTap(message),
}

for (const [state, tap] of Object.entries(arrive)) {
  test(`a notification leads to what it is about, the app being ${state}`, async ({
    page,
    phone,
  }) => {
    test.slow()
    await phone.signIn(ACCOUNT)
    await expectScreen(page, 'homeTab')
    const list = await listOf(page)
    for (const [type, screen, params, rest] of taps) {
      const held = list.find(({ data }) => data.notificationType === type)
      await tap(phone, { title: type, data: held?.data ?? { notificationType: type, ...rest } })
      await expectScreen(page, screen, params)
    }
    const types = taps.map(([type]) => type)
    await expect
      .poll(async () =>
        (await listOf(page)).filter(
          ({ unread, data }) => unread && types.includes(data.notificationType),
        ),
      )
      .toEqual([])
  })
}

test('a flight opens above the menu once it is loaded, and one that is gone opens nothing', async ({
  page,
  phone,
}) => {
  await phone.signIn(ACCOUNT)
  await expectScreen(page, 'homeTab')
  const before = await shown(page)
  const tap = (id: string) => phone.push({ data: { notificationType: 'Flight', id } }, true)
  await tap('99')
  await expect(page.getByText('Error selecting flight')).toBeVisible()
  expect(await shown(page)).toEqual(before)

  for (const [id, flightName] of Object.entries({ 2: '405', 3: '412' })) {
    await tap(id)
    await expectScreen(page, 'BmtLanding', { analytics: { fromRqdApi: false, flightName } })
  }
  await page.getByRole('button', { name: 'Go Back' }).last().click()
  await expectScreen(page, 'MenuPage')
})

test('a tap begins a chat with whoever has none yet, and leads back to it', async ({
  page,
  phone,
}) => {
  await phone.signIn(ACCOUNT)
  await expectScreen(page, 'homeTab')
  const data = { notificationType: 'Measurement', recruitId: 'user-lena' }
  await phone.startByTap({ data })
  const chat = { chatId: expect.not.stringMatching('room-'), chatType: 'CHATROOM' }
  await expectScreen(page, 'SendMessagePage', chat)
  const begun = await shown(page)
  await page.getByRole('tab', { name: 'Home' }).click()
  await expect.poll(() => shown(page)).not.toEqual(begun)
  await phone.push({ data }, true)
  await expect.poll(() => shown(page)).toEqual(begun)
})

const expectOpened = (phone: Phone, ...opened: object[]) =>
  expect.poll(() => phone.log('open')).toMatchObject(opened)

test('nothing that was open covers what a notification opens', async ({ page, phone }) => {
  await phone.signIn(ACCOUNT)
  await expectScreen(page, 'homeTab')
  await page.getByRole('tab', { name: 'Account' }).click()
  const logOut = page.getByRole('button', { name: 'Log Out' })
  await expect(logOut).toBeVisible()
  await phone.push({ data: { notificationType: 'Your Profile' } }, true)
  await expect(logOut).toBeHidden()

  await page.getByLabel('Edit Photo').click()
  const takePhoto = page.getByRole('button', { name: 'Take Photo' })
  await expect(takePhoto).toBeVisible()
  await phone.push({ data: { notificationType: 'Leaderboard' } }, true)
  await expect(takePhoto).toBeHidden()
  await expectScreen(page, 'LeaderboardPage')
})

test('pages and alerts open once, and what makes no sense opens nothing', async ({
  page,
  phone,
  baseURL,
}) => {
  await phone.signIn(ACCOUNT)
  await expectScreen(page, 'homeTab')
  await phone.push({ data: { notificationType: 'Leaderboard' } }, true)
  await expectScreen(page, 'LeaderboardPage')
  const before = await shown(page)

  const url = `${baseURL}/site/videos/first-day`
  await phone.push({ data: { notificationType: 'weeklyVideo', url } }, true)
  await expectOpened(phone, { url, where: 'system' })
  await phone.push({ data: { notificationType: 'Bulletin', url } }, true)
  await expectOpened(phone, { where: 'system' }, { url, where: 'browser' })

  const failure = page.getByText('Error with notification navigation')
  for (const data of [
    {},
    { notificationType: 'constructor' },
    { notificationType: { odd: true }, notificationId: 7 },
    { notificationType: 'Unknown', url: 'javascript:alert(1)' },
    { notificationType: 'weeklyVideo', url: 'javascript:alert(1)' },
    { notificationType: 'Chat' },
    { notificationType: 'Connection', connectionKey: 'odd' },
    { notificationType: 'UpcomingTalluxEvent' },
    { notificationType: 'Achievement', achievementName: 'unheard-of' },
  ])
    await phone.push({ data }, true)
  await expect(failure.first()).toBeVisible()
  await expect(page.getByLabel('Navigating')).toBeHidden()
  expect(await shown(page)).toEqual(before)
  expect(await phone.log('open')).toHaveLength(2)

  const gone = { id: 'user-recruiter', sort: 'connection_gone' }
  await phone.push({ data: { notificationType: 'Connection', connectionKey: gone } }, true)
  await expect(page.getByText('Request has been canceled')).toBeVisible()
  await expectScreen(page, 'ConnectionPage')

  const news = { notificationType: 'MassAlert', title: 'Visitor center', body: 'Opens late.' }
  await phone.push({ data: news }, true)
  const alert = page.getByRole('alertdialog', { name: 'Visitor center' })
  await expect(alert.getByRole('button')).toHaveText(['Dismiss'])
  await alert.getByRole('button').click()
  await expectScreen(page, 'homeTab')
  await phone.push({ data: { ...news, link: url } }, true)
  await alert.getByRole('button', { name: 'Learn More' }).click()
  await expect.poll(() => phone.log('open')).toHaveLength(3)
})

/** Where links lead a member, a guest and somebody who has yet to sign in. */
const people: [who: string, enter: (phone: Phone) => Promise<unknown>, connect: string][] = [
  ['a member', (phone) => phone.signIn(ACCOUNT), 'EnterCodePage'],
  ['a guest', (phone) => phone.enterAsGuest(), 'LoginPage'],
]

for (const [who, enter, connect] of people) {
  test(`links lead ${who} on, and unknown ones nowhere`, async ({ page, phone, baseURL }) => {
    await enter(phone)
    await expectScreen(page, 'homeTab')
    const before = await shown(page)
    for (const link of ['elsewhere', 'connect/elsewhere?code=1', '%', '?code=1'])
      await phone.openLink(`${baseURL}/${link}`)
    await phone.openLink('no link at all')
    expect(await shown(page)).toEqual(before)

    const follow = async (code: string) => {
      await phone.openLink(`${baseURL}/connect?code=${code}`)
      await expectScreen(page, connect, { code })
    }
    await follow('1111-1111-1111')
    await phone.set({ app: 'background' })
    await follow('2222-2222-2222')
    await phone.openLink(`${baseURL}/homePage`)
    await expectScreen(page, 'homeTab')

    await page.goto('/connect?code=3333-3333-3333')
    await expectScreen(page, connect, { code: '3333-3333-3333' })
    await page.reload()
    await expect.poll(() => shown(page)).not.toEqual([])
    expect(await shown(page)).not.toContainEqual(expect.objectContaining({ name: connect }))
  })
}
