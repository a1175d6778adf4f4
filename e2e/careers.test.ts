/*
 * Follows careers from the category list to the single career, for a general user, a member, a
 * recruiter and a guest. Tests enter as one of them and then jump to a page by dispatching a
 * navigation action, while the steps under test are taken on the screen. Failures come from
 * cutting the phone's network or from prepared error replies, and the tests check that the page
 * recovers, by itself or with a retry.
 */
import type { Locator, Page } from '@playwright/test'
import { fill, openEditor, save } from './core/editor.ts'
import { dispatch, enter, WITH_STORE } from './core/store.ts'
import { expect, test } from './fixture.ts'
import { press } from './phone.ts'

test.use({ alone: WITH_STORE })

/** Scrolls to the end of a list, which draws its rows as they come into view. */
const scrollTo = (page: Page, last: Locator) =>
  expect(async () => {
    // One turn of the wheel is rarely enough, since further rows appear only after it. The short
    // limit of 200 ms makes a failed look cheap, and `toPass` turns the wheel again.
    await page.mouse.wheel(0, 3000)
    await expect(last).toBeInViewport({ timeout: 200 })
  }).toPass()

/**
 * Only builds the action, which `dispatch` then sends. The outer `params` name the route, and the
 * inner ones go to the page itself.
 */
const open = (route: string, params = {}) => ({ type: 'NAVIGATE', params: { route, params } })

test('careers are browsed page by page, and a liked one is still liked after a restart', async ({
  page,
  phone,
}) => {
  await enter(page, 'general')
  await dispatch(page, open('HomePage', { screen: 'HOME_TAB_ROUTES_CAREERS' }))
  await page.getByRole('button', { name: 'Learn More, Valdren Careers' }).click()
  await page.getByText('Aviation and Flight').click()

  // The category has 28 careers, of which the service sends 25 at a time.
  const more = page.getByRole('button', { name: 'More', exact: true }).filter({ visible: true })
  const last = page.getByRole('button', { name: /Category Button.* Weather Reconnaissance/ })
  await scrollTo(page, more)
  // This career is among the 28 - 25 = 3 that are still to come. Once they are loaded, the button
  // must go, as nothing is left to ask for.
  await expect(last).toHaveCount(0)
  await more.click()
  await expect(more).toHaveCount(0)
  await scrollTo(page, last)
  await last.click()

  await expect(page.getByText('You fly into what others avoid')).toBeVisible()
  await page.getByRole('button', { name: 'Star Outline' }).click()
  await expect(page.getByRole('button', { name: 'Star Filled' })).toBeVisible()
  await page.reload()
  // The app has to be drawn again before it can be sent to a page.
  await page.getByRole('tablist').last().waitFor()
  await dispatch(page, open('CareerPage', { slug: 'weather-reconnaissance' }))
  await expect(page.getByRole('button', { name: 'Star Filled' })).toBeVisible()
  await page.getByRole('button', { name: 'Share', exact: true }).click()
  await expect
    .poll(() => phone.log('share'))
    .toMatchObject([{ message: expect.stringContaining('weather-reconnaissance') }])
})

test('careers that are saved from the career guide are listed on the way back', async ({
  page,
}) => {
  await enter(page, 'dep')
  await dispatch(page, open('Career Guide'))
  await page.getByRole('tab', { name: 'Saved Careers' }).click()
  // The second round shows that the list also takes up a new career when it already has one.
  for (const slug of ['medic', 'pilot']) {
    await dispatch(page, open('CareerPage', { slug }))
    await press(page, 'Star Outline')
    // Going back before the star is filled could reach the list ahead of the change.
    await expect(page.getByRole('button', { name: 'Star Filled' })).toBeVisible()
    await press(page, 'BACK')
    await expect(page.getByLabel(`career-guide-item-${slug}`)).toBeVisible()
  }
})

test("a career's verdict follows the profile, and leads to the recruiter or the application", async ({
  page,
  phone,
}) => {
  test.slow()
  await openEditor(page, 'dep')
  const medic = open('CareerPage', { slug: 'medic' })
  await dispatch(page, medic)
  await expect(page.getByText('You are tentatively qualified for this career.')).toBeVisible()
  await page.getByRole('button', { name: 'Apply Now' }).click()
  // The log of opened addresses tells where each one went: this one must leave the app for the
  // browser.
  await expect
    .poll(() => phone.log('open'))
    .toMatchObject([{ url: expect.stringContaining('/site/referral'), where: 'browser' }])

  await openEditor(page)
  // The career asks for a General score of 44, so 12 fails that rule and no other. This is why
  // exactly one `Not passed` is expected below.
  await fill(page, 'General', '12')
  await save(page)
  // The verdict is read from the profile, so the career is opened again only after the change has
  // been confirmed.
  await expect(page.getByText('Profile Updated')).toBeVisible()
  await dispatch(page, medic)
  await expect(page.getByText('Contact your recruiter about this career.')).toBeVisible()
  await page.getByRole('button', { name: 'View Qualifications' }).click()
  await expect(page.getByLabel('Not passed')).toHaveCount(1)
  await expect(page.getByRole('button', { name: 'Contact Recruiter' }).last()).toBeVisible()

  // A reload of the category drops its careers' rules, without which everybody would qualify.
  await Promise.all([
    page.waitForResponse(/vdsc-qualifications/),
    dispatch(page, {
      type: 'SEARCH_CAREERS_BY_CATEGORY',
      params: { category: { id: 4, slug: 'health', title: 'Health Care' }, init: true },
    }),
  ])
})

test('what a lost network kept from loading is loaded when it is back', async ({ page, phone }) => {
  await enter(page, 'dep')
  await dispatch(page, open('ValdrenCareersPage'))
  await expect(page.getByText('Health Care')).toBeVisible()
  // The categories are loaded by now, so what fails is the request for the careers in one of them.
  await phone.set({ network: 'none' })
  await page.getByText('Health Care').click()
  await expect(page.getByText('The careers could not be loaded')).toBeVisible()
  // Nothing is pressed here: the return of the network alone has to bring the careers.
  await phone.set({ network: 'wifi' })
  const medic = page.getByRole('button', { name: /Category Button.* Medic/ })
  await expect(medic).toBeVisible()

  await phone.set({ network: 'none' })
  await medic.click()
  // The career's own text is shown without a network, while its rules need a request of their own
  // and stay away until the connection is back.
  await expect(page.getByText('Calm is a skill')).toBeVisible()
  const rule = page.getByText('General Score of 44')
  await expect(rule).toHaveCount(0)
  await phone.set({ network: 'wifi' })
  await expect(rule).toBeVisible()
})

test('a recruiter sees who of their members qualifies, after failed requests too', async ({
  page,
  services,
}) => {
  const fail = (path: string) => services.answer({ method: 'GET', path, status: 500 })
  await fail('/backend/user/users/*/connections')
  await fail('/content/api/vdr-careers-v2')
  await enter(page, 'recruiter')
  await dispatch(page, open('CareerPage', { slug: 'medic' }))
  const retry = page.getByRole('button', { name: 'Try Again', exact: true })
  // The button shows that the failure has reached the page. Clearing the replies sooner could let
  // the first load succeed.
  await retry.waitFor()
  await services.clearAnswers()
  // Now only the connections fail. The career itself loads on this retry, and the error moves to
  // the part about qualifications, which needs a second one.
  await fail('/backend/user/users/*/connections')
  await retry.click()
  await expect(page.getByText('The qualifications could not be loaded')).toBeVisible()
  await services.clearAnswers()
  await retry.click()
  await page.getByRole('button', { name: 'View My DEP Members' }).click()
  await expect(page.getByText('2 of your DEP members tentatively qualify')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Chat with Jonah Reyes' })).toBeVisible()
})

test('a guest is invited to log in, and their star stays empty', async ({ page }) => {
  await enter(page)
  await dispatch(page, open('CareerPage', { slug: 'pilot' }))
  await expect(page.getByText('Log in to see if you qualify for this career.')).toBeVisible()
  // The wait for the new window has to start before the click, or the window could open unnoticed.
  const [video] = await Promise.all([
    page.waitForEvent('popup'),
    page.getByRole('button', { name: 'Refueling at four hundred knots' }).click(),
  ])
  await video.close()
  await page.getByRole('button', { name: 'Star Outline' }).click()
  await expect(page.getByRole('dialog')).toBeVisible()
  // Checked after the dialog has appeared, because a count of zero would also hold before the tap
  // had any effect.
  await expect(page.getByRole('button', { name: 'Star Filled' })).toHaveCount(0)
})
