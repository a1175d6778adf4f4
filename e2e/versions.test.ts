import type { Page } from '@playwright/test'
import { expect, test } from './fixture.ts'

test.use({ alone: 'e2e/core/App.tsx' })

const dispatch = (page: Page, action: object) =>
  page.evaluate((given) => {
    const { store } = globalThis as unknown as { store: { dispatch(action: object): void } }
    store.dispatch(given)
  }, action)

async function signIn(page: Page, email: string) {
  const answer = await page.request.post('/backend/auth/auth/login', {
    data: { email, password: 'Passw0rd!' },
  })
  const { token, refresh_token: refreshToken } = (await answer.json()).data
  await dispatch(page, { type: 'LOGIN_LOCAL_SUCCESS', payload: { token, refreshToken } })
  await dispatch(page, { type: 'GET_LOGGED_IN_USER' })
  await dispatch(page, { type: 'RESET_AND_NAVIGATE', params: { route: 'AppStack' } })
}

test('an app that is too old leads to the stores and nowhere else', async ({
  page,
  phone,
  services,
}) => {
  await services.control('POST', 'answers', {
    method: 'GET',
    path: '/content/api/minimum-versions',
    body: { data: [{ minimumVersion: '99.0.0' }] },
  })
  await page.reload()
  await expect(page.getByRole('heading', { name: 'New Update Available' })).toBeVisible()

  await page.getByRole('link', { name: 'App Store' }).click()
  await expect(page.getByText('Are you sure you want to leave Vantor and go to')).toBeVisible()
  await page.getByRole('button', { name: 'Cancel' }).click()
  expect(await phone.log('open')).toEqual([])

  await page.getByRole('link', { name: 'Google Play' }).click()
  await page.getByRole('button', { name: 'Continue' }).click()
  await expect.poll(() => phone.log('open')).toMatchObject([{ where: 'system' }])
})

test('what a release brought is told, and analytics learns of the visit but not of the visitor', async ({
  page,
  services,
}) => {
  await signIn(page, 'recruiter@demo.test')
  const release = page.getByRole('heading', { name: 'Version 1.0' })
  await expect(async () => {
    await dispatch(page, { type: 'NAVIGATE', params: { route: 'WhatsNewPage' } })
    await expect(release).toBeVisible({ timeout: 1000 })
  }).toPass()
  await expect(page.getByRole('link', { name: 'Demo' }).first()).toBeVisible()

  const events = async () => JSON.stringify(await services.control('GET', 'events'))
  await expect.poll(events).toContain('"WhatsNewPage"')
  const told = await events()
  expect(told).toContain('"user-recruiter"')
  expect(told).not.toMatch(/demo\.test|eyJ|\d{10}|firstName|phone/)
})
