import type { Page } from '@playwright/test'
import { navigate } from './core/places.ts'
import { enter, WITH_STORE } from './core/store.ts'
import { expect, test } from './fixture.ts'
import { press } from './phone.ts'
import type { Services } from './services.ts'

test.use({ alone: WITH_STORE })

interface Report {
  level: string
  message: string
  screen?: string
}

const reports = (services: Services) => services.control<Report[]>('GET', 'reports')

const fail = (page: Page, message: string) =>
  page.evaluate((text) => {
    setTimeout(() => {
      throw new Error(text)
    })
  }, message)

test('errors and feedback are reported once each', async ({ page, services }) => {
  // Before the first screen, and so before the client of error reporting has loaded.
  await page.addInitScript(() =>
    document.addEventListener('DOMContentLoaded', () => {
      throw new Error('Early')
    }),
  )
  await page.reload()
  await enter(page, 'general')
  await page.route('**/SettingsPage-*.js', async (route) => {
    const response = await route.fetch()
    const failure = '(()=>{throw Error("Not drawn")})()'
    const body = (await response.text()).replace('"Send Feedback"', failure)
    await route.fulfill({ response, body })
  })
  await navigate(page, 'SettingsPage')
  await expect(page.getByRole('alert')).toContainText('Something went wrong')
  await fail(page, 'Thrown')
  await page.evaluate(() => void Promise.reject(new Error('Rejected')))

  await navigate(page, 'SubmitFeedbackPage')
  await page.getByLabel('Feedback Type').selectOption('Issue')
  await page.getByLabel('Feedback', { exact: true }).fill('No cake')
  await press(page, 'Submit Feedback')
  await expect.poll(() => reports(services)).toHaveLength(5)
  expect(await reports(services)).toMatchObject([
    { level: 'error', message: 'Early' },
    { level: 'error', message: 'Not drawn', screen: 'SettingsPage' },
    { level: 'error', message: 'Thrown', screen: 'SettingsPage' },
    { level: 'error', message: 'Rejected', screen: 'SettingsPage' },
    { level: 'info', message: '[issue]: No cake', screen: 'SubmitFeedbackPage' },
  ])
})

test('errors without a network are reported after a restart', async ({
  page,
  context,
  services,
}) => {
  await fail(page, 'Online')
  await expect.poll(() => reports(services)).toHaveLength(1)
  await context.setOffline(true)
  for (const message of ['First', 'Second']) await fail(page, message)
  const kept = () =>
    page.evaluate(async () => {
      const names = (await indexedDB.databases()).map(({ name }) => name)
      if (!names.includes('sentry-offline')) return 0
      const open = indexedDB.open('sentry-offline')
      await new Promise((resolve) => open.addEventListener('success', resolve))
      const count = open.result.transaction('queue').objectStore('queue').count()
      await new Promise((resolve) => count.addEventListener('success', resolve))
      open.result.close()
      return count.result
    })
  await expect.poll(kept).toBe(2)
  await page.close()

  await context.setOffline(false)
  await (await context.newPage()).goto('/')
  await expect.poll(() => reports(services)).toHaveLength(3)
})
