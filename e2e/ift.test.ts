import type { Page } from '@playwright/test'
import { callsOf, dispatch, enter, WITH_STORE } from './core/store.ts'
import { expect, test } from './fixture.ts'
import { press } from './phone.ts'

test.use({ alone: WITH_STORE })

const open = (page: Page, route: string, params = {}) =>
  dispatch(page, { type: 'NAVIGATE', params: { route, params }, meta: { globalLoad: false } })

/** Screens beneath hold the same steps. */
const step = (page: Page, name: string) =>
  page.getByLabel(new RegExp(`^${name}, order number`)).last()

async function startTest(page: Page) {
  await open(page, 'IftInstructionPage')
  await expect(page.getByRole('button', { name: 'Continue' })).toBeHidden()
  await page.getByRole('checkbox', { name: /I understand and accept the risks/ }).click()
  await press(page, 'Continue')
  await page.getByRole('combobox', { name: 'Career Field' }).selectOption('Combat Control')
  await expect(step(page, 'Pull-Ups')).toContainText('8')
  await press(page, 'Start Test')
}

/** Past the guard against double presses. */
const skip = async (page: Page) => {
  await page.clock.runFor(600)
  await press(page, 'Skip')
}

async function skipAll(page: Page) {
  for (let done = 0; done < 3; done++) {
    await skip(page)
    await page.getByLabel(/^Completed/).fill('1')
    await skip(page)
  }
  await skip(page)
}

test('a member takes the test, and the recruiter sees the results', async ({ page }) => {
  await enter(page, 'dep')
  await page.clock.install()
  await startTest(page)

  await expect(page.getByText('5 SEC')).toBeVisible()
  await page.clock.runFor(126_000)
  const count = page.getByLabel('Completed Pull-Ups')
  await expect(page.getByText('Completed Pull-Ups is required')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Skip' })).toBeDisabled()
  await count.pressSequentially('a1b2')
  await expect(count).toHaveValue('12')
  await skip(page)
  await expect(page.getByText('50+')).toBeVisible()

  // Breaking off loses the progress.
  await press(page, 'BACK')
  await press(page, 'Yes')
  await press(page, 'Start Test')
  await expect(page.getByText('8+')).toBeVisible()
  await expect(count).toBeHidden()
  for (const [exercise, reps] of [
    ['Pull-Ups', '9'],
    ['Sit-Ups', '49'],
    ['Push-Ups', '41'],
  ] as const) {
    await skip(page)
    await page.getByLabel(`Completed ${exercise}`).fill(reps)
    await skip(page)
  }
  await page.clock.runFor(619_990)
  await press(page, 'Finish RUN')

  await expect(step(page, 'Pull-Ups').getByLabel('Passed')).toBeVisible()
  await expect(step(page, 'Sit-Ups').getByLabel('Failed')).toBeVisible()
  await expect(step(page, '1.5-Mile Run')).toContainText(/Your Time10:(19|20)/)
  await press(page, 'IFT History')
  const date = page.getByRole('combobox', { name: 'Date' })
  await expect(date.getByRole('option')).toHaveCount(5)
  await expect(step(page, 'Sit-Ups')).toContainText('49')

  const attempts = await (await callsOf(page, 'recruiter@demo.test'))(
    '/user/users/user-dep/iftAttempts',
  )
  expect(attempts).toHaveLength(5)
})

test('a test that was taken without a network waits over a restart, and arrives once', async ({
  page,
  phone,
}) => {
  await enter(page, 'dep')
  await page.clock.install()
  await startTest(page)
  await phone.set({ network: 'none' })
  await skipAll(page)
  await expect(page.getByText('Your results will be saved when you are online')).toBeVisible()
  // The access token expires. The user is still signed in, and loses no results.
  await page.clock.fastForward('02:00:00')
  await page.getByRole('button', { name: 'IFT History', exact: true }).waitFor()
  await press(page, 'BACK')
  await expect(page.getByRole('button', { name: 'Start Test' })).toBeVisible()
  await expect(page.getByRole('button', { name: 'Go to IFT History' })).toBeVisible()

  await page.reload()
  await expect(page.getByRole('tab', { name: 'Bottom Menu Home Option' })).toBeVisible()
  await open(page, 'IftHistoryPage')
  const date = page.getByRole('combobox', { name: 'Date' })
  const unsent = date.getByRole('option', { name: /not sent yet/ })
  await expect(unsent).toHaveCount(1)
  await phone.set({ network: 'wifi' })
  await expect(unsent).toHaveCount(0)
  await expect(date.getByRole('option')).toHaveCount(5)
  const attempts = await (await callsOf(page, 'dep@demo.test'))('/user/users/user-dep/iftAttempts')
  expect(attempts).toHaveLength(5)
})

test('a guest confirms before starting and before leaving the results', async ({
  page,
  services,
}) => {
  await services.answer({ method: 'GET', path: '/**/ifts', status: 500, times: 1 })
  await enter(page)
  await page.clock.install()
  await open(page, 'IftInstructionPage')
  await page.getByText('Error getting IFT Requirements').click()
  // The next page loads them again.
  await startTest(page)
  await press(page, 'Yes')
  await skipAll(page)
  await expect(page.getByText('IFT Results')).toBeVisible()
  await expect(page.getByRole('button', { name: 'IFT History' })).toBeHidden()
  await press(page, 'BACK')
  await press(page, 'No')
  await press(page, 'BACK')
  await press(page, 'Yes')
  await expect(page.getByRole('button', { name: 'Start Test' })).toBeVisible()
})

test("a recruiter looks through a recruit's attempts", async ({ page }) => {
  await enter(page, 'recruiter')
  await open(page, 'IftRecruiterPage', { userId: 'user-dep' })
  const date = page.getByRole('combobox', { name: 'Date' })
  // Three days and the placeholder: of two attempts on one day, the later counts.
  await expect(date.getByRole('option')).toHaveCount(4)
  await expect(step(page, 'Pull-Ups')).toContainText('Your Reps8')
  await date.selectOption({ index: 3 })
  await expect(step(page, 'Pull-Ups')).toContainText('Your Reps4')
  await open(page, 'IftRecruiterPage', { userId: 'user-lena' })
  await expect(page.getByText('Recruit Has No IFT Attempts Available')).toBeVisible()
})
