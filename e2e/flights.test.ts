/*
 * Drives the flight screens in a browser, from search to photos, following and training weeks.
 * Each test calls enter first, then opens a screen through dispatch or by pressing, and finds
 * things by role and visible text. Answers set on services replace the usual ones to play
 * failures; they have to be set before the step that sends the request.
 */
import { dispatch, enter, WITH_STORE } from './core/store.ts'
import { expect, test } from './fixture.ts'
import { press } from './phone.ts'
import { seriousFaults } from './seriousFaults.ts'

test.use({ alone: WITH_STORE })

/**
 * The outer params name the route, and the inner ones are handed to that route.
 */
const open = (route: string, params = {}) => ({ type: 'NAVIGATE', params: { route, params } })

test('a guest finds a flight and its photos, and is invited to sign in to follow it', async ({
  page,
  services,
}) => {
  await enter(page)
  await dispatch(page, open('BmtSearch'))
  const box = page.getByLabel('Search Flights', { exact: true })
  await box.fill('999')
  await expect(page.getByText('Flight 999 not found')).toBeVisible()
  // The number stays in the box: Enter and the button search for it again.
  const path = '/content/api/flights-v2'
  // Two failures are used up by the typed number and by Enter, so the third request, from the
  // button, gets the usual answer and opens the flight.
  await services.answer({ method: 'GET', path, status: 500, times: 2 })
  // The wait has to start together with the action: a response that came before it would be
  // missed.
  const failed = () => page.waitForResponse((response) => response.status() === 500)
  await Promise.all([failed(), box.fill('412')])
  await Promise.all([failed(), box.press('Enter')])
  await page.getByRole('button', { name: 'Search', exact: true }).click()
  const found = page.getByRole('button', { name: 'FOLLOW FLIGHT 412' })
  await found.waitFor()

  // A fourth digit is cut off, and must not open the same flight again.
  await press(page, 'BACK')
  // The caret goes behind the last digit, so that the 5 is typed as a fourth one.
  await box.press('End')
  await page.keyboard.type('5')
  await expect(box).toHaveValue('412')
  await expect(found).toBeHidden()
  await box.press('Enter')
  await found.click()
  await press(page, 'Dismiss')

  await press(page, 'Obstacle Course')
  // The loop presses at 60, 120 and 180. The last press can add only the 30 that remain of 210,
  // and then the button has to go.
  for (const shown of [60, 120, 180]) {
    await expect(page.getByText(`Viewing ${shown} of 210`)).toBeVisible()
    // As long as a finger's press, during which new rows must not move the button away.
    await page.getByRole('button', { name: 'Load More' }).click({ delay: 300 })
  }
  await expect(page.getByText('Viewing 210 of 210')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Load More' })).toBeHidden()
  // Photos far out of view are not kept drawn.
  await expect(page.getByRole('button', { name: 'Photo 31.', exact: true })).toHaveCount(0)

  await press(page, 'Previous Activity: Fitness Test')
  await expect(page.getByText('75 Items')).toBeVisible()
  await press(page, 'BACK')
  // One BACK leads to the flight, not to Obstacle Course: moving between activities adds no step
  // to go back through.
  await expect(page.getByRole('button', { name: 'FOLLOW FLIGHT 412' })).toBeVisible()
})

test('a member follows a flight, shares one of its photos and stops following', async ({
  page,
  phone,
}) => {
  await enter(page, 'dep')
  await dispatch(page, open('BmtSearch'))
  // Several buttons may match, and a click on more than one is an error, hence the first.
  await page
    .getByRole('button', { name: /^Flight 405/ })
    .first()
    .click()
  await press(page, 'FOLLOW FLIGHT 405')
  const following = page.getByRole('button', { name: 'FOLLOWING FLIGHT 405' })
  await expect(following).toBeVisible()
  const rules = { 'label-content-name-mismatch': { enabled: false } }
  expect(await seriousFaults(page, { rules })).toEqual([])

  await press(page, 'Arrival')
  await press(page, 'Photo 2.')
  await press(page, 'Share Photo')
  // The share may be logged after the press returns, so the log is polled. The list must hold
  // exactly one entry, and the space in the flight's name must be encoded as %20.
  await expect
    .poll(() => phone.log('share'))
    .toMatchObject([{ message: expect.stringContaining('/flightphoto/Flight%20405/Arrival/1/1') }])
  await press(page, 'Close Photo')
  await press(page, 'BACK')
  await following.click()
  await expect(page.getByRole('button', { name: 'FOLLOW FLIGHT 405' })).toBeVisible()
})

test('flights that were loaded stay without a network, and photos that failed are loaded again', async ({
  page,
  services,
}) => {
  await enter(page, 'general')
  await dispatch(page, open('BmtSearch'))
  const flight = page.getByRole('button', { name: /^Flight 412/ }).first()
  await flight.waitFor()
  // Without times this answer lasts until clearAnswers, which must therefore come before Try
  // Again.
  await services.answer({ method: 'GET', path: '/backend/photos/**', status: 400 })
  await flight.click()
  await expect(page.getByText('The photos could not be loaded')).toBeVisible()
  await services.clearAnswers()
  await press(page, 'Try Again')
  await expect(page.getByRole('button', { name: 'Arrival' })).toBeVisible()
  await press(page, 'BACK')

  await services.answer({ method: 'GET', path: '/content/api/**', status: 0 })
  // Going to another route first makes the search open anew while its requests fail, so what it
  // shows must have been kept from before.
  await dispatch(page, open('HomePage'), open('BmtSearch'))
  await expect(page.getByText('Recently Viewed')).toBeVisible()
  await press(page, 'Explore Example Flight')
  await expect(page.getByLabel('Photo 1 of 3, week 0.')).toBeVisible()
})

test('the list of flights stays where it was while one of them is open', async ({ page }) => {
  await enter(page, 'general')
  await page.getByRole('tab', { name: 'More' }).click()
  await page.getByRole('button', { name: /^Basic Military Training/ }).click()
  const overview = page.getByText('Overview', { exact: true })
  // Seen at the start, the overview proves by its absence at the end that the list did not jump
  // back to its top.
  await expect(overview).toBeInViewport()
  const flights = page.getByRole('button', { name: /^Flight/ })
  await flights.nth(3).scrollIntoViewIfNeeded()
  await flights.first().click()
  await press(page, 'BACK')
  // Waits until the list is back; the next check would also hold while the flight is still open.
  await expect(page.getByText('Recently Viewed')).toBeVisible()
  await expect(overview).not.toBeInViewport()
})

test('a flight opens without the training weeks when they cannot be loaded', async ({
  page,
  services,
}) => {
  // Set before entering, so that no earlier request can bring the weeks in.
  await services.answer({ method: 'GET', path: '/content/api/bmt-weeks', status: 500 })
  await enter(page)
  // The action carries only the id 3, so the 412 on the page has to be looked up.
  await dispatch(page, { type: 'SELECT_FLIGHT', params: { flight: { id: 3 } } })
  await expect(page.getByRole('button', { name: 'FOLLOW FLIGHT 412' })).toBeVisible()
  await expect(page.getByRole('button', { name: 'Arrival' })).toBeVisible()

  await press(page, 'Explore Basic Training by week. What to expect each week of training')
  await expect(page.getByText('The weeks could not be loaded')).toBeVisible()
  await services.clearAnswers()
  await press(page, 'Try Again')
  await expect(page.getByRole('tab', { name: 'Week 4' })).toBeVisible()
})

test('training weeks and officer modules show what happens in them', async ({ page }) => {
  await enter(page, 'general')
  await dispatch(page, open('AboutBMTPage'))
  await page.getByRole('tab', { name: 'Week 4' }).click()
  await expect(page.getByText('Obstacle course', { exact: true })).toBeVisible()
  await press(page, 'Play video')
  await expect(page.frameLocator('iframe').locator('video')).toBeVisible()
  await page.getByRole('tab', { name: 'Week 1' }).click()
  // Another week must remove the player altogether, as a frame that is merely hidden could play
  // on.
  await expect(page.locator('iframe')).toHaveCount(0)

  // The parameter alone selects the tab; nothing is pressed.
  await dispatch(page, open('OfficerTrainingSchoolPage', { activeModuleId: 2 }))
  await expect(page.getByRole('tab', { name: 'Development' })).toHaveAttribute(
    'aria-selected',
    'true',
  )
  await expect(page.getByText('Briefing skills')).toBeVisible()
})
