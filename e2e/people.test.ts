/*
 * Tests what users see and do on one another's profiles: connecting, a recruit's start date, and
 * unsaved edits on several open pages. phoneOf gives a signed-in page for an account, and two of
 * them where both sides act. Profiles are opened by open with the data in people, or through the
 * app's own lists where the path of pages matters. callsOf speaks to the backend as a given
 * account, to change or check what the page itself doesn't show. Toasts are dismissed with read
 * before the next press, since they cover the buttons.
 */
import type { Page } from '@playwright/test'
import { loseResponse } from './core/badNetwork.ts'
import { fill, held } from './core/editor.ts'
import { navigate, where } from './core/places.ts'
import { test } from './core/severalPhones.ts'
import { callsOf, dispatch, WITH_STORE } from './core/store.ts'
import { expect } from './fixture.ts'
import { press } from './phone.ts'

test.use({ alone: WITH_STORE })

/**
 * Name, connection code, then the roles beyond general, which open adds itself. The student thus
 * gets general, recruiter and role_studentrecruiter.
 */
const people = {
  general: ['Maya Ellison', '310044200101'],
  dep: ['Jonah Reyes', '310044200102', 'dep'],
  recruiter: ['Dana Whitlock', '310044200103', 'recruiter'],
  student: ['Theo Marsh', '310044200104', 'recruiter', 'role_studentrecruiter'],
} as const

type Known = keyof typeof people

/** Opens another user's profile, in place of the one that is open. */
async function open(page: Page, who: Known) {
  const [name, connectionCode, ...roles] = people[who]
  // Works for names of exactly two words, as those above are.
  const [firstName, lastName] = name.split(' ')
  const user = {
    id: `user-${who}`,
    firstName,
    lastName,
    connectionCode,
    roles: ['general', ...roles],
  }
  const meta = { globalLoad: false }
  // The connections are asked for first, so that the profile can show what the other user has
  // changed since.
  await dispatch(
    page,
    { type: 'GET_CONNECTIONS', meta },
    { type: 'NAVIGATE', params: { route: 'ProfilePage', params: { profile: user } }, meta },
  )
  // Profiles in other tabs may stay in the document out of sight, so the check is limited to the
  // visible one.
  await expect(page.getByLabel('User Name').filter({ visible: true })).toHaveText(name)
}

const choose = async (page: Page, entry: string) => {
  await press(page, 'Profile Options')
  await press(page, entry)
}

/** Dismisses a toast, which covers the buttons. */
async function read(page: Page, text: string) {
  const toast = page.getByRole('status').getByText(text)
  await toast.click()
  // It would be there twice if the next one came while it slides away.
  await expect(toast).toBeHidden()
}

/**
 * A text may be there several times, and this expectation needs a single match, hence first.
 */
const expectText = (page: Page, text: string) =>
  expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible()

test('two users request, cancel, decline, accept and remove a connection', async ({ phoneOf }) => {
  const maya = await phoneOf('general')
  const jonah = await phoneOf('dep')
  const menu = jonah.getByRole('button', { name: 'Profile Options' })

  await open(maya, 'dep')
  await press(maya, 'Connect')
  await read(maya, 'Connection is pending approval')
  await press(maya, 'Cancel Request')
  await expectText(maya, 'Cancel connection request to Jonah Reyes?')
  // press matches the whole name, so this is the dialog's button and not Cancel Request. It leaves
  // the request standing.
  await press(maya, 'Cancel')
  await press(maya, 'Cancel Request')
  await press(maya, 'OK')
  await read(maya, 'Connection was removed')
  await press(maya, 'Connect')
  await read(maya, 'Connection is pending approval')
  await expect(maya.getByRole('button', { name: 'Cancel Request' })).toBeVisible()

  // Opening the profile is also what fetches Maya's request to this phone.
  await open(jonah, 'general')
  await expect(menu).toBeHidden()
  await press(jonah, 'Decline Connection')
  await expectText(jonah, 'Decline connection request from Maya Ellison?')
  await press(jonah, 'OK')
  await read(jonah, 'Connection was removed')
  // Now the request goes the other way, so that Maya is the one to accept.
  await press(jonah, 'Connect')
  await read(jonah, 'Connection is pending approval')
  await expect(jonah.getByRole('button', { name: 'Cancel Request' })).toBeVisible()

  await open(maya, 'dep')
  await press(maya, 'Accept Connection')
  await read(maya, 'You are now connected')
  await expect(maya.getByRole('button', { name: 'Decline Connection' })).toBeHidden()

  await open(jonah, 'general')
  await choose(jonah, 'Remove Connection')
  await expectText(jonah, 'Remove Maya Ellison from your connections?')
  await press(jonah, 'OK')
  // Without exact the name would also match buttons such as Decline Connection.
  await expect(jonah.getByRole('button', { name: 'Connect', exact: true })).toBeVisible()
  await expect(menu).toBeHidden()
})

test('a recruiter adds a recruit, sets and clears the start date, and removes them', async ({
  phoneOf,
  services,
}) => {
  const page = await phoneOf('recruiter')
  await open(page, 'general')
  const toggle = page.getByRole('switch', { name: 'Add to Awaiting Training?' })
  const date = page.getByRole('combobox', { name: 'EAD Start Date' })
  const save = page.getByRole('button', { name: 'Save Changes Button' })
  const weight = page.getByRole('button', { name: /Navigate to Weight Log/ })
  // A date in the next year lies ahead whenever the test runs.
  const next = new Date().getFullYear() + 1

  // Two clicks lead back to the stored state, which leaves nothing to save.
  await toggle.click()
  await toggle.click()
  await expect(save).toBeHidden()
  await toggle.click()
  await expect(weight).toBeHidden()
  await date.click()
  await page.getByRole('textbox', { name: 'Date', exact: true }).fill(`${next}-03-05`)
  await press(page, 'OK')

  const path = '/backend/user/users/*/info/training'
  const connection = '/backend/user/users/*/connections/*/update'
  const refuse = (what: string, times: number) =>
    services.answer({ method: 'PUT', path: what, status: 503, times })
  // Training info is refused once and the connection twice, so the saves get further step by step:
  // the first fails, the second stores the date, and the third updates the connection and leads to
  // the question about the chat.
  await refuse(path, 1)
  await refuse(connection, 2)
  await save.click()
  await read(page, 'Error while updating recruit')
  await expect(date).toContainText(`March 5, ${next}`)
  await save.click()
  await read(page, 'Training Info Updated')
  await save.click()
  await expectText(page, 'Add this user to your DEP chat?')
  await press(page, 'Yes')
  await expect(save).toBeHidden()
  // Reads the members from the backend rather than the page. The sort of a member is user_
  // followed by the id, hence user_user-general.
  const members = async () => {
    const all: { id: string; users: { sort: string }[] }[] = await (
      await callsOf(page, 'recruiter@demo.test')
    )('/chatrooms/chatrooms/users')
    return all.find(({ id }) => id === 'room-1')?.users.map(({ sort }) => sort)
  }
  await expect.poll(members).toContain('user_user-general')
  await expect(weight).toBeVisible()
  await expect(date).toContainText(`March 5, ${next}`)
  const recruit = await held(page, 'general')
  expect(recruit.roles).toContain('dep')
  // Number turns null into 0, a date in 1970, so a missing date fails here. The day is compared in
  // UTC.
  expect(new Date(Number(recruit.trainingStartDate)).toISOString()).toContain(`${next}-03-05`)

  // The entry changes the form, and the date leaves the record once that is saved.
  await choose(page, 'Clear EAD Date')
  await save.click()
  await expect(save).toBeHidden()
  await expect.poll(async () => (await held(page, 'general')).trainingStartDate).toBeNull()
  await press(page, 'Profile Options')
  // This entry proves that the menu is open, without which the next check would mean nothing.
  await expect(page.getByRole('button', { name: 'View IFT Attempts' })).toBeVisible()
  await expect(page.getByRole('button', { name: 'Clear EAD Date' })).toBeHidden()
  await press(page, 'Cancel')

  // The server makes the change but its answer is lost, so the page reports an error although the
  // recruit has been removed. Fetching the connections brings the page in line.
  await page.route('**/connections/*/update', loseResponse, { times: 1 })
  await toggle.click()
  await save.click()
  await read(page, 'Error updating connection')
  await dispatch(page, { type: 'GET_CONNECTIONS' })
  await expect.poll(async () => (await held(page, 'general')).roles).toEqual(['general'])
  await expect(toggle).not.toBeChecked()
  await expect(save).toBeHidden()
})

test('two profiles in two tabs keep their own person and edits, and save their own record', async ({
  phoneOf,
}) => {
  const page = await phoneOf('recruiter')
  const name = page.getByLabel('User Name').filter({ visible: true })
  const date = page.getByRole('combobox', { name: 'EAD Start Date' })
  const save = page.getByRole('button', { name: 'Save Changes Button' })
  const show = (tab: string) => page.getByRole('tab', { name: `Bottom Menu ${tab} Option` }).click()
  const year = new Date().getFullYear() + 1
  const pick = (day: string) => fill(page, 'EAD Start Date', `${year}-${day}`)
  const pressPerson = (who: string) => page.getByRole('button', { name: who }).first().click()

  await show('Account')
  await press(page, 'Drawer Menu My Connections Option')
  await pressPerson('Jonah Reyes')
  await expect(name).toHaveText('Jonah Reyes')
  await pick('03-13')

  await show('Home')
  await page.getByRole('button', { name: /^My DEP Members/ }).click()
  await pressPerson('Lena Brooks')
  await expect(name).toHaveText('Lena Brooks')
  // March 13 here would be Jonah's edit showing up on Lena's page.
  await expect(date).toContainText('Choose a date')
  await pick('06-15')

  // Jonah's page was opened under Account and is met again under More, with its unsaved date.
  await show('More')
  await expect(name).toHaveText('Jonah Reyes')
  await expect(date).toContainText(`March 13, ${year}`)
  await save.click()
  await read(page, 'Training Info Updated')
  await expect(save).toBeHidden()

  // This tab returns to its first page.
  await show('Home')
  // Lena's date is still unsaved, so the app asks before it leaves her page.
  await press(page, 'Stay')
  await expect(name).toHaveText('Lena Brooks')
  await expect(date).toContainText(`June 15, ${year}`)
  await save.click()
  await read(page, 'Training Info Updated')

  // Asks the backend as the person concerned. The first ten characters of the ISO text are the
  // year, month and day in UTC.
  const startOf = async (id: string, email: string) => {
    const training = await (await callsOf(page, email))(`/user/users/${id}/info/training`)
    return new Date(training.trainingStartDate).toISOString().slice(0, 10)
  }
  expect(await startOf('user-dep', 'dep@demo.test')).toBe(`${year}-03-13`)
  expect(await startOf('user-lena', 'lena.brooks@demo.test')).toBe(`${year}-06-15`)
})

test('a page of the same person in another tab follows a save, but keeps what was changed there', async ({
  phoneOf,
}) => {
  const page = await phoneOf('recruiter')
  const date = page.getByRole('combobox', { name: 'EAD Start Date' }).filter({ visible: true })
  const year = new Date().getFullYear() + 1
  const show = (tab: string) => page.getByRole('tab', { name: `Bottom Menu ${tab} Option` }).click()
  const save = async () => {
    await press(page, 'Save Changes Button')
    await read(page, 'Training Info Updated')
    // The next save shows the same toast.
    await expect(page.getByText('Training Info Updated')).toHaveCount(0)
  }
  // Both pages get an unsaved date, April 1 under More and March 13 under Notifications, which
  // stays the open tab.
  for (const [tab, day] of [
    ['More', '04-01'],
    ['Notifications', '03-13'],
  ] as const) {
    await show(tab)
    await open(page, 'dep')
    await fill(page, 'EAD Start Date', `${year}-${day}`)
  }
  await save()
  // March 13 is stored by now, but this page has its own edit and keeps April 1.
  await show('More')
  await expect(date).toContainText(`April 1, ${year}`)
  await save()
  // The page here has had no edit since its save, so it takes over April 1 and has nothing to
  // save.
  await show('Notifications')
  await expect(date).toContainText(`April 1, ${year}`)
  await expect(page.getByRole('button', { name: 'Save Changes Button' })).toBeHidden()
})

test('in one tab somebody else gets a page above the one with unsaved changes', async ({
  phoneOf,
}) => {
  const page = await phoneOf('recruiter')
  const name = page.getByLabel('User Name').filter({ visible: true })
  const date = page.getByRole('combobox', { name: 'EAD Start Date' })
  const year = new Date().getFullYear() + 1
  const openMember = async (who: RegExp) => {
    await navigate(page, 'ChatMembersPage', { chatId: 'room-1' })
    await page.getByRole('button', { name: who }).first().click()
  }
  // Puts a chat and the list of connections beneath the profile, for the path checked below.
  await navigate(page, 'SendMessagePage', { chatId: 'room-1' })
  await navigate(page, 'ConnectionPage')
  await page.getByRole('button', { name: 'Jonah Reyes' }).first().click()
  await fill(page, 'EAD Start Date', `${year}-03-13`)
  await openMember(/Lena Brooks/)
  await expect(name).toHaveText('Lena Brooks')
  await expect(date).toContainText('Choose a date')

  // The same person has one page, also beneath others.
  await openMember(/Jonah Reyes/)
  await expect(date).toContainText(`March 13, ${year}`)
  const chat = 'homeTab: HomePage > SendMessagePage'
  // The path holds one ProfilePage, above the members' list: Lena's page is gone, and Jonah's has
  // moved up with its edit.
  const profile = `${chat} > ConnectionPage > ChatMembersPage > ProfilePage`
  expect(await where(page)).toBe(profile)

  // A chat with them doesn't close it either, although another chat is open beneath.
  await press(page, 'Profile Options')
  await press(page, 'Send Message')
  await expect.poll(() => where(page)).toBe(`${profile} > SendMessagePage`)
  await press(page, 'BACK')
  await expect(date).toContainText(`March 13, ${year}`)
})

test('a recruit who disconnects and asks anew no longer counts as awaiting training', async ({
  phoneOf,
}) => {
  const page = await phoneOf('recruiter')
  const toggle = page.getByRole('switch', { name: 'Add to Awaiting Training?' })
  await open(page, 'dep')
  await expect(toggle).toBeChecked()

  // These calls change the connection behind the recruiter's page, which learns of it with
  // GET_CONNECTIONS below.
  const jonah = await callsOf(page, 'dep@demo.test')
  const path = '/user/users/user-dep/connections'
  const connections: { sort: string; profile: { id: string } }[] = await jonah(path)
  // The connection is found by the other person's id, while the path for the deletion takes its
  // sort.
  const former = connections.find(({ profile }) => profile.id === 'user-recruiter')
  await jonah(`${path}/${former?.sort}`, 'DELETE')
  const [, connectionCode] = people.recruiter
  await jonah(path, 'POST', { connectionCode, relationshipType: 'GENERAL' })

  await dispatch(page, { type: 'GET_CONNECTIONS' })
  await press(page, 'Accept Connection')
  await read(page, 'You are now connected')
  await expect(toggle).not.toBeChecked()
})

test("a connected recruiter's profile loads once there is a network", async ({ phoneOf }) => {
  const page = await phoneOf('dep')
  await open(page, 'general')
  await page.context().setOffline(true)
  // The name comes with the action, so open can finish its check without a network.
  await open(page, 'recruiter')
  await page.context().setOffline(false)
  await expectText(page, 'Heritage Wall')
  await expect(page.getByText('Delayed Entry Family Evening').last()).toBeVisible()
  await page.getByRole('tab', { name: 'Education' }).click()
  await expectText(page, 'Type of Degree: Bachelor')
  await page.getByRole('tab', { name: 'Military Service' }).click()
  await expectText(page, 'Date: 01 August 2022')

  // The wheel acts on what lies under the pointer, so the pointer is moved over the page first.
  await page.mouse.move(195, 600)
  await page.mouse.wheel(0, 200)
  const title = page.getByRole('heading', { name: 'Dana Whitlock' })
  await expect(title).toBeVisible()

  // Another user's profile shows none of it.
  await open(page, 'student')
  // Waits until the student's page is shown, so that the checks for hidden parts don't pass too
  // early.
  await expect(page.getByRole('button', { name: 'Connect', exact: true })).toBeVisible()
  await expect(page.getByRole('tab', { name: 'Education' })).toBeHidden()
  await expect(title).toBeHidden()
})
