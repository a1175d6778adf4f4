/*
 * Follows events from the map to the calendar, a visit and a rating, and explores the training
 * base. Screens are opened by a navigation action sent to the store instead of through the menus.
 * What reaches the phone, such as calendar entries and opened addresses, is read from its log, and
 * what was saved is asked from the service through `callsOf`.
 */
import { callsOf, dispatch, enter, WITH_STORE } from './core/store.ts'
import { expect, test } from './fixture.ts'

test.use({ alone: WITH_STORE })

/**
 * The outer `params` belong to the action; the inner ones go to the screen.
 */
const open = (route: string, params = {}) => ({ type: 'NAVIGATE', params: { route, params } })

test('an event is found near a zip code, put into the calendar once, and checked into', async ({
  page,
  phone,
}) => {
  await enter(page, 'general')
  await dispatch(page, open('HomePage', { screen: 'HOME_TAB_ROUTES_EVENTS' }))
  // Any search closes the tray when it starts, that for the first events too.
  await expect(page.getByRole('button', { name: / Event, / }).first()).toBeVisible()
  await page.getByRole('button', { name: 'Set Search Filters' }).click()
  await page.getByPlaceholder('Zip Code').filter({ visible: true }).fill('45202')
  await page.getByRole('button', { name: 'Apply' }).filter({ visible: true }).click()
  const map = page.getByRole('region', { name: 'Map of Events' })
  // Pins of one town overlap, so this one is pressed by keyboard.
  await map.getByRole('button', { name: 'Riverfront Air Show' }).press('Enter')
  const airShow = page.getByRole('button', { name: /Event, Riverfront Air Show/ })
  await expect(airShow).toBeInViewport()
  // An event that the zip code leaves out must have lost its pin.
  await expect(map.getByRole('button', { name: 'Women in Flight' })).toHaveCount(0)

  await airShow.click()
  const date = page.getByRole('button', { name: /3:00PM|\d:\d\d[AP]M/ }).first()
  await date.click()
  await expect(page.getByText('Added Riverfront Air Show to your calendar')).toBeVisible()
  await date.click()
  const calendarRequests = async () =>
    (await phone.log('ask')).filter(({ permission }) => permission === 'calendar')
  // Waits until the second press has asked for permission too. Without that, the single calendar
  // entry could be counted before the press had its chance to add another.
  await expect.poll(calendarRequests).toHaveLength(2)
  expect(await phone.log('calendar')).toHaveLength(1)

  const call = await callsOf(page, 'general@demo.test')
  const visits = async () =>
    (await call('/user/users/user-general/events')).map(({ eventId }: never) => eventId)
  await page.getByRole('button', { name: 'Going?' }).click()
  // `exact` matters, as `Going` is also part of `Going?`.
  await expect(page.getByRole('button', { name: 'Going', exact: true })).toBeVisible()
  // Read once, without polling: when the button changes, the service must already know of the
  // visit.
  expect(await visits()).toContain('events_7')
  await page.getByRole('button', { name: 'Going', exact: true }).click()
  await expect(page.getByRole('button', { name: 'Going?' })).toBeVisible()
  expect(await visits()).not.toContain('events_7')
})

test('past events are rated one after the other', async ({ page }) => {
  await enter(page, 'student')
  const modal = page.getByRole('dialog', { name: 'Event Rating' })
  await expect(modal.getByText('How was the Campus Career Fair?')).toBeVisible()
  await modal.getByRole('radio', { name: '4 stars' }).click()
  await modal.getByRole('button', { name: 'Submit Rating' }).click()
  await expect(page.getByText('Thanks for submitting your rating')).toBeVisible()
  await expect(modal).toHaveCount(0)
  const call = await callsOf(page, 'student@demo.test')
  // Arrays are compared in length, so the student has this one event and no other.
  expect(await call('/user/users/user-student/events')).toMatchObject([
    { eventId: 'events_4', rating: 4, attended: true },
  ])
})

test('the training base can be explored from point to point', async ({ page, phone }) => {
  await enter(page, 'dep')
  await dispatch(page, open('BrennickPage'))
  await page
    .getByRole('region', { name: 'Map of Events' })
    .getByRole('button', { name: 'Band Hall' })
    .click()
  // Either text may be there at this point. `first` keeps the click from failing when both are.
  await page
    .getByText('Rehearsals are open')
    .or(page.getByText(/The band practises/))
    .first()
    .click()
  await expect(page.getByText('Rehearsals are open')).toBeVisible()
  await page.getByRole('button', { name: 'Get Directions' }).click()
  // Again two ways on: a question to confirm, or the overview at once.
  await page
    .getByRole('button', { name: 'Continue' })
    .or(page.getByText('Overview'))
    .first()
    .click()
  // The street is percent-encoded in the address, `%20` being a space.
  await expect
    .poll(() => phone.log('open'))
    .toMatchObject([{ url: expect.stringContaining('31%20Parade%20Avenue'), where: 'system' }])
})
