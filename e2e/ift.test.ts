/*
 * Takes the app through a test of exercises and its results as a member, as a guest, and as a
 * recruiter who looks on. The first two install a fake clock in the page after entering, so that
 * the member's test can let minutes pass at once. `step` finds one exercise among the results, and
 * `skip` moves on from the one on show.
 */
import { chooseTest, skip, skipAll, step } from './core/members.ts'
import { callsOf, enter, open, WITH_STORE } from './core/store.ts'
import { expect, test } from './fixture.ts'
import { press } from './phone.ts'

test.use({ alone: WITH_STORE })

test('a member takes the test, and the recruiter sees the results', async ({ page }) => {
  await enter(page, 'dep')
  // Starts at the real time, so the attempt is dated today. From here on `runFor` fires the page's
  // timers without waiting for them.
  await page.clock.install({ time: Date.now() })
  await chooseTest(page)
  await press(page, 'Start Test')

  await expect(page.getByText('5 SEC')).toBeVisible()
  // 126 seconds lead past the countdown and the exercise to the field for the count.
  await page.clock.runFor(126_000)
  const count = page.getByLabel('Completed Pull-Ups')
  await expect(page.getByText('Completed Pull-Ups is required')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Skip' })).toBeDisabled()
  // Typed key by key, letters included: of `a1b2` only 12 may stay.
  await count.pressSequentially('a1b2')
  await expect(count).toHaveValue('12')
  await skip(page)
  await expect(page.getByText('50+')).toBeVisible()

  // Breaking off loses the progress.
  await press(page, 'BACK')
  await press(page, 'Yes')
  await press(page, 'Start Test')
  // The goal of the first exercise again, after `50+` had shown the second.
  await expect(page.getByText('8+')).toBeVisible()
  await expect(count).toBeHidden()
  // The first `skip` of a round leads from the exercise to its field, the second from there to the
  // next exercise. With 9 the Pull-Ups pass their `8+`; with 49 the Sit-Ups miss their `50+` by
  // one.
  for (const [exercise, reps] of [
    ['Pull-Ups', '9'],
    ['Sit-Ups', '49'],
    ['Push-Ups', '41'],
  ] as const) {
    await skip(page)
    await page.getByLabel(`Completed ${exercise}`).fill(reps)
    await skip(page)
  }
  // Ten minutes of running. The seconds are left open below, because the clock also moves between
  // the steps.
  await page.clock.runFor(600_000)
  await press(page, 'Finish RUN')

  await expect(step(page, 'Pull-Ups').getByLabel('Passed')).toBeVisible()
  await expect(step(page, 'Sit-Ups').getByLabel('Failed')).toBeVisible()
  await expect(step(page, '1.5-Mile Run')).toContainText(/Your Time10:\d\d/)
  await press(page, 'IFT History')
  const date = page.getByRole('combobox', { name: 'Date' })
  // Four days and the placeholder, while the service holds five attempts: two of them share a day.
  await expect(date.getByRole('option')).toHaveCount(5)
  await expect(step(page, 'Sit-Ups')).toContainText('49')

  // Read with the recruiter's account, which shows that the attempt has reached the service.
  const attempts = await (await callsOf(page, 'recruiter@demo.test'))(
    '/user/users/user-dep/iftAttempts',
  )
  expect(attempts).toHaveLength(5)
})

test('a guest confirms before starting and before leaving the results', async ({
  page,
  services,
}) => {
  // Fails once, so the first request meets the error and the next one gets through.
  await services.answer({ method: 'GET', path: '/**/ifts', status: 500, times: 1 })
  await enter(page)
  await page.clock.install({ time: Date.now() })
  await open(page, 'IftInstructionPage')
  await page.getByText('Error getting IFT Requirements').click()
  // The next page loads them again.
  await chooseTest(page)
  await press(page, 'Start Test')
  await press(page, 'Yes')
  await skipAll(page)
  await expect(page.getByText('IFT Results')).toBeVisible()
  await expect(page.getByRole('button', { name: 'IFT History' })).toBeHidden()
  await press(page, 'BACK')
  // `No` must leave the results standing, so that the second `BACK` asks again.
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
  // Counted from 0, this is the last of the four options: another day, with 4 repetitions instead
  // of 8.
  await date.selectOption({ index: 3 })
  await expect(step(page, 'Pull-Ups')).toContainText('Your Reps4')
  await open(page, 'IftRecruiterPage', { userId: 'user-lena' })
  await expect(page.getByText('Recruit Has No IFT Attempts Available')).toBeVisible()
})
