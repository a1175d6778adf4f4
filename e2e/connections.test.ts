/*
 * Lets several people, each on a phone of their own, connect with one another and manage those
 * connections. An action on one phone reaches another only when that one loads its list, so the
 * tests dispatch the app's poll instead of waiting for it. Prepared replies bring about states
 * that the tests do not reach by tapping, such as a connection accepted at once or a role that has
 * ended.
 */
import type { Page } from '@playwright/test'
import { test } from './core/severalPhones.ts'
import { callsOf, dispatch, open, WITH_STORE } from './core/store.ts'
import { expect } from './fixture.ts'
import { Phone, press } from './phone.ts'

test.use({ alone: WITH_STORE })

const meta = { globalLoad: false, globalErrors: true }

/** The app's poll, which runs every half minute. */
const poll = (page: Page) => dispatch(page, { type: 'GET_CONNECTIONS', meta })

/** Dismisses a toast, which covers the buttons. */
async function read(page: Page, text: string) {
  const toast = page.getByRole('status').getByText(text)
  await toast.click()
  // Several steps lead to the same words. Unless the old toast is gone, the next check could take
  // it for the new one.
  await expect(toast).toHaveCount(0)
}

const person = (page: Page, name: string) => page.getByRole('button', { name })

/** Opens the menu of a person's row, and chooses from it. */
async function choose(page: Page, name: string, entry: string) {
  // The name is found first, and the row is the element three levels above it, so this depends on
  // how deeply the row is nested. Pages kept under other tabs may hold the same name, hence the
  // filter for what is visible.
  const row = page.getByText(name, { exact: true }).filter({ visible: true }).locator('../../..')
  await row.getByRole('button', { name: 'View actions' }).click()
  await press(page, entry)
}

const GRACE = '310044200113'
const MAYA = '310044200101'
const JONAH = '310044200102'

test('people connect by a typed, a scanned and a linked code, and accept, decline and remove', async ({
  phoneOf,
  services,
}) => {
  const marcus = await phoneOf('instructor')
  const maya = await phoneOf('general')
  const phone = new Phone(marcus)

  await open(marcus, 'EnterCodePage')
  const field = marcus.getByRole('textbox', { name: 'Connection Code' })
  // Typed key by key, since the field puts in the dash while one types: `31004` turns into
  // `3100-4`.
  await field.pressSequentially('31004')
  await expect(field).toHaveValue('3100-4')
  // The remaining `4200101` completes the twelve digits, and the request goes out without a
  // button.
  await field.pressSequentially(MAYA.slice(5))
  await read(marcus, 'Connection is pending approval')
  await expect(field).toHaveValue('')
  // This is the user's own code, written with spaces. The answer shows that they are ignored and
  // the digits still recognized.
  await field.fill('3100 4420 0106')
  await read(marcus, 'Connection Code cannot be identical to yours')

  await press(marcus, 'SCAN')
  await expect(marcus.getByTestId('qr-code-scanner')).toBeVisible()
  await phone.scan(JONAH)
  await read(marcus, 'Connection is pending approval')
  await phone.set({ network: 'none' })
  await phone.openLink(`vantor://connect?code=${GRACE}`)
  // The request fails for now but is not forgotten: when the network returns, it succeeds without
  // another tap or link.
  await read(marcus, 'Network Error')
  await phone.set({ network: 'wifi' })
  await read(marcus, 'Connection is pending approval')
  await expect(marcus.getByRole('tab', { name: 'Requests', selected: true })).toBeVisible()
  for (const name of ['Maya Ellison', 'Jonah Reyes', 'Grace Reyes'])
    await expect(person(marcus, name)).toBeVisible()
  // Taking the request back lets the same code be used once more below, this time with a different
  // outcome.
  await choose(marcus, 'Grace Reyes', 'Cancel Request')
  await read(marcus, 'Connection was removed')
  await expect(person(marcus, 'Grace Reyes')).toBeHidden()

  // Some people are connected at once.
  const path = '/backend/user/users/*/connections'
  // `times: 1` spends this reply on the next request, so those of the other phone get the ordinary
  // answer. The status also decides which tab opens: `Connected` here, `Requests` for a pending
  // one.
  await services.answer({ method: 'POST', path, body: { data: { status: 'accepted' } }, times: 1 })
  await phone.openLink(`vantor://connect?code=${GRACE}`)
  await read(marcus, 'Connection request accepted')
  await expect(marcus.getByRole('tab', { name: 'Connected', selected: true })).toBeVisible()

  await open(maya, 'ConnectionPage')
  // Marcus's request was made on another phone, and this one learns of it by loading the list.
  await poll(maya)
  await expect(maya.getByRole('tab', { name: 'Requests' })).toContainText('1')
  await maya.getByRole('tab', { name: 'Requests' }).click()
  await choose(maya, 'Marcus Hale', 'Accept Connection')
  await read(maya, 'You are now connected')
  await maya.getByRole('tab', { name: 'Connected' }).click()
  await expect(person(maya, 'Marcus Hale')).toBeVisible()
  await poll(marcus)
  await marcus.getByRole('tab', { name: 'Connected' }).click()
  await choose(marcus, 'Maya Ellison', 'Remove Connection')
  await read(marcus, 'Connection was removed')
  // A removal, too, shows on the other side only after its next load.
  await poll(maya)
  await expect(person(maya, 'Marcus Hale')).toBeHidden()
})

test('a recruiter puts a member into groups, and marks for one person do not reach the next', async ({
  phoneOf,
}) => {
  const dana = await phoneOf('recruiter')
  const runners = dana.getByRole('button', { name: 'Saturday runners' })
  const selected = dana.getByLabel('Selected')
  await open(dana, 'ConnectionPage')
  await choose(dana, 'Maya Ellison', "Manage Maya's Groups")
  await expect(runners).toContainText('Already in this group')
  // The second tap would take Maya out.
  await runners.click()
  await runners.click()
  // The page is left without `Apply Changes`, so the mark made for Maya is still pending when
  // Lena's groups are opened.
  await open(dana, 'ConnectionPage')
  await choose(dana, 'Lena Brooks', "Manage Lena's Groups")
  await expect(runners).not.toContainText('Already in this group')
  // With no marks for Lena there is nothing to apply. An enabled button would mean that Maya's
  // mark had come along.
  await expect(dana.getByRole('button', { name: 'Apply Changes' })).toBeDisabled()
  await runners.click()
  await expect(selected).toBeVisible()
  await press(dana, 'Apply Changes')
  await choose(dana, 'Lena Brooks', "Manage Lena's Groups")
  await expect(runners).toContainText('Already in this group')
  await press(dana, 'Close Manage Groups Panel')
  // Maya must still be in the group, as the change marked for her was never applied, not even
  // together with Lena's.
  await choose(dana, 'Maya Ellison', "Manage Maya's Groups")
  await expect(runners).toContainText('Already in this group')
  await dana.keyboard.press('Escape')
  await expect(person(dana, 'Maya Ellison')).toBeVisible()
})

test('the tray for groups closes with its tab, also on the same page in another one', async ({
  phoneOf,
}) => {
  const dana = await phoneOf('recruiter')
  const openTab = (name: string) =>
    dana.getByRole('tab', { name: `Bottom Menu ${name} Option` }).click()
  // Opens the page under both tabs, so that the switches below lead from one copy of it to the
  // other. The tray is then opened in the last one, `More`.
  for (const tab of ['Notifications', 'More']) {
    await openTab(tab)
    await open(dana, 'ConnectionPage')
    await expect(person(dana, 'Maya Ellison')).toBeVisible()
  }
  await choose(dana, 'Maya Ellison', "Manage Maya's Groups")
  const apply = dana.getByRole('button', { name: 'Apply Changes' })
  await expect(apply).toBeVisible()
  // Without a request, as `open` sends, which would close the tray.
  for (const tab of ['Notifications', 'More']) {
    await openTab(tab)
    await expect(apply).toBeHidden()
    // The tray would also count as hidden while the tabs change. This button shows that the page
    // itself has arrived.
    await expect(dana.getByRole('button', { name: 'Add Connection' })).toBeVisible()
  }
})

test('after a recruiter’s role has ended, recruits stay connected, but without leads and new chats', async ({
  phoneOf,
  services,
}) => {
  const dana = await phoneOf('recruiter')
  const jonah = await phoneOf('dep')
  // Looks for the leads in what the phone has stored, not on the screen, since they must not
  // remain on the device either.
  const leads = async () => (await new Phone(dana).kept()).records.includes('"fastTrack"')
  await open(dana, 'ReferralLogPage')
  // The leads have to be there first, or their absence later would prove nothing.
  await expect.poll(leads).toBe(true)

  const path = '/user/users/user-recruiter'
  // Starts from the user's real record and replaces only the roles, so whatever else changes is
  // due to the role. The call uses the path without `/backend`, which the prepared reply needs.
  const record = await (await callsOf(dana, 'recruiter@demo.test'))(path)
  const data = { ...record, roles: ['general'] }
  await services.answer({ method: 'GET', path: `/backend${path}`, body: { data } })
  await open(dana, 'ConnectionPage')
  await expect(async () => {
    // A list that was requested before is answered late, and goes with the next load of the record.
    await dispatch(dana, { type: 'GET_LOGGED_IN_USER', meta })
    expect(await leads()).toBe(false)
  }).toPass()
  await expect(person(dana, 'Jonah Reyes')).toBeVisible()

  const list = '/user/users/user-dep/connections'
  const connections = await (await callsOf(jonah, 'dep@demo.test'))(list)
  // Changes the list in place: for Jonah, everyone he is connected to is now an ordinary user,
  // while the connections themselves remain.
  for (const { profile } of connections) profile.roles = ['general']
  await services.answer({
    method: 'GET',
    path: `/backend${list}`,
    body: { data: connections },
  })
  // The changed list has to be loaded before the menu is opened, which otherwise could still offer
  // the chat.
  await poll(jonah)
  await open(jonah, 'DepMenuPage')
  await press(jonah, 'Contact Your Recruiter')
  await expect(jonah.getByRole('button', { name: 'Call' })).toBeVisible()
  await expect(jonah.getByRole('button', { name: 'Chat', exact: true })).toBeHidden()
  await press(jonah, 'Cancel')
  await open(jonah, 'CareerPage', { slug: 'network-defense' })
  await press(jonah, 'Contact Recruiter')
  // From a career, the same wish now leads to a field for a zip code, and not to the person who
  // used to be the recruiter.
  await expect(jonah.getByLabel('Zip Code').filter({ visible: true })).toBeVisible()
})
