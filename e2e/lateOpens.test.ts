/*
 * Checks that something which finishes loading late does not move a user who has gone elsewhere in
 * the meantime. The tests hold back a request, change the page, note the place with where(), let
 * the request go and compare the place again. One table drives screens by hand and also expects
 * the next page once the user is back; another sends store actions and expects nothing to move.
 * The last tests cover an action sheet whose code loads on first use, and workouts whose time runs
 * out in another tab or behind the question about quitting.
 */
import type { Page } from '@playwright/test'
import { holdRequests } from './core/badNetwork.ts'
import { navigate, where } from './core/places.ts'
import { dispatch, enter, WITH_STORE } from './core/store.ts'
import { expect, test } from './fixture.ts'
import { type Account, type Phone, press } from './phone.ts'

test.use({ alone: WITH_STORE })

const tab = (page: Page, title: string) =>
  page.getByRole('tab', { name: `Bottom Menu ${title} Option` })
/**
 * Labels are matched exactly, because getByLabel otherwise accepts any label that contains the
 * text and fill() fails when two fields match.
 */
async function fill(page: Page, fields: Record<string, string>) {
  for (const [label, text] of Object.entries(fields))
    await page.getByLabel(label, { exact: true }).fill(text)
}
/**
 * Takes the text first and the page later, so that a table row can hold scan('qr_vna_2') as its
 * send step. The scanner has to be on the page before the phone reports a code.
 */
const scan = (text: string) => async (page: Page, phone: Phone) => {
  await page.getByTestId('qr-code-scanner').waitFor()
  await phone.scan(text)
}
const pressIt = (name: string) => (page: Page) => press(page, name)

const code = { sort: 'qr_vna_2', qrType: 'vna', name: 'Fitness morning', secondarySource: 'FAIR' }
const unit = { sort: 'qr_unit_1', name: 'Harbor Band', component: 'HV', description: 'Musicians' }

async function addLocation(page: Page) {
  await fill(page, { 'New Location Name': 'Bakery', 'New Location Description': 'Corner' })
  await press(page, 'Save Location Details')
}
async function linkOrders(page: Page) {
  await fill(page, { 'Enter Social Security Number': '900-11-2233' })
  await press(page, 'Connect Orders Button')
}
async function sendLead(page: Page) {
  const names = { 'First Name Field': 'Nia', 'Last Name Field': 'Ray', 'Zip Code Field': '43215' }
  await fill(page, { ...names, 'Email Field': 'nia@demo.test', 'Phone Number Field': '2105550134' })
  await press(page, 'Send Button')
}

/**
 * The request is the end of a URL glob, and next is matched as part of a regular expression
 * against the place. The send step must be what triggers the request, since the hold is set up
 * just before it.
 */
type Row = [
  screen: string,
  account: Account,
  params: object | undefined,
  send: (page: Page, phone: Phone) => Promise<void>,
  request: string,
  next: string,
]

const rows: Row[] = [
  [
    'QrDropOffScanPage',
    'recruiter',
    undefined,
    scan('qr_vna_2'),
    'qrs/verify/*',
    'RecruitingQrCodeDetailPage',
  ],
  [
    'RecruitingQrCodeDetailPage',
    'recruiter',
    { data: code },
    pressIt('ADD NEW QR CODE DROP OFF'),
    'qrs/verify/*',
    'QrDropOffFormPage',
  ],
  [
    'EditRecruiterQrCodePage',
    'recruiter',
    { data: code },
    pressIt('SAVE'),
    'qrs/recruiter/*',
    'RecruitingQrCodeDetailPage',
  ],
  [
    'EditUnitQrCodePage',
    'unit',
    { data: unit },
    pressIt('SAVE'),
    'qrs/unit/*',
    'UnitQrCodeDetailPage',
  ],
  [
    'QrDropOffLocationFormPage',
    'recruiter',
    { data: { qrCode: code } },
    addLocation,
    'qrs/locations',
    'QrDropOffFormPage',
  ],
  ['LeadFormPage', 'recruiter', undefined, sendLead, 'lead/leads', 'HomePage'],
  [
    'ScanWeekGroupPage',
    'general',
    undefined,
    scan('week-group-1-12'),
    'validateWeekGroup',
    'LinkOrdersPage',
  ],
  [
    'LinkOrdersPage',
    'general',
    { scannedWeekGroupId: 'week-group-3-16' },
    linkOrders,
    'linkAccount',
    'ViewOrdersPage',
  ],
]

for (const [screen, account, params, send, request, next] of rows)
  test(`${screen} opens ${next} once the user is back from where they went while it loaded`, async ({
    page,
    phone,
  }) => {
    await phone.set({ location: { lat: 39.96, lng: -83 } })
    await enter(page, account)
    await navigate(page, screen, params)
    // The hold and the wait for the response both have to exist before send() runs, as the request
    // leaves during that step. The wait is not awaited here, because the response can't arrive
    // before release().
    const release = await holdRequests(page, `**/${request}`)
    const response = page.waitForResponse(`**/${request}`)
    await send(page, phone)
    // A place starts with its tab and a colon, so the part before the first colon is the tab that
    // the request was sent from. It is read before the user leaves and is needed again for the way
    // back.
    const [home = ''] = (await where(page)).split(':')
    // The side menu covers the page as another tab does.
    const goes = screen === 'ScanWeekGroupPage' ? 'Account' : 'Notifications'
    await tab(page, goes).click()
    const there = await where(page)
    release()
    await response
    // The response has arrived, but the app may not have acted on it yet. A wrong page needs time
    // to appear, otherwise the check below would pass too early.
    await page.waitForTimeout(500)
    expect(await where(page)).toBe(there)
    // The way back has to match the way out: the drawer is closed, while another tab is left by
    // going to the first one. Only then may the next page open, and it has to do so in the
    // original tab.
    if (goes === 'Account') await press(page, 'Close Drawer')
    else await navigate(page, home)
    await expect.poll(() => where(page)).toMatch(new RegExp(`^${home}: .*${next}`))
  })

const meta = { globalLoad: false }
const rating = { event: { eventId: 'unknown' }, rating: 3, attended: true }
const message = { userIds: ['user-dep', 'user-manager'], groupName: 'Drivers', message: 'Hello' }

/**
 * Serves as both the start and the destination of the profile row. Both places are then a
 * ProfilePage and differ only in their profile, user-lena or user-dep.
 */
const profileOf = (id: string) => ({
  route: 'ProfilePage',
  params: { profile: { id, firstName: 'Ann' } },
})

// A row may leave out its last entry, in which case the user goes to SettingsPage. The row without
// an account runs logged out, so it names LoginPage instead.
for (const [what, screen, account, type, params, request, next] of [
  [
    'a refused rating',
    { route: 'EventRatingModal' },
    'general',
    'RATE_EVENT',
    rating,
    'events/unknown',
  ],
  [
    'a first message',
    { route: 'MessagesPage' },
    'recruiter',
    'CREATE_NEW_MESSAGE',
    { params: message },
    'chatrooms',
  ],
  [
    'a new chat from a profile',
    profileOf('user-lena'),
    'recruiter',
    'NAVIGATE_TO_CHAT',
    { userId: 'user-lena' },
    'chatrooms',
    profileOf('user-dep'),
  ],
  [
    'a tapped notification of a chat',
    { route: 'WhatsNewPage' },
    'recruiter',
    'HANDLE_NOTIFICATION_NAVIGATION',
    { notification: { data: { notificationType: 'Chat', chatId: 'room-1' } } },
    'chatrooms/users',
  ],
  [
    'a tapped notification of a flight',
    { route: 'WhatsNewPage' },
    'general',
    'SELECT_FLIGHT',
    { flight: { id: 3 } },
    'flights-v2/3*',
  ],
  [
    'a recovery mail',
    { route: 'passwordRecoveryPage' },
    undefined,
    'RESET_PASSWORD',
    { email: 'dep@demo.test' },
    'passwordResetRequest',
    { route: 'LoginPage' },
  ],
] as const)
  test(`the late response to ${what} leaves the user where they have gone`, async ({ page }) => {
    if (account) await enter(page, account)
    else await page.getByRole('button', { name: 'Go to Log In Page' }).waitFor()
    await dispatch(page, { type: 'PUSH', params: screen, meta })
    const release = await holdRequests(page, `**/${request}`)
    // The user may only move on once the request is really under way. Without this wait the push
    // could come first, and the response would no longer be late.
    const sent = page.waitForRequest(`**/${request}`)
    await dispatch(page, { type, params, meta })
    await sent
    await dispatch(page, { type: 'PUSH', params: next ?? { route: 'SettingsPage' }, meta })
    const there = await where(page)
    release()
    // The action's type, such as RATE_EVENT, is also its id in the store's loads, and the id is
    // gone once the load is over. It is passed as an argument because the function runs in the
    // browser and can't see the test's variables.
    await page.waitForFunction((id) => {
      const { store } = globalThis as unknown as {
        store: { getState(): { common: { loads: { has(id: string): boolean } } } }
      }
      return !store.getState().common.loads.has(id)
    }, type)
    await page.waitForTimeout(300)
    expect(await where(page)).toBe(there)
  })

test('the first action sheet does not open over the page that was opened while its code loaded', async ({
  page,
}) => {
  await enter(page, 'general')
  await navigate(page, 'ConnectionPage')
  // Has to come before the first press, since the code is requested only when a sheet is first
  // needed.
  const release = await holdRequests(page, '**/ActionSheetHost*')
  const response = page.waitForResponse('**/ActionSheetHost*')
  await press(page, 'Add Connection')
  await tab(page, 'Notifications').click()
  release()
  await response
  await page.waitForTimeout(500)
  const sheet = page.getByText('Enter A Code')
  await expect(sheet).toHaveCount(0)

  // Shows that the sheet still opens when the user asks for it again, so its absence above is not
  // due to code that failed to load.
  await navigate(page, 'ConnectionPage')
  await press(page, 'Add Connection')
  await expect(sheet).toBeVisible()
})

const exercise = { id: 1, title: 'Plank', timerType: 'countDown', durationInSeconds: 30 }
const step = { order: 1, title: 'Plank', type: 'SIT_UPS', durationInSeconds: 30 }
const countdowns = [
  [
    'FitnessExercisePage',
    {
      type: 'GET_FITNESS_ROUTINE_SUCCESS',
      payload: { id: 1, title: 'Core', exercises: [exercise] },
    },
    'Quit Workout',
    'FitnessRoutineCompletePage',
  ],
  [
    'IftExercisePage',
    { type: '@iftExercise/START_WORKOUT', payload: { requirements: [step] } },
    'Yes',
    'IftResultsPage',
  ],
] as const

/** The lead-in, the countdown and its end each need to be drawn. */
async function runOut(page: Page) {
  // Four rounds pass 120 seconds of the page's time, well over the 5 of the lead-in and the 30 of
  // the exercise. The short real pause lets the page draw and start its next timer, which the
  // following round can then run.
  for (let phase = 0; phase < 4; phase++) {
    await page.clock.runFor(30_000)
    await page.waitForTimeout(150)
  }
}

for (const [screen, start, quit, next] of countdowns) {
  const begin = async (page: Page) => {
    await enter(page, 'general')
    // Installed after the login, which runs on real time, and before the workout opens, so that
    // its timers obey runFor().
    await page.clock.install({ time: Date.now() })
    await dispatch(page, start)
    await navigate(page, screen, { program: { id: 1, title: 'Fit' }, exerciseCompleted: 0 })
    await expect(page.getByText('5 SEC')).toBeVisible()
  }

  test(`${screen} ends when the user returns to it`, async ({ page }) => {
    await begin(page)
    await tab(page, 'Notifications').click()
    await runOut(page)
    // The time has run out by now, yet the user must still be in the tab they chose. The closing
    // page may open only on the return below.
    expect(await where(page)).toMatch(/^notificationsTab/)
    await tab(page, 'More').click()
    await expect.poll(() => where(page)).toMatch(new RegExp(`${next}$`))
  })

  test(`${screen} can't be quit any more once its time has run out`, async ({ page }) => {
    await begin(page)
    await press(page, 'BACK')
    await runOut(page)
    const isOver = () => expect.poll(() => where(page)).toMatch(new RegExp(`${next}$`))
    await isOver()
    // The button of the question opened by BACK is pressed after the workout has ended. The pause
    // gives a wrong move time to show, because isOver() passes as soon as the place matches once.
    await press(page, quit)
    await page.waitForTimeout(300)
    await isOver()
  })
}
