/*
 * Follows whole stories through the app, such as from a guest to an account or from a lead to a
 * member, on one phone or on two that meet through the services. The helpers at the top open tabs,
 * menus and careers; the stories chain them, so a step relies on the page that the one before has
 * left. The last tests cut the network and restart the app, then check what was kept and what
 * loads once the network is back.
 */
import type { Page } from '@playwright/test'
import { date, dayAsNumber } from '../local/seed/dates.ts'
import { fill, openEditor, save } from './core/editor.ts'
import { workout } from './core/members.ts'
import { callsOf } from './core/store.ts'
import { test as base, expect } from './fixture.ts'
import { Phone, press, pressNext } from './phone.ts'

/** Another phone, with the app started for the first time. */
const test = base.extend<{ startPhone: () => Promise<Page> }>({
  // A story may ask for as many phones as it needs. Each gets a browser context of its own, so
  // logins and storage don't mix with those of `page`. What follows `use` runs when the test has
  // ended, and closes the contexts that were opened on the way.
  startPhone: async ({ page: _, browser }, use) => {
    const pages: Page[] = []
    await use(async () => {
      const page = await (await browser.newContext()).newPage()
      pages.push(page)
      await page.goto('/')
      return page
    })
    for (const page of pages) await page.context().close()
  },
})

// The leagues' weeks follow the clock of the machine that they run on.
const { timeZone: timezoneId } = new Intl.DateTimeFormat().resolvedOptions()
// A browser set to another zone could be in a different week than the services around midnight.
test.use({ timezoneId })

/** Screens in other tabs and beneath this one may have a button of the same name. */
const tap = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click()

const openTab = (page: Page, name: string) =>
  page.getByRole('tab', { name: `Bottom Menu ${name} Option` }).click()

/**
 * Goes by way of the `More` tab, so it works from any page that shows the tab bar.
 */
async function openMenu(page: Page, row: RegExp) {
  await openTab(page, 'More')
  await tap(page, row)
}

/** Dismisses a toast, which covers the buttons at the bottom. */
async function read(page: Page, text: string) {
  // `click` waits until the toast is there, so reading it also proves that the step before has
  // succeeded. The helper returns only when the toast is gone.
  const toast = page.getByRole('status').getByText(text)
  await toast.click()
  await expect(toast).toHaveCount(0)
}

/** Opens the menu of a connection, and chooses from it. */
async function choose(page: Page, person: string, entry: string) {
  const name = page.getByText(person, { exact: true }).filter({ visible: true })
  // `../../..` climbs three elements from the name to the row around it, so that the menu button
  // found is this person's. If the nesting of the row changes, this path has to follow.
  await name.locator('../../..').getByRole('button', { name: 'View actions' }).click()
  await press(page, entry)
}

/**
 * Starts from the `Home` tab each time, so it can be called from other tabs and again after a
 * reload.
 */
async function openCareer(page: Page, category: string, career: RegExp) {
  await openTab(page, 'Home')
  await page.getByRole('tab', { name: 'Home Menu Careers Option' }).click()
  await tap(page, 'Learn More, Valdren Careers')
  await page.getByText(category, { exact: true }).click()
  await tap(page, career)
}

test('a guest looks around, makes an account and keeps what they liked and packed', async ({
  page,
  phone,
  services,
}) => {
  await services.control('DELETE', 'answers')
  await phone.enterAsGuest()
  await page.getByRole('radio', { name: 'I am just looking around' }).click()
  await press(page, 'Continue')
  await pressNext(page, 'Done')
  // Called three times: to star the career as a guest, and to look for the star after the sign-up
  // and after a reload.
  const medic = () => openCareer(page, 'Aviation and Flight', /Aeromedical Technician/)
  await openMenu(page, /^Awaiting Training/)
  await tap(page, 'Getting Started')
  await tap(page, 'Packing List')
  await press(page, 'Papers')
  // Ticked before there is an account. The PUT request awaited further down shows that the tick is
  // carried over.
  await page.getByRole('checkbox', { name: 'Your recruiter packet' }).click()
  await medic()
  // A guest is sent to the login by this press, but it must not be lost: the star has to be filled
  // after the sign-up without a second one.
  await press(page, 'Star Outline')
  await press(page, 'Log In - Sign Up')

  await press(page, 'Go to Sign Up Page')
  for (const [label, text] of [
    ['First Name', 'Nia'],
    ['Last Name', 'Okoro'],
    ['Email', 'nia@demo.test'],
    ['Password', 'Str0ng-enough'],
    ['Password Confirmation', 'Str0ng-enough'],
  ] as const)
    await page.getByLabel(label, { exact: true }).fill(text)
  // Clicks the boxes of the form, however many there are. `all` doesn't wait for them, but the
  // fields filled above show that the form is there.
  for (const box of await page.getByRole('checkbox').all()) await box.click()
  await press(page, 'Continue')
  const code = page.getByLabel('Enter Code')
  await code.waitFor()
  // The services keep their letters in an outbox, from which the test takes the code that a user
  // would read in the mail.
  const [letter] = await services.control<{ code: string }[]>('GET', 'outbox')
  await code.fill(letter?.code ?? '')
  await press(page, 'Verify')
  // Keeps the bodies of PUT requests alone: for the others the callback returns an empty list,
  // which `flatMap` drops.
  const saves = async () =>
    (await services.control<{ method: string; body: object }[]>('GET', 'requests')).flatMap(
      ({ method, body }) => (method === 'PUT' ? [body] : []),
    )
  // Polled, as the list may be sent a while after the press.
  await expect.poll(saves).toContainEqual({ packingList: ['your-recruiter-packet'] })

  await medic()
  const star = page.getByRole('button', { name: 'Star Filled' })
  await expect(star).toBeVisible()
  // After a reload the star can't come from the page's memory any more.
  await page.reload()
  await medic()
  await expect(star).toBeVisible()
})

test('an applicant finds a career, qualifies, finds a recruiter, connects and writes to them', async ({
  page,
  phone,
  startPhone,
  services,
}) => {
  await services.control('DELETE', 'answers')
  // Runs beside the applicant's first steps, which don't need the second phone. It is awaited only
  // when there is a request to accept.
  const recruiter = startPhone().then(async (dana) => {
    await new Phone(dana).signIn('recruiter')
    await press(dana, 'Close')
    return dana
  })
  await phone.signIn('grace.reyes')
  await page.getByRole('radio', { name: 'I am thinking about joining' }).click()
  await press(page, 'Continue')
  await pressNext(page, 'Continue')
  await page.getByRole('radio', { name: 'No', exact: true }).click()
  await pressNext(page, 'Continue')
  await tap(page, /^Find a recruiter/)
  await page.getByLabel('Zip Code').filter({ visible: true }).fill('43215')
  await tap(page, 'Search')
  await page
    .getByLabel('Recruiter List')
    .getByRole('button', { name: /Dana Whitlock/ })
    .click()
  await expect(page.getByText('118 Center Street')).toBeVisible()

  const medic = () => openCareer(page, 'Aviation and Flight', /Aeromedical Technician/)
  await medic()
  // With the profile still empty, the career can only refer to the recruiter. The same page must
  // answer differently once the data below are saved.
  await expect(page.getByText('Contact your recruiter about this career.')).toBeVisible()
  await openEditor(page)
  for (const [label, value] of [
    ['Date of Birth', '2005-08-19'],
    ['Height Feet', "5'"],
    ['Height Inches', '6"'],
    ['Citizenship', 'U.S. citizen by birth in the U.S., or in a U.S. territory'],
    ['General', '66'],
  ] as const)
    await fill(page, label, value)
  // The fields lie on two tabs of one editor, and a single `save` after both covers them.
  await page.getByRole('tab', { name: 'Profile Edit Education Option' }).click()
  await fill(page, 'Degree Received', 'High School Student or Graduate')
  await save(page)
  await read(page, 'Profile Updated')
  await page.getByRole('tab', { name: 'Profile Edit General Option' }).click()
  // The weight has a log of its own with its own button, so `save` doesn't cover it.
  await tap(page, /Navigate to Weight Log/)
  await fill(page, 'Weight (Lbs)', '138')
  await press(page, 'Log Weight')
  await read(page, 'Weight Log Updated')
  // Two pages have to be left: the weight log, then the editor.
  await press(page, 'BACK')
  await press(page, 'BACK')
  await medic()
  await expect(page.getByText('You are tentatively qualified for this career.')).toBeVisible()

  await openMenu(page, /^Connections/)
  await press(page, 'Add Connection')
  await press(page, 'Enter A Code')
  // The twelve digits are enough: no button follows, and the toast tells that the request was
  // sent.
  await page.getByLabel('Connection Code').fill('310044200103')
  await read(page, 'Connection is pending approval')

  // The two phones meet here: the request has to exist before the recruiter looks for it.
  const dana = await recruiter
  await openMenu(dana, /^Connections/)
  await dana.getByRole('tab', { name: /^Requests/ }).click()
  await choose(dana, 'Grace Reyes', 'Accept Connection')
  await read(dana, 'You are now connected')

  await press(page, 'BACK')
  await choose(page, 'Dana Whitlock', 'Send Direct Message')
  await press(page, 'Accept')
  await page.getByRole('textbox', { name: 'Send Message' }).fill('When can I come by?')
  await press(page, 'Send')
  await expect(page.getByTestId('message')).toContainText('When can I come by?')
  // The text is looked for on the other phone too, so it has passed through the services and not
  // just into the sender's own list.
  await openTab(dana, 'Messaging')
  await tap(dana, /Grace Reyes/)
  await expect(dana.getByTestId('message')).toContainText('When can I come by?')
})

test('a member reads the letter, packs, studies, trains and competes until the departure', async ({
  page,
  phone,
}) => {
  await phone.signIn('dep')
  // The letter comes first and the countdown after it, so they are closed in this order.
  await page.getByTestId('DepLetter').waitFor()
  await page.getByTestId('ModalClose').click()
  const countdown = page.getByRole('dialog', { name: 'Days until BMT' })
  await countdown.getByRole('button', { name: 'Dismiss' }).click()
  // Comes as soon as last week's league was counted.
  const results = page.getByRole('dialog', { name: "Last week's results" })
  // A handler and not a step, because the moment is open: Playwright runs it when the dialog is
  // visible before an action.
  await page.addLocatorHandler(results, () =>
    results.getByRole('button', { name: 'Dismiss' }).click(),
  )

  await openMenu(page, /^Awaiting Training/)
  // Starts at 3 of 17. The box ticked below is the one step that must lift it to 4.
  await tap(page, /^3\/17/)
  await press(page, 'Papers')
  await page.getByRole('checkbox', { name: 'Your recruiter packet' }).click()
  await press(page, 'BACK')
  await expect(page.getByRole('button', { name: /^4\/17/ })).toBeVisible()

  await tap(page, 'Memory Work')
  await tap(page, 'Flash Cards')
  await tap(page, /^Core Values/)
  await press(page, 'Learned Button')
  await press(page, 'BACK')
  // One card of five is learned now, and the page beneath has to show it without a reload.
  await expect(page.getByRole('button', { name: /^Core Values/ }).last()).toContainText('1/5')
  await press(page, 'BACK')
  await press(page, 'BACK')

  await tap(page, /workout weeks completed/)
  await press(page, '14-Week Training Schedule')
  await press(page, 'Training Schedule Button')
  await press(page, 'Continue Workout')
  await workout(page)
  await expect(page.getByRole('dialog', { name: "you've earned points!" })).toBeVisible()
  await press(page, 'Dismiss Button')
  await expect(page.getByText('3/3')).toBeVisible()
  await openTab(page, 'More')
  await openMenu(page, /^Leaderboard/)
  // Nothing is done on the leaderboard itself: what the member did above must have completed its
  // tasks.
  await expect(page.getByText('All Tasks Complete')).toBeVisible()

  const call = await callsOf(page, 'dep@demo.test')
  // Changes the date past the app, straight at the services, so the page is reloaded to learn of
  // it. May be called again with another number of days.
  const departIn = async (days: number) => {
    const data = { trainingStartDate: dayAsNumber(days) }
    await call('/user/users/user-dep/info/training', 'PUT', data)
    await page.reload()
  }
  // With 2 days to go, the dialog counts 1.
  await departIn(2)
  await expect(countdown.getByText('1', { exact: true })).toBeVisible()
  await countdown.getByRole('button', { name: 'Dismiss' }).click()
  // On the day itself no countdown is left to dismiss, but the tasks stay, with their count of 4.
  await departIn(0)
  await openMenu(page, /^Awaiting Training/)
  await expect(page.getByRole('button', { name: /^4\/17/ })).toBeVisible()
  await expect(page.getByText(/DAYS UNTIL BMT/)).toHaveCount(0)
})

test('a family follows a flight to graduation, and its graduate gets the orders', async ({
  page,
  phone,
  startPhone,
  services,
}) => {
  await services.control('DELETE', 'answers')
  await phone.signIn('grace.reyes')
  await page.getByRole('radio', { name: 'Somebody I know is in training' }).click()
  await press(page, 'Continue')
  await page.getByRole('radio', { name: 'Yes', exact: true }).click()
  await pressNext(page, 'Continue')
  await page.getByLabel('Flight number').fill('412')
  await pressNext(page, 'Continue')
  await tap(page, /^Follow the BMT Experience/)
  await tap(page, /^Flight 412/)
  await press(page, 'FOLLOW FLIGHT 412')
  await expect(page.getByRole('button', { name: 'FOLLOWING FLIGHT 412' })).toBeVisible()
  await press(page, 'Graduation')
  await press(page, 'Photo 1.')
  await press(page, 'Close Photo')
  // The photo is closed already, so these two lead out of the pages of the flight, to where it is
  // now listed as followed.
  await press(page, 'BACK')
  await press(page, 'BACK')
  await expect(page.getByRole('heading', { name: 'Following' })).toBeVisible()

  const maya = await startPhone()
  // Has to come before the sign-in: with an empty list of questions, no questionnaire stands
  // between this phone and the menu.
  await services.answer({ method: 'GET', path: '/content/api/app-questions', body: { data: [] } })
  await new Phone(maya).signIn('general')
  await openMenu(maya, /^Settings/)
  await tap(maya, /^Get Orders/)
  await maya.getByTestId('qr-code-scanner').waitFor()
  // Comes after the wait for the scanner, which has to be open to take the code.
  await new Phone(maya).scan('week-group-3-16')
  await maya.getByLabel('Enter Social Security Number').fill('900-11-2233')
  await press(maya, 'Connect Orders Button')
  await read(maya, 'Orders Successfully Linked')
  await expect(maya.getByText('Squadron 321 | Flight 412')).toBeVisible()
  // Leaves the page that linked the orders and opens them from the menu, to show that they are
  // kept and not just displayed once.
  await press(maya, 'BACK')
  await openMenu(maya, /^View Orders/)
  await expect(maya.getByText('Squadron 321 | Flight 412')).toBeVisible()
})

test("a recruiter's day leads from a lead to a member, who finds the letter", async ({
  page: dana,
  phone,
  startPhone,
}) => {
  await phone.signIn('recruiter')
  await press(dana, 'Fill & Submit Form')
  for (const [label, value] of [
    ['Event Type', 'Career Fair'],
    ['First Name', 'Maya'],
    ['Last Name', 'Ellison'],
    ['Phone Number', '6145550101'],
    ['Email', 'general@demo.test'],
    ['Zip Code', '43215'],
  ] as const)
    await fill(dana, `${label} Field`, value)
  await press(dana, 'Send Button')
  await read(dana, 'Lead Created')
  await tap(dana, /^My Leads/)
  await tap(dana, /^Maya Ellison/)
  await expect(dana.getByText('general@demo.test')).toBeVisible()
  await press(dana, 'BACK')
  await press(dana, 'BACK')

  await tap(dana, /^My DEP Members/)
  await tap(dana, /Maya Ellison/)
  // The switch and a start 30 days ahead turn the person into one who awaits training. That is
  // what the letter and the countdown on the other phone rest on.
  await dana.getByRole('switch', { name: 'Add to Awaiting Training?' }).click()
  await fill(dana, 'EAD Start Date', date(30))
  await press(dana, 'Save Changes Button')
  await press(dana, 'Yes')
  await press(dana, 'BACK')
  await press(dana, 'BACK')
  await tap(dana, /^DEP Member Chat/)
  await expect(dana.getByText('4 Members')).toBeVisible()

  // Started only now, after the change was saved, so the letter must come with the first sign-in.
  const maya = await startPhone()
  await new Phone(maya).signIn('general')
  await maya.getByTestId('DepLetter').waitFor()
  await maya.getByTestId('ModalClose').click()
  await press(maya, 'Dismiss')
  await openMenu(maya, /^Awaiting Training/)
  await expect(maya.getByText(/DAYS UNTIL BMT/)).toBeVisible()
})

async function restartOffline(page: Page, phone: Phone) {
  // There are two cuts: `phone.set` takes the network from the phone, and the route makes requests
  // fail that are sent all the same. Both precede the reload, so that the start itself is offline.
  // Only the paths of the services are aborted, so the page can still load.
  await page.route(/\/(backend|content|search)\//, (route) => route.abort())
  await phone.set({ network: 'none' })
  await page.reload()
}

async function reconnect(page: Page, phone: Phone) {
  // First the routes, then the network: the app may load as soon as it hears of the return, and
  // requests sent before `unrouteAll` would still be aborted.
  await page.unrouteAll()
  await phone.set({ network: 'wifi' })
}

const openPapers = async (page: Page) => {
  await openMenu(page, /^Awaiting Training/)
  await tap(page, 'Getting Started')
  await tap(page, /^Packing List/)
  await tap(page, 'Papers')
}
const openLeads = (page: Page) => tap(page, /^My Leads/)

// Each row makes a test of its own: a name for the title, the account or none for a guest, the way
// to the content, and a text that must show there.
for (const [who, account, open, kept] of [
  ['a guest', undefined, openPapers, 'Your recruiter packet'],
  ['a member', 'dep', openPapers, 'Your recruiter packet'],
  ['a recruiter', 'recruiter', openLeads, 'Hector Salas'],
] as const)
  test(`without a network ${who} has what was loaded, also after a restart, and then the rest`, async ({
    page,
    phone,
  }) => {
    const enter = async () => {
      // A guest has to go in again after each start, whereas an account stays signed in over the
      // reload.
      if (!account) await phone.enterAsGuest()
      await openTab(page, 'Home')
    }
    // Cover the home page of members, each in its own time.
    for (const name of ['DEP Letter', 'Days until BMT', "Last week's results"]) {
      const dialog = page.getByRole('dialog', { name })
      // The handlers outlast the reload, so the dialogs may also come after the restart.
      await page.addLocatorHandler(dialog, () =>
        dialog.getByRole('button', { name: /^(Close|Dismiss)$/ }).click(),
      )
    }
    if (account) await phone.signIn(account)
    await enter()
    const shown = page.getByText(kept, { exact: true }).filter({ visible: true })
    // This visit with a network loads what the same visit after the restart has to show without
    // one.
    await open(page)
    await expect(shown).toBeVisible()

    await restartOffline(page, phone)
    await enter()
    await open(page)
    await expect(shown).toBeVisible()
    // Nobody has started what fails here by hand. `toHaveCount` would wait until the toasts are gone.
    expect(await page.getByText(/^(Network )?Error/).count()).toBe(0)

    // The FAQ tab wasn't opened while there was a network, so it has only the failure to show.
    await openTab(page, 'Home')
    await page.getByRole('tab', { name: 'Home Menu FAQ Option' }).click()
    await expect(page.getByText('The FAQs could not be loaded')).toBeVisible()
    // No press follows: the tab has to load on its own.
    await reconnect(page, phone)
    await expect(page.getByText('The FAQs could not be loaded')).toBeHidden()
    await expect(page.getByText('Joining Up')).toBeVisible()
  })

test('pages that failed to load without a network load by themselves when it is back', async ({
  page,
  phone,
}) => {
  await phone.signIn('instructor')
  // The ways to the pages are functions, because each has to run after the restart of its own
  // round.
  for (const [open, failure, content] of [
    [
      () => openMenu(page, /^Connections/),
      'The connections could not be loaded',
      /^Ruth Calloway$/,
    ],
    [
      () => openTab(page, 'Notifications'),
      'The notifications could not be loaded',
      'You Have No Notifications',
    ],
    [
      () => openMenu(page, /^Officer Training School/),
      'The modules could not be loaded',
      'In-Processing',
    ],
  ] as const) {
    // Each round goes offline anew, so its page is opened for the first time while nothing can be
    // loaded. The round before has brought the network back.
    await restartOffline(page, phone)
    await open()
    await expect(page.getByText(failure)).toBeVisible()
    await reconnect(page, phone)
    await expect(page.getByText(content)).toBeVisible()
  }
})
