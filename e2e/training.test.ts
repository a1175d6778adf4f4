import type { Page } from '@playwright/test'
import questions from '../local/seed/content/questions.ts'
import { dayAsNumber } from '../local/seed/dates.ts'
import { fill } from './core/editor.ts'
import { endVideo } from './core/members.ts'
import { test } from './core/severalPhones.ts'
import { callsOf, dispatch, enter, WITH_STORE } from './core/store.ts'
import { expect } from './fixture.ts'
import { Phone, press } from './phone.ts'

test.use({ alone: WITH_STORE })

const open = (route: string, params = {}) => ({ type: 'NAVIGATE', params: { route, params } })

test('a link opens in the app, and one to a foreign host after a question', async ({
  page,
  phone,
}) => {
  await enter(page, 'dep')
  await dispatch(page, open('OtherLinksPage'))
  await page.getByText('Pay tables').click()
  await expect
    .poll(() => phone.log('open'))
    .toMatchObject([{ url: expect.stringContaining('/site/service/pay'), where: 'browser' }])

  await page.getByText('Crisis line').click()
  await page.getByRole('button', { name: 'Cancel' }).click()
  await page.getByText('Crisis line').click()
  await page.getByRole('button', { name: 'Continue' }).click()
  await expect.poll(() => phone.log('open')).toHaveLength(2)
})

const MILITARY_TIME = {
  selectedCategory: { categorySlug: 'militaryTime', displayName: 'MILITARY TIME' },
}

/** Ends the app and starts it again, on this screen. */
async function restart(page: Page, account: 'dep' | undefined, route: string, params = {}) {
  await page.reload()
  if (account) await page.getByRole('tablist').last().waitFor()
  else await enter(page)
  await dispatch(page, open(route, params))
}

for (const account of ['dep', undefined] as const)
  test(`what ${account ? 'a member' : 'a guest'} has half done is there after a restart`, async ({
    page,
  }) => {
    await enter(page, account)
    await dispatch(page, open('PackingListPage'))
    await press(page, 'Papers')
    const card = page.getByRole('checkbox', { name: 'Your recruiter packet' })
    await card.click()
    await expect(card).toBeChecked()

    // Before the tick is saved.
    await restart(page, account, 'PersonalFinancesPage')
    const todo = page.getByRole('checkbox', { name: 'Set up automatic payments' })
    await todo.click()
    await page.getByRole('tab', { name: 'BANKING AND BILLS' }).click()
    await press(page, 'PAYING BILLS WHILE IN TRAINING')
    await expect(todo.last()).toBeChecked()

    await restart(page, account, 'PackingListPage')
    await press(page, 'Papers')
    await expect(card).toBeChecked()

    await dispatch(page, open('FlashCardsPage', MILITARY_TIME))
    await page.getByText('CARD 1/7').first().waitFor()
    await press(page, 'Learned Button')
    await page.getByText('CARD 2/7').first().waitFor()
    await restart(page, account, 'FlashCardsPage', MILITARY_TIME)
    await expect(page.getByText('CARD 1/6').first()).toBeVisible()

    // A guest's completion of a training could not be saved.
    await dispatch(page, open('DepMenuPage'))
    await expect(page.getByText('items packed')).toBeVisible()
    await expect(page.getByText('program training completed')).toHaveCount(account ? 1 : 0)
    if (!account) return

    const call = await callsOf(page, 'dep@demo.test')
    const record = () => call('/user/users/user-dep/info/training')
    await expect.poll(record, { timeout: 15_000 }).toMatchObject({
      packingList: expect.arrayContaining(['underwear', 'your-recruiter-packet']),
      financeList: expect.arrayContaining(['banking-1', 'bills-2']),
    })
  })

test('the same flash card stays in front while the phone is unfolded and folded', async ({
  page,
}) => {
  await enter(page)
  await dispatch(page, open('FlashCardsPage', MILITARY_TIME))
  const card = (number: number) => page.getByText(new RegExp(`^card ${number}/7$`, 'i')).first()
  const isInFront = async (number: number) => {
    await expect(card(number)).toBeInViewport({ ratio: 1 })
    // While the row glides, the buttons still belong to the card before.
    await expect(page.locator('[aria-label="Card Count"]:not([inert] *)')).toHaveText(
      new RegExp(`^card ${number}/7$`, 'i'),
    )
    for (const other of [number - 1, number + 1]) await expect(card(other)).not.toBeInViewport()
  }
  for (const number of [1, 2, 3, 4, 5, 6, 7]) {
    await isInFront(number)
    for (const width of number < 5 ? [] : [840, 390]) {
      await page.setViewportSize({ width, height: 844 })
      // The row may still be on its way.
      await page.waitForTimeout(500)
      await isInFront(number)
    }
    if (number < 7) await press(page, 'Keep Practicing Button')
  }
})

test('a quiz counts first picks, shows them at its end and starts anew', async ({
  page,
  services,
}) => {
  await enter(page, 'dep')
  await services.answer({ method: 'GET', path: '/content/**/questions', status: 500, times: 1 })
  await dispatch(page, open('QuizMenuPage'))
  await expect(page.getByText('The questions could not be loaded')).toBeVisible()
  await press(page, 'Try Again')
  await page.getByRole('button', { name: 'Core Values' }).waitFor()
  // Each reload of the user's data empties the questions.
  await dispatch(page, { type: 'AWAITING_TRAINING_INIT_STATE_SUCCESS', payload: {} })
  await press(page, 'Core Values')
  for (const number of [1, 2, 3, 4, 5]) {
    await page.getByText(`QUESTION ${number}/5`).waitFor()
    const texts = await page.locator('body').innerText()
    const asked = questions.find(({ question }) => texts.includes(question))
    const right = asked?.choices[asked.answer] ?? ''
    const wrong = asked?.choices.find((choice) => choice !== right) ?? ''
    if (number === 1) await press(page, wrong)
    await press(page, right)
  }
  await expect(page.getByText('ALL DONE!')).toBeVisible()
  await expect(page.getByLabel('Number Correct')).toHaveText('4/5')

  await press(page, 'Take This Quiz Again Button')
  await expect(page.getByText('0 Correct / 0 Incorrect')).toBeVisible()
  await press(page, 'BACK')
  await expect(page.getByText('Most Recent Score: 4 / 5')).toBeVisible()
})

test('the video of a training goes on after a look at another tab', async ({ page }) => {
  await enter(page, 'dep')
  await dispatch(page, open('ProgramTrainingLandingPage'))
  await press(page, 'TRPV Training Button')
  await press(page, 'Watch Video Button')
  const video = page.frameLocator('[title="Video"]').locator('video')
  const position = () => video.evaluate((element: HTMLVideoElement) => element.currentTime)
  await press(page, 'Play video')
  await video.evaluate((element: HTMLVideoElement) => {
    element.currentTime = 5
  })
  await expect.poll(position).toBeGreaterThan(7)
  await page.getByRole('tab', { name: 'Bottom Menu Home Option' }).click()
  await expect(video).toHaveCount(0)
  await page.getByRole('tab', { name: 'Bottom Menu More Option' }).click()
  await press(page, 'Play video')
  await expect.poll(position).toBeGreaterThan(5)
  expect(await position()).toBeLessThan(10)
})

test('a training and a recruiter that could not be read are not called missing', async ({
  page,
  services,
}) => {
  for (const path of ['programTraining', 'connections'])
    await services.answer({ method: 'GET', path: `/backend/user/users/*/${path}`, status: 403 })
  await enter(page, 'dep')
  await dispatch(page, open('DepMenuPage'))
  await expect(page.getByText('–/1')).toBeVisible()
  await expect(page.getByText('items packed')).toBeVisible()
  await expect(page.getByText('No Recruiter Assigned')).toBeHidden()
  await services.clearAnswers()
  await page.getByRole('tab', { name: 'Bottom Menu Home Option' }).click()
  await page.getByRole('tab', { name: 'Bottom Menu More Option' }).click()
  await expect(page.getByText('VDX - Whitlock')).toBeVisible()
})

test('a required training is complete once its video was watched and a name confirms it', async ({
  page,
  services,
}) => {
  await enter(page, 'dep')
  await dispatch(page, open('ProgramTrainingLandingPage'))
  await press(page, 'TRPV Training Button')
  await press(page, 'Watch Video Button')
  await press(page, 'BACK')
  await press(page, 'No')

  // As for an expired access token: it is renewed, and the completion sent again.
  const path = '/backend/user/users/*/programTraining'
  await services.answer({ method: 'POST', path, status: 401, times: 1 })
  await endVideo(page)
  await press(page, 'No')

  const verify = page.getByRole('button', { name: 'Verify & Complete Training' })
  await verify.click()
  await expect(verify).toBeVisible()
  // The repeated save of the video would use up the failure below.
  await expect(page.getByTestId('training-complete')).toBeVisible()
  await page.getByPlaceholder('Enter your full name').fill('Jonah Reyes')
  await services.answer({ method: 'POST', path, status: 403, times: 1 })
  await verify.click()
  await expect(page.getByText('Your progress was not saved. Please try again.')).toBeVisible()

  await press(page, 'Complete Training Button')
  await page.getByPlaceholder('Enter your full name').fill('Jonah Reyes')
  await verify.click()
  await expect(page.getByText("You've completed TRPV Training.")).toBeVisible()
  await press(page, 'Back to Training Button')
  await expect(page.getByLabel('Program Complete')).toBeVisible()
})

test('the landing page adds the first day to the calendar and reaches the recruiter', async ({
  page,
  phone,
}) => {
  await enter(page, 'dep')
  await dispatch(page, open('DepMenuPage'))
  await press(page, 'Add BMT Start Date to Calendar')
  await expect(page.getByText('Added BMT Start Date to your calendar')).toBeVisible()
  await press(page, 'Add BMT Start Date to Calendar')
  await press(page, 'View DEP Letter')
  // The home page beneath may show it too.
  await expect(page.getByTestId('DepLetter').last()).toBeVisible()
  await page.getByTestId('ModalClose').last().click()
  await press(page, 'Contact Your Recruiter')
  await press(page, 'Call')
  await expect
    .poll(() => phone.log('open'))
    .toMatchObject([{ url: expect.stringMatching(/^tel:\d+$/), where: 'system' }])
  expect(await phone.log('calendar')).toHaveLength(1)
})

test('a recording stops when its tab, its page or the app is left', async ({ page, phone }) => {
  await enter(page, 'dep')
  await dispatch(page, open('FacingMovementsPage'))
  const sounds = async () =>
    (await phone.log('sound')).map(({ name, action }) => `${action} ${name}`)
  await press(page, 'Audio Button')
  await expect.poll(sounds).toEqual(['play leftFace'])
  await page.getByRole('tab', { name: 'About Face' }).click()
  await expect.poll(sounds).toEqual(['play leftFace', 'stop leftFace'])
  await press(page, 'Audio Button')
  await expect.poll(async () => (await sounds()).at(-1)).toBe('play aboutFace')
  await page.getByRole('tab', { name: 'Bottom Menu Home Option' }).click()
  await expect.poll(async () => (await sounds()).at(-1)).toBe('stop aboutFace')

  await dispatch(page, open('SalutePage'))
  const button = page.getByRole('button', { name: 'Audio Button' }).last()
  await button.click()
  await expect.poll(async () => (await sounds()).at(-1)).toBe('play salute')
  await phone.set({ app: 'background' })
  await expect.poll(async () => (await sounds()).at(-1)).toBe('stop salute')
  await phone.set({ app: 'active' })
  await expect(button).toHaveAttribute('aria-pressed', 'false')
  await button.click()
  await expect.poll(async () => (await sounds()).at(-1)).toBe('play salute')
  await dispatch(page, open('RanksPage'))
  await expect.poll(async () => (await sounds()).at(-1)).toBe('stop salute')
})

for (const [record, fault] of [
  ['that could not read the record', { status: 500 }],
  ['whose record comes late', { delay: 5000 }],
] as const)
  test(`a tick right after a start ${record} keeps what another device saved`, async ({
    page,
    services,
  }) => {
    const path = '/user/users/user-dep/info/training'
    const call = await callsOf(page, 'dep@demo.test')
    const data = await call(path, 'PUT', { packingList: ['soap-in-a-box'] })
    const answer = { method: 'GET', path: `/backend${path}`, times: 1, body: { data } }
    await services.answer({ ...answer, ...fault })
    await enter(page, 'dep')
    await dispatch(page, open('PackingListPage'))
    await press(page, 'Papers')
    const card = page.getByRole('checkbox', { name: 'Your recruiter packet' })
    await card.click()
    await expect
      .poll(async () => (await call(path)).packingList, { timeout: 20_000 })
      .toEqual(expect.arrayContaining(['soap-in-a-box', 'your-recruiter-packet']))
    await expect(card).toBeChecked()
  })

test('two phones of one member keep what each has saved, and follow a new start date', async ({
  phoneOf,
}) => {
  const old = await phoneOf('dep')
  const recent = await phoneOf('dep')
  const path = '/user/users/user-dep/info/training'
  const call = await callsOf(old, 'dep@demo.test')

  const pack = async (phone: Page, name: string) => {
    await dispatch(phone, open('PackingListPage'))
    await press(phone, 'Papers')
    await phone.getByRole('checkbox', { name }).click()
  }
  const packed = async () => (await call(path)).packingList
  await pack(recent, 'Your recruiter packet')
  await expect.poll(packed).toContain('your-recruiter-packet')
  await pack(old, 'Social Security card')
  await expect.poll(packed).not.toContain('social-security-card')
  expect(await packed()).toContain('your-recruiter-packet')
  await expect(old.getByRole('checkbox', { name: 'Your recruiter packet' })).toBeChecked()

  await dispatch(old, open('FitnessPlanSelectionPage'))
  await press(old, '14-Week Training Schedule')
  await press(old, 'Training Schedule Button')
  // The week is completed on one phone, and a workout of it only opened on the other.
  await call(path, 'PUT', { newWeek: 4 })
  await press(old, 'Continue Workout')
  await old.getByRole('button', { name: 'MARK AS COMPLETE' }).waitFor()
  await press(old, 'BACK')
  await expect(old.getByLabel('Fitness Plan')).toHaveText('WEEK 4 FITNESS PLAN')
  expect((await call(path)).currentWorkoutWeek).toBe(4)

  const score = async (phone: Page) => {
    await dispatch(phone, open('PTCalculatorPage'))
    const body = { Age: '25', Gender: 'Male', Waist: '38' }
    const results = { 'Run Time Minutes': '12', 'Run Time Seconds': '00' }
    const counts = { 'Push Ups': '50', 'Sit Ups': '50' }
    for (const [name, text] of Object.entries({ ...body, ...results, ...counts }))
      await fill(phone, name, text)
    await press(phone, 'Calculate Score')
    await expect(phone.getByLabel('Total Score')).toBeVisible()
  }
  const scores = async () => (await call(path)).ptHistory.length
  await score(recent)
  await expect.poll(scores).toBe(3)
  await score(old)
  await expect.poll(scores).toBe(4)

  await call(path, 'PUT', { trainingStartDate: dayAsNumber(31) })
  const reloaded = old.waitForResponse((answer) => answer.url().endsWith(path))
  await new Phone(old).leaveBriefly()
  await reloaded
  await expect(old.getByLabel('Total Score')).toBeVisible()
  await dispatch(old, open('DepMenuPage'))
  await expect(old.getByText('30 DAYS UNTIL BMT')).toBeVisible()
})
