/*
 * Checks that a write takes effect once when its first response is lost and the user presses the
 * button again. `writes` describes the cases, and the loop at the end makes a test of each. Every
 * test fills the screen, loses one response, sends twice and then asks the backend itself what it
 * holds. A new case needs only an entry whose `held` gives 1 after a single success.
 */
import type { Locator, Page } from '@playwright/test'
import { loseResponse } from './core/badNetwork.ts'
import { callsOf, enter, open, WITH_STORE } from './core/store.ts'
import { expect, test } from './fixture.ts'
import { type Account, press } from './phone.ts'

test.use({ alone: WITH_STORE })

interface Write {
  account: Account
  route: string
  /**
   * A pattern for the address of the write. Reads of the same address match too, which the test
   * has to let through.
   */
  request: string
  fill(page: Page): Promise<void>
  button: string
  /** What shows once it is done. */
  done(page: Page): Locator
  /** What the backend holds of it, after it was done once. */
  held(call: Awaited<ReturnType<typeof callsOf>>): Promise<unknown>
}

const fillIn = (page: Page, label: string, text: string) =>
  page.getByLabel(label, { exact: true }).fill(text)
/**
 * Counts instead of searching, so that a record created twice gives 2 and fails the test.
 */
const named = (records: { name?: string }[], name: string) =>
  records.filter((record) => record.name === name).length

const writes: { [what: string]: Write } = {
  'a new password': {
    account: 'general',
    route: 'ChangePasswordPage',
    request: '**/updatePassword',
    async fill(page) {
      await fillIn(page, 'Old Password', 'Passw0rd!')
      await fillIn(page, 'New Password', 'N3w-password')
      await fillIn(page, 'Confirm New Password', 'N3w-password')
    },
    button: 'Update Password',
    done: (page) => page.getByText('Password Successfully Updated'),
    held: async (call) => {
      const credentials = { email: 'general@demo.test', password: 'N3w-password' }
      // A password cannot be counted, so a login with the new one stands in: `true` becomes 1, as
      // the shared check expects.
      return Number((await call('/auth/auth/login', 'POST', credentials)).auth)
    },
  },
  'a new group': {
    account: 'recruiter',
    route: 'MessagesPage',
    request: '**/chatrooms/chatrooms',
    async fill(page) {
      await press(page, 'New Message')
      for (const name of ['Jonah Reyes', 'Ruth Calloway'])
        await page.getByRole('button', { name }).click()
      await fillIn(page, 'Group Name Field', 'Drivers')
      await fillIn(page, 'First Message', 'Who needs a lift?')
    },
    button: 'Send New Message',
    // The two people chosen above and the recruiter make three.
    done: (page) => page.getByLabel('3 Members Heading'),
    held: async (call) => named(await call('/chatrooms/chatrooms'), 'Drivers'),
  },
  'a new QR code': {
    account: 'recruiter',
    route: 'GenerateRecruiterQrCode',
    request: '**/recruiting/qrs/recruiter',
    async fill(page) {
      await fillIn(page, 'QR Code Name', 'Job Fair')
      await page.getByLabel('Event Type Selector').selectOption('Career Fair')
    },
    button: 'GENERATE QR CODE',
    done: (page) => page.getByText('Career Fair', { exact: true }),
    held: async (call) => named(await call('/recruiting/qrs/recruiter'), 'Job Fair'),
  },
}

for (const [what, { account, route, request, fill, button, done, held }] of Object.entries(writes))
  test(`${what} whose response was lost is done once when it is sent again`, async ({ page }) => {
    await enter(page, account)
    await open(page, route)
    await fill(page)
    let isLost = false
    await page.route(request, async (route) => {
      // Only the first write is lost. Reads and the second attempt go on to the backend.
      if (isLost || route.request().method() === 'GET') return route.continue()
      // Set before the wait, so that a request arriving meanwhile is not lost as well.
      isLost = true
      await loseResponse(route)
    })
    await press(page, button)
    // The app has to report a failure before the second press, although the write may already have
    // been done.
    await expect(page.getByText(/Error|Failed/).first()).toBeVisible()
    await press(page, button)
    await expect(done(page).last()).toBeVisible()
    const call = await callsOf(page, `${account}@demo.test`)
    expect(await held(call)).toBe(1)
  })
