import { holdRequests } from './core/badNetwork.ts'
import { dispatch, enter, WITH_STORE } from './core/store.ts'
import { expect, test } from './fixture.ts'
import type { Account } from './phone.ts'

test.use({ alone: WITH_STORE })

const settings = { type: 'NAVIGATE', params: { route: 'SettingsPage' } }

/** The fixtures of a test, with a person whose settings are open. */
const inSettings = test.extend<{ account: Account }>({
  account: ['general', { option: true }],
  page: async ({ page, account }, use) => {
    await enter(page, account)
    await expect(page.getByRole('tab', { name: 'Bottom Menu Home Option' })).toBeVisible()
    await dispatch(page, settings)
    await use(page)
  },
})

inSettings.describe('of a manager', () => {
  inSettings.use({ account: 'manager' })

  inSettings('a role is requested by mail, and again', async ({ page, services }) => {
    await page.getByRole('button', { name: 'Role Request' }).click()
    const request = page.getByRole('button', { name: 'Request Role Button' })
    const path = '/backend/user/users/createRoleRequest'
    await services.answer({ method: 'POST', path, status: 503, times: 1 })
    await request.click()
    await expect(page.getByText('Error sending a role request email')).toBeVisible()
    await expect(request).toHaveText('Request Role')

    await request.click()
    await expect(page.getByLabel('Subheader')).toContainText('sent to ruth.calloway@demo.test')
    await expect(request).toHaveText('Resend Email')
    await request.click()
    const mails = async () =>
      (await services.control<{ to: string }[]>('GET', 'outbox')).map(({ to }) => to)
    const mailbox = 'ruth.calloway@demo.test'
    await expect.poll(mails).toEqual([mailbox, mailbox])
  })
})

inSettings('an account is deleted with its password alone', async ({ page, services }) => {
  await page.getByRole('button', { name: 'Delete Account' }).click()
  await page.getByRole('button', { name: 'Continue' }).click()
  const password = page.getByLabel('Confirm Password')
  const verify = page.getByRole('button', { name: 'Verify' })
  await password.fill('wrong')
  await verify.click()
  await expect(page.getByText('Incorrect password')).toBeVisible()
  await password.fill('Passw0rd!')
  await verify.click()

  const last = page.getByRole('button', { name: 'Yes, Delete my account' })
  const path = '/backend/user/users/deleteUser'
  await services.answer({ method: 'POST', path, status: 503, times: 1 })
  await last.click()
  await expect(page.getByText('Could not delete profile')).toBeVisible()
  await last.click()
  await expect(page.getByText('You have successfully logged out.')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Go to Log In Page' })).toBeVisible()
  const data = { email: 'general@demo.test', password: 'Passw0rd!' }
  const answer = await page.request.post('/backend/auth/auth/login', { data })
  expect((await answer.json()).data).toEqual({ auth: false })
})

inSettings('a password is changed by whoever knows the old one', async ({ page }) => {
  await page.getByRole('button', { name: 'Update Password' }).click()
  const old = page.getByLabel('Old Password')
  const again = page.getByLabel('Confirm New Password')
  const update = page.getByRole('button', { name: 'Update Password' })
  await old.fill('wrong')
  await page.getByLabel('New Password', { exact: true }).fill('N3w-secret')
  await again.fill('N3w-secre')
  await expect(page.getByText('Confirm New Password does not match')).toBeVisible()
  await again.fill('N3w-secret')
  await update.click()
  await expect(page.getByText('The old password is not correct')).toBeVisible()

  await old.fill('Passw0rd!')
  await update.click()
  await expect(page.getByText('Password Successfully Updated')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Log Out' })).toBeVisible()
  const data = { email: 'general@demo.test', password: 'N3w-secret' }
  const answer = await page.request.post('/backend/auth/auth/login', { data })
  expect((await answer.json()).data.auth).toBe(true)
})

inSettings(
  'leaving a changed form asks once, and whoever stays keeps everything',
  async ({ page }) => {
    const old = page.getByLabel('Old Password')
    const question = page.getByRole('alertdialog', { name: 'Unsaved Changes' })
    await page.getByRole('button', { name: 'Update Password' }).click()
    await old.fill('half')
    await page.getByRole('button', { name: 'BACK' }).dblclick()
    await expect(question).toHaveCount(1)
    await question.getByRole('button', { name: 'Stay' }).click()
    await expect(old).toHaveValue('half')

    await page.goBack()
    await question.getByRole('button', { name: 'Leave' }).click()
    await expect(page.getByRole('tab', { name: 'Home Menu All Option' })).toBeVisible()
    await expect(question).toHaveCount(0)
  },
)

const TOGGLES = /feature-toggles\?userId/

test('the letter opens until it has been closed once on the device', async ({ page, services }) => {
  const letter = page.getByTestId('DepLetter')
  const close = page.getByTestId('ModalClose')
  await page.setViewportSize({ width: 320, height: 568 })
  const countdown = page.getByRole('dialog', { name: 'Days until BMT' })
  let deliverToggles = await holdRequests(page, TOGGLES)
  await enter(page, 'dep')
  await page.waitForTimeout(1000)
  await expect(countdown).toBeHidden()
  deliverToggles()
  await expect(letter).toBeVisible()
  const download = await page.getByRole('button', { name: 'Download PDF' }).boundingBox()
  const tab = await page.getByRole('tab', { name: 'Account' }).boundingBox()
  expect((download?.y ?? 0) + (download?.height ?? 0)).toBeLessThan(tab?.y ?? 0)
  await page.evaluate(() => {
    const { encrypt } = crypto.subtle
    crypto.subtle.encrypt = (cipher, key, data) => {
      const name = new TextDecoder().decode((cipher as AesGcmParams).additionalData)
      if (name === 'DEP_LETTER') return Promise.reject(new Error('The device is full'))
      return encrypt.call(crypto.subtle, cipher, key, data)
    }
  })
  await close.click()
  await expect(letter).toBeHidden()

  // On a slow network the countdown comes first, and not again after the letter.
  deliverToggles = await holdRequests(page, TOGGLES)
  await page.reload()
  await expect(countdown).toBeVisible()
  deliverToggles()
  await expect(letter).toBeVisible()
  await close.click()
  await expect(letter).toBeHidden()
  await page.waitForTimeout(500)
  await expect(countdown).toBeHidden()

  // Nor do toggles that arrive after its dismissal bring it back.
  deliverToggles = await holdRequests(page, TOGGLES)
  await page.reload()
  await countdown.getByRole('button', { name: 'Dismiss' }).click()
  const toggles = page.waitForResponse(TOGGLES)
  deliverToggles()
  await toggles
  await page.waitForLoadState('networkidle')
  await expect(letter.or(countdown)).toBeHidden()
  const events = JSON.stringify(await services.control('GET', 'events'))
  expect(events.match(/VIEWED_DEP_LETTER/g)).toHaveLength(2)
})

test('a guest who uses a feature that needs an account is invited to create one', async ({
  page,
}) => {
  await expect(page.getByRole('button', { name: 'Go to Log In Page' })).toBeVisible()
  await dispatch(page, { type: 'RESET_AND_NAVIGATE', params: { route: 'AppStack' } })
  const home = page.getByRole('tab', { name: 'Bottom Menu Home Option' })
  await expect(home).toBeVisible()
  const checkIn = { type: 'CHECK_USER_INTO_EVENT', params: { event: { id: 3 } } }
  const nudge = page.getByRole('dialog', { name: 'Missing Out' })

  await dispatch(page, checkIn)
  await expect(nudge).toBeVisible()
  await page.mouse.click(195, 60)
  await nudge.getByRole('button', { name: 'Dismiss' }).click()
  await expect(nudge).toBeHidden()
  await expect(home).toBeVisible()

  await dispatch(page, checkIn)
  await nudge.getByRole('button', { name: 'Log In - Sign Up' }).click()
  await expect(page.getByRole('button', { name: 'Go to Log In Page' })).toBeVisible()
  await expect(home).toBeHidden()
})
