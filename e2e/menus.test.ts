/*
 * Checks, for one account per set of roles, which rows the bottom tabs, the side menu, the menu
 * screen and the settings show, and where those rows lead. The expected rows are text tables,
 * parsed as the module loads and filtered by the groups of the account. The page is reduced to the
 * same pairs of text and icon, so that one equality covers wording, icons, order and surplus rows.
 * Rows with a target are then pressed by their index, and the back key has to lead to the place
 * below. The remaining tests cover feature toggles, side menu choices made from an altered screen,
 * and the settings without a network.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { join, parse } from 'node:path'
import type { Page } from '@playwright/test'
import { ROOT } from '../tools/processes.ts'
import { navigate, where } from './core/places.ts'
import { dispatch, enter, WITH_STORE } from './core/store.ts'
import { expect, test } from './fixture.ts'
import { type Account, press } from './phone.ts'
import { seriousFaults } from './seriousFaults.ts'

test.use({ alone: WITH_STORE })

/** One account for each set of roles that has menus of its own; the tables below name its groups. */
const people: [account: Account | undefined, name: string, groups: string][] = [
  ['recruiter', 'Dana Whitlock', 'user member recruiter'],
  ['dep', 'Jonah Reyes', 'user member dep'],
  ['general', 'Maya Ellison', 'user visitor general'],
  [undefined, 'a guest', 'guest'],
  ['instructor', 'Marcus Hale', 'user visitor instructor'],
  ['unit', 'Priya Nair', 'user visitor unit'],
]

/*
 * What is there from left to right or from top to bottom: its text, its icon, who has it, and the tab
 * that it opens with the screens on top.
 */
const tabs = table(`
  Account        | NoPhotoProfile | all
  Home           | Home           | all
  Find Recruiter | FindRecruiter  | guest visitor
  Messaging      | Messages       | member
  Notifications  | Notifications  | user
  More           | Menu           | all
`)
/**
 * The blank first row is an expectation too: a button with neither text nor icon still takes a
 * position, and without its row each later index would press the wrong button.
 */
const drawer = table(`
                         |                 | all
                         | MenuClose       | all
  Profile                | User            | user        | profile
  BMT                    | MenuPhoto       | visitor     | menu > BmtSearch
  Events                 | FitnessCalendar | visitor dep | home
  My Leads               | LeadsList       | recruiter   | home > ReferralLogPage
  My Connections         | MenuGroup       | recruiter   | menu > ConnectionPage
  My Events              | LocalCalendar   | recruiter   | home > RecruitingQrCodesPage
  Career Guide           | MenuGroup       | dep         | home > Career Guide
  Fitness                | MenuFitness     | dep         | menu > FitnessPlanSelectionPage
  DEP                    | MenuProgram     | dep         | menu > DepMenuPage
  Leaderboard            | MenuTrophy      | member      | home > LeaderboardPage
  Share Orders           | News            | instructor  | menu > ShareOrdersPage
  Settings               | Settings        | user        | menu > SettingsPage
  Connect To Learn More  |                 | general
  Refer A Friend [TOVAR] |                 | visitor dep | home > ReferAFriendPage
  Log Out                | MenuLogout      | user
  Log In                 |                 | guest       | auth > LoginPage
  Create An Account      |                 | guest       | auth > CreateAccountPage
`)
/**
 * A comma joins the separate texts of one button, and NAME stands for the name of the account.
 * Messages and Find A Recruiter are listed twice because their target depends on the group; no
 * account is both member and visitor, so each of them sees one of the two.
 */
const menu = table(`
  NAME, Manage your profile                                  | Avatar            | user          | profile
  Profile, Log in or create an account                       | MenuProfile       | guest         | auth > ConfirmNoAuthPage
  Share Orders, Share orders QR with BMT graduates           | News              | instructor    | menu > ShareOrdersPage
  Messages, Direct and Group Messaging                       | MenuMessages      | member        | messages
  Messages, Direct and Group Messaging                       | MenuMessages      | visitor       | menu > MessagesPage
  Connections, View and add new connections                  | MenuConnections   | user          | menu > ConnectionPage
  Find A Recruiter, Locate a recruiter near you              | MenuFindRecruiter | member        | menu > FindRecruiterPage
  Find A Recruiter, Locate a recruiter near you              | MenuFindRecruiter | guest visitor | findRecruiter
  Leaderboard, Compete with others                           | MenuLeaderboard   | member        | home > LeaderboardPage
  Awaiting Training, Prepare for your journey to begin       | MenuDep           | all           | menu > DepMenuPage
  Basic Military Training, Follow/explore the BMT experience | MenuBmt           | all           | menu > BmtSearch
  Officer Training School, Prepare for your officer training | SecurityOfficer   | all           | menu > OfficerTrainingSchoolPage
  Unit Qr Code, View list of Unit QR Codes                   | UnitQrCodes       | unit          | home > UnitQrCodesPage
  Settings, App details and configuration                    | MenuSettings      | all           | menu > SettingsPage
  Connect To Learn More                                      |                   | guest general
  Refer A Friend [TOVAR]                                     |                   | guest visitor dep | home > ReferAFriendPage
  Share this App                                             |                   | all
`)
/**
 * Rows that end after the groups are checked for their looks but never pressed by the role tests.
 * The last test of the file presses Clear Cache, Purge App State and the privacy row.
 */
const settings = table(`
                                        | Back                | all
  Notification Settings                 | MenuSettings        | user | home > NotificationsSettingsPage
  Update Password                       | Padlock             | user | home > ChangePasswordPage
  Role Request                          | MenuRecruiterAccess | user | home > RoleRequestPage
  Get Orders                            | WenloGetOrdersIcon  | user | menu > SettingsPage > ScanWeekGroupPage
  Delete Account                        | DeleteAccount       | user | menu > SettingsPage > ProfileDeletePage
  Send Feedback                         | Feedback            | all  | home > SubmitFeedbackPage
  Clear Cache                           | Alert               | all
  Purge App State                       | Alert               | all
  Component Library                     | DesignSystem        | all  | home > ComponentLibraryPage
  What's New                            | WhatsNew            | all  | home > WhatsNewPage
  Privacy Policy / Terms and Conditions | Research            | all
  Log Out                               |                     | user
`)

interface Row {
  text: string
  icon: string
  /**
   * One matching group is enough for the row to be expected.
   */
  who: string[]
  /**
   * Empty if pressing the row is not part of the role tests.
   */
  place: string
}

/**
 * Has to be a function declaration: the tables above call it while the module loads, when a const
 * defined here would not be initialised yet. Blank lines are dropped and cells trimmed, so the
 * alignment is free, but groups need exactly one space between them. A row with three cells, such
 * as Log Out, gets '' as its place.
 */
function table(lines: string): Row[] {
  const rows = lines.split('\n').filter((line) => line.trim())
  return rows.map((line) => {
    const [text = '', icon = '', who = '', place = ''] = line.split('|').map((it) => it.trim())
    return { text, icon, who: who.split(' '), place }
  })
}

/** The names of the icons, by the path that each drawing begins with. */
const icons = Object.fromEntries(
  ['icons', 'drawings'].flatMap((folder) =>
    readdirSync(join(ROOT, 'src/design', folder)).map((file) => {
      const source = readFileSync(join(ROOT, 'src/design', folder, file), 'utf8')
      // Long paths are split over several literals, so the joints (quote, plus, quote) are removed
      // first. The match then runs to the closing quote, since `looks` compares it with the whole
      // `d` attribute. If two files share their first path, the later one gives the name.
      return [/'(M[\d.-][^']+)'/i.exec(source.replace(/'\s*\+\s*'/g, ''))?.[1], parse(file).name]
    }),
  ),
)

/** The texts and the icon of everything that can be pressed, or of the bottom tabs. */
const looks = (page: Page, role: 'button' | 'tab' = 'button') =>
  page.getByRole(role, role === 'tab' ? { name: /^Bottom Menu/ } : {}).evaluateAll(
    (elements, names) =>
      elements.map((element) => {
        // This callback runs in the browser, where nothing of this module is in scope; that is why
        // the icons are handed over as the argument `names`. Initials inside an avatar are left
        // out of the texts, because the tables expect the word Avatar in the icon column instead.
        const avatar = element.querySelector('[data-testid$=Background], [data-testid=imageAvatar]')
        const texts = [...element.querySelectorAll('[dir]')].filter((it) => !avatar?.contains(it))
        // The drawing may be inside the button or in the element just before it; the button's own
        // one wins.
        const path = [element, element.previousElementSibling].map((it) =>
          it?.querySelector('path'),
        )
        // No drawing and a drawing without a known name both give '', which is what an empty icon
        // cell expects.
        return [
          texts.map(({ textContent }) => textContent).join(', '),
          avatar ? 'Avatar' : (names[path.find(Boolean)?.getAttribute('d') ?? ''] ?? ''),
        ]
      }),
    icons,
  )

/**
 * Keeps the order of the table. For 'user member dep', a row for 'visitor dep' stays because of
 * dep, while one for 'visitor' goes.
 */
const of = (groups: string, rows: Row[]) =>
  rows.filter(({ who }) => who.some((group) => ['all', ...groups.split(' ')].includes(group)))

const looksOf = (rows: Row[], name = '') =>
  rows.map(({ text, icon }) => [text.replace('NAME', name), icon])

/**
 * Shortens the path to the notation of the tables: 'menuTab: MenuPage > SettingsPage' becomes
 * 'menu > SettingsPage', and everything up to the first screen of an AuthStack becomes 'auth'.
 */
const place = async (page: Page) =>
  (await where(page)).replace(/^(\w+)Tab: \w+/, '$1').replace(/^.*AuthStack: \w+/, 'auth')

/**
 * Polls every 20 ms, as navigation takes a moment; `message` names the pressed row in a failure.
 */
const expectPlace = (page: Page, there: string, message?: string) =>
  expect.poll(() => place(page), { message, intervals: [20] }).toBe(there)

/**
 * Cuts off the topmost screen only: 'menu > SettingsPage > ScanWeekGroupPage' gives 'menu >
 * SettingsPage'. A tab with nothing on top, such as 'profile', has no separator and gives 'home'.
 */
const placeBefore = (there: string) => /^(.*) > /.exec(there)?.[1] ?? 'home'

/** The back key does nothing while a loading view covers the screen, so that it is pressed again. */
async function goBack(page: Page, from: string, name: string) {
  // Runs once per poll, but presses the key only while the page is still at `from`. Without that
  // condition, a repeated poll could go back a second time and overshoot the expected place.
  const press = async () => {
    if ((await place(page)) === from) await page.keyboard.press('Escape')
    return place(page)
  }
  const message = `back from ${name}`
  await expect.poll(press, { message, intervals: [300, 1000] }).toBe(placeBefore(from))
}

const openMenu = (page: Page) => navigate(page, 'MenuPage')
const openSettings = (page: Page) => navigate(page, 'SettingsPage')
/**
 * Starts from the home screen, so that the place below the side menu is the same for each row.
 */
async function openDrawer(page: Page) {
  await navigate(page, 'HomePage')
  await page.getByRole('tab', { name: 'Bottom Menu Account Option' }).click()
}

for (const [index, [account, name, groups]] of people.entries()) {
  /** Rows of an earlier account lead to the same place for this one. */
  const earlier = people.slice(0, index)
  // The Settings row of the side menu, for example, is pressed for the recruiter and skipped for
  // the later users, while Log In is first pressed for the guest. Skipped rows still have their
  // looks checked.
  const isNew = (row: Row) => !earlier.some(([, , others]) => of(others, [row]).length)

  test(`the menus of ${account ?? name} have the rows of the role, which open their screens`, async ({
    page,
    services,
  }) => {
    test.slow()
    // No unread dots, and no event to rate.
    for (const list of ['user/users/*/events', 'user/users/*/connections', 'chatrooms/chatrooms'])
      await services.answer({ method: 'GET', path: `/backend/${list}`, body: { data: [] } })
    // Entering comes after the answers above, so that the first requests of the session already
    // meet them.
    await enter(page, account)
    await expect.poll(() => looks(page, 'tab')).toEqual(looksOf(of(groups, tabs)))

    for (const [open, all] of [
      [openDrawer, drawer],
      [openMenu, menu],
      [openSettings, settings],
    ] as const) {
      const rows = of(groups, all)
      await open(page)
      await expect.poll(() => looks(page)).toEqual(looksOf(rows, name))
      // Users have their initials on a colour of their own, which may be a light one.
      if (!account) expect(await seriousFaults(page)).toEqual([])
      // The equality above has proved that the buttons stand in the order of `rows`, so the index
      // finds the right one even for rows without a text. Skipped rows must stay in the list, as
      // they count as well.
      for (const [at, row] of rows.entries()) {
        const { text, place: target } = row
        if (!target || !isNew(row)) continue
        // Going back leads to the place below the target, which need not be the menu that was
        // pressed: My Leads ends on home, with the side menu closed.
        await open(page)
        await page.getByRole('button').nth(at).click()
        await expectPlace(page, target, text)
        await goBack(page, target, text)
      }
    }
  })
}

test('feature toggles show and hide rows', async ({ page, services }) => {
  // With an order connected to the account, the menu gains a row that the tables above do not
  // have.
  const path = '/backend/wenlo/checkAccountOrders'
  const data = { weekGroupId: 'week-group-1', orderId: 'order-1' }
  await services.answer({ method: 'GET', path, body: { data } })
  await enter(page, 'recruiter')
  const texts = async () => (await looks(page)).map(([text]) => text)
  const orders = 'View Orders, View connected orders'
  await openMenu(page)
  await expect.poll(texts).toContain(orders)

  // Replaces the whole list and has the app fetch it again without a reload. Toggles of an earlier
  // call that are not named again are gone, so a call without names sends an empty list.
  const switchOn = async (...names: string[]) => {
    const body = names.map((name) => ({ name, value: true }))
    await services.answer({ method: 'GET', path: '/content/api/feature-toggles', body })
    await dispatch(page, { type: 'GET_FEATURE_TOGGLES', meta: { globalLoad: false } })
  }
  await switchOn()
  // Waiting for this row to go also shows that the new toggles have arrived before anything else
  // is pressed.
  await expect.poll(texts).not.toContain(orders)
  await page.getByRole('button', { name: 'Halvane Careers' }).click()
  await expectPlace(page, 'home > CareerCategoriesPage')
  // My Events leads elsewhere here than in the table of the side menu, where it opens
  // RecruitingQrCodesPage.
  for (const [row, target] of [
    ['Send Leads', 'home > SendLeadLandingPage'],
    ['My Events', 'home > My Events'],
  ] as const) {
    await openDrawer(page)
    await press(page, `Drawer Menu ${row} Option`)
    await expectPlace(page, target)
  }

  await openSettings(page)
  // The row is seen to be absent first, so that its return can be put down to the one toggle
  // switched on next, with the screen left open.
  await expect.poll(texts).not.toContain('Get Orders')
  await switchOn('vnaWenloAccountLinkingPages')
  await expect.poll(texts).toContain('Get Orders')
})

test('the side menu opens what it names when the page shows something else', async ({ page }) => {
  await enter(page, 'recruiter')
  // Does not use `openDrawer`, which would go to the home screen first and so undo the state that
  // each choice is meant to meet.
  const choose = async (row: string) => {
    await page.getByRole('tab', { name: 'Bottom Menu Account Option' }).click()
    await press(page, `Drawer Menu ${row} Option`)
  }
  await navigate(page, 'LeaderboardPage', { isPrevious: true })
  await expect(page.getByRole('heading', { name: 'Previous Leaderboard' })).toBeVisible()
  await choose('Leaderboard')
  // The pattern is anchored at the start, so the heading 'Previous Leaderboard' cannot satisfy it.
  await expect(page.getByRole('heading', { name: /^Leaderboard/ })).toBeVisible()

  // Opens the screen on another of its inner tabs, from which the side menu has to bring it back
  // to the QR codes.
  await navigate(page, 'RecruitingQrCodesPage', { screen: 'MySite', initial: false })
  const codes = page.getByRole('tab', { name: 'My QR Codes My QR Codes Option' })
  await expect(codes).toHaveAttribute('aria-selected', 'false')
  await choose('My Events')
  await expect(codes).toHaveAttribute('aria-selected', 'true')
  const events = page.getByRole('button', { name: 'Tallux Events', exact: true })
  // The right inner tab is already showing now, so the second choice of My Events has to restore
  // the button that was switched off within it.
  await events.click()
  await expect(events).toHaveAttribute('aria-pressed', 'false')
  await choose('My Events')
  await expect(events).toHaveAttribute('aria-pressed', 'true')
})

test('the settings work, also offline', async ({ page, phone, services }) => {
  await enter(page, 'dep')
  await openSettings(page)
  await phone.set({ network: 'none' })
  await press(page, 'Privacy Policy / Terms and Conditions')
  const url = `${services.url}/site/privacyPolicy`
  // Comparing the whole log proves that the page was opened exactly once, and in the browser.
  await expect.poll(() => phone.log('open')).toEqual([{ kind: 'open', url, where: 'browser' }])

  await press(page, 'Purge App State')
  // Purging logs the account out but leaves the screen open, so the same settings now show the
  // rows of a guest, and the stored secrets become empty.
  await expect.poll(() => looks(page)).toEqual(looksOf(of('guest', settings)))
  await expect.poll(async () => (await phone.kept()).secrets).toEqual({})
  expect(await place(page)).toBe('menu > SettingsPage')
  await press(page, 'Clear Cache')
  await expect(page.getByText('The cache has successfully been cleared')).toBeVisible()
  // After the reload the app has only its stored state to start from; the log in button shows that
  // the account does not come back.
  await page.reload()
  await expect(page.getByRole('button', { name: 'Go to Log In Page' })).toBeVisible()
})
