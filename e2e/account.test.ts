import { expect, test } from './fixture.ts'
import { dispatch, enterAs, navigate } from './store.ts'

test.use({ alone: 'e2e/profile/App.tsx' })

interface Mail {
  to: string
  subject: string
}

test('a role is asked for by mail, and again', async ({ page, services }) => {
  await enterAs(page, 'manager')
  await navigate(page, 'SettingsPage')
  await page.getByRole('button', { name: 'Role Request' }).click()
  const request = page.getByRole('button', { name: 'Request Role Button' })
  await services.control('POST', 'answers', { method: 'POST', path: '/backend/**', status: 500 })
  await request.click()
  await expect(page.getByText('Error sending a role request email')).toBeVisible()
  await expect(request).toHaveText('Request Role')

  await services.control('DELETE', 'answers')
  await request.click()
  await expect(page.getByLabel('Subheader')).toContainText(
    'An email has been sent to ruth.calloway@demo.test',
  )
  await page.reload()
  await navigate(page, 'RoleRequestPage')
  await expect(request).toHaveText('Resend Email')
  await request.click()
  const mails = () => services.control<Mail[]>('GET', 'outbox')
  await expect
    .poll(async () => (await mails()).map(({ to }) => to))
    .toEqual(['ruth.calloway@demo.test', 'ruth.calloway@demo.test'])
})

test('an account is deleted with its password alone, and is gone', async ({ page, services }) => {
  await enterAs(page, 'general')
  await navigate(page, 'SettingsPage')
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
  await page.getByRole('button', { name: 'Cancel' }).click({ trial: true })
  await services.control('POST', 'answers', {
    method: 'POST',
    path: '/backend/user/users/deleteUser',
    status: 0,
    times: 1,
  })
  await last.click()
  await expect(page.getByText('Could not delete profile')).toBeVisible()
  await last.click()
  await expect(page.getByText('You have successfully logged out.')).toBeVisible()
  const answer = await page.request.post('/backend/auth/auth/login', {
    data: { email: 'general@demo.test', password: 'Passw0rd!' },
  })
  expect((await answer.json()).data).toEqual({ auth: false })
})

test('a password is changed by whoever knows the old one', async ({ page }) => {
  await enterAs(page, 'unit')
  await navigate(page, 'SettingsPage')
  await page.getByRole('button', { name: 'Update Password' }).click()
  const old = page.getByLabel('Old Password')
  const update = page.getByRole('button', { name: 'Update Password' })
  await old.fill('wrong')
  await page.getByLabel('New Password', { exact: true }).fill('N3w-secret')
  await page.getByLabel('Confirm New Password').fill('N3w-secre')
  await expect(page.getByText('Confirm New Password does not match')).toBeVisible()
  await page.getByLabel('Confirm New Password').fill('N3w-secret')
  await update.click()
  await expect(page.getByText('The old password is not correct')).toBeVisible()

  await old.fill('Passw0rd!')
  await update.click()
  await expect(page.getByText('Password Successfully Updated')).toBeVisible()
  await expect(page.getByRole('heading', { name: 'Settings' })).toBeVisible()
  const answer = await page.request.post('/backend/auth/auth/login', {
    data: { email: 'unit@demo.test', password: 'N3w-secret' },
  })
  expect((await answer.json()).data.auth).toBe(true)
})

test('the letter shows itself until the device knows that it was closed', async ({
  page,
  services,
}) => {
  const letter = page.getByTestId('DepLetter')
  const close = page.getByTestId('ModalClose')
  await enterAs(page, 'dep')
  await expect(letter).toBeVisible()
  await page.evaluate(() => {
    crypto.subtle.encrypt = () => Promise.reject(new Error('The device is full'))
  })
  await close.click()
  await expect(letter).toBeHidden()

  await page.reload()
  await expect(letter).toBeVisible()
  await page.getByTestId('Download PDF').click()
  await close.click()
  await expect(letter).toBeHidden()
  await page.reload()
  await expect(page.getByRole('button', { name: 'View DEP Letter' })).toBeVisible()
  await page.waitForLoadState('networkidle')
  await expect(letter).toBeHidden()
  await page.getByRole('button', { name: 'View DEP Letter' }).click()
  await expect(letter).toBeVisible()

  const events = await services.control<{ event_type?: string }[]>('GET', 'events')
  expect(JSON.stringify(events).match(/VIEWED_DEP_LETTER/g)).toHaveLength(2)
})

test('a guest who tries what needs an account is asked to get one', async ({ page }) => {
  await expect(page.getByLabel('App Loading')).toBeHidden()
  await dispatch(page, { type: 'RESET_AND_NAVIGATE', params: { route: 'AppStack' } })
  const home = page.getByRole('button', { name: 'View DEP Letter' })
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
  await expect(nudge).toBeHidden()
  await expect(home).toBeHidden()
})
