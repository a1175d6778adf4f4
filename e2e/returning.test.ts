import type { Page } from '@playwright/test'
import { where } from './core/places.ts'
import { callsOf, enter, open, WITH_STORE } from './core/store.ts'
import { expect, test } from './fixture.ts'
import { type Phone, press } from './phone.ts'

test.use({ alone: WITH_STORE })

const DAY = 24 * 60 * 60_000
const SETTLE_MS = 3000

const returnAfter = (days: number, phone: Phone) => phone.leaveUntil(Date.now() + days * DAY)

const openTab = (page: Page, name: string) =>
  page.getByRole('tab', { name: `Bottom Menu ${name} Option` }).click()

test('after days in the background, each page shows the right day and what is new', async ({
  page,
  phone,
  services,
}) => {
  await enter(page, 'dep')
  await page.getByTestId('ModalClose').click()
  await press(page, 'Dismiss')
  await openTab(page, 'More')
  await open(page, 'DepMenuPage')
  const countdown = page.getByText(/^\d+ DAYS UNTIL BMT$/)
  const days = Number.parseInt(await countdown.innerText(), 10)
  await openTab(page, 'Messaging')
  const recentChats = page.getByText(/^(Today|Yesterday)\sat/)
  await expect(recentChats.first()).toBeVisible()
  await openTab(page, 'Notifications')
  await expect(
    page.getByText('Other Notifications').or(page.getByText('New Notifications')).first(),
  ).toBeVisible()
  await openTab(page, 'Home')
  await page.getByRole('tab', { name: 'Home Menu Events Option' }).click()
  const events = page.getByRole('button', { name: / Event, / })
  await expect(events.first()).toBeVisible()

  const startDate = new Date(Date.now() + DAY).toISOString()
  const fair = { name: 'Spring Fair', startDate, endDate: startDate, vna_type: 'events' }
  const hits = { total: { value: 1 }, hits: [{ _id: 'events_900', _source: fair }] }
  await services.answer({ method: 'POST', path: '/search/**', body: { hits } })
  const note = { id: 'user-dep', sort: 'notification_900', title: 'Bring your boots' }
  const path = '/backend/pushNotifications/notifications'
  await services.answer({ method: 'GET', path, body: { data: [note] } })
  await returnAfter(3, phone)

  await press(page, 'Dismiss')
  await expect(events).toHaveCount(1)
  await expect(events).toHaveAccessibleName(/Spring Fair, 2 days ago/)
  await openTab(page, 'Notifications')
  await expect(page.getByText('Bring your boots')).toBeVisible()
  await openTab(page, 'Messaging')
  await expect(page.getByText(/^Last \w+day\sat/).first()).toBeVisible()
  await expect(recentChats).toHaveCount(0)
  await openTab(page, 'More')
  await expect(countdown).toHaveText(`${days - 3} DAYS UNTIL BMT`)
})

test('the open list of leads shows new ones after a return, and after a tap on their notification', async ({
  page,
  phone,
}) => {
  await enter(page, 'recruiter')
  await open(page, 'ReferralLogPage')
  await expect(page.getByText('Hector Salas')).toBeVisible()
  const call = await callsOf(page, 'recruiter@demo.test')
  const arrive = (firstName: string) =>
    call('/lead/leads', 'POST', { firstName, lastName: 'Early', fastTrack: true })
  await arrive('Nia')
  await phone.leaveBriefly()
  await expect(page.getByText('Nia Early')).toBeVisible()
  await arrive('Tom')
  await phone.push({ data: { notificationType: 'LEADS_LIST' } }, true)
  await expect(page.getByText('Tom Early')).toBeVisible()
  expect(await where(page)).toBe('homeTab: HomePage > ReferralLogPage')
  await returnAfter(1, phone)
  await expect(page.getByText(/Arriving within 24 Hr/)).toHaveCount(0)
})

test('photos that a flight has got meanwhile are there on the way back', async ({
  page,
  phone,
  services,
}) => {
  await services.answer({ method: 'GET', path: '/backend/photos/**', body: { data: [] } })
  await enter(page, 'general')
  await open(page, 'BmtSearch')
  await page
    .getByRole('button', { name: /^Flight 412/ })
    .first()
    .click()
  await expect(page.getByText('NO PHOTOS YET')).toBeVisible()
  await services.clearAnswers()
  await phone.leaveBriefly()
  await expect(page.getByRole('button', { name: 'Arrival' })).toBeVisible()
})

test('a return to the app sends few requests, however many pages are open', async ({
  page,
  phone,
  services,
}) => {
  await enter(page, 'recruiter')
  await open(page, 'My Events')
  await expect(page.getByText('UPCOMING EVENTS')).toBeVisible()
  await openTab(page, 'Notifications')
  await expect(page.getByText('New Notifications')).toBeVisible()
  await openTab(page, 'More')
  await expect(page.getByRole('button', { name: /^Connections/ })).toBeVisible()
  await openTab(page, 'Messaging')
  await expect(page.getByText('Group Messages')).toBeVisible()
  await page.waitForTimeout(SETTLE_MS)
  const sentOnReturn = async (days: number) => {
    await services.control('DELETE', 'requests')
    await returnAfter(days, phone)
    await page.waitForTimeout(SETTLE_MS)
    const requests = await services.control<{ path: string }[]>('GET', 'requests')
    // A poll can run meanwhile, and repeats some of them.
    const paths = new Set(requests.map(({ path }) => path.replace(/\?.*/, '')))
    return [...paths].filter((path) => /^\/(backend|content\/api|search)\/(?!.*photo)/i.test(path))
  }
  const [sameDay, newDay] = [await sentOnReturn(0), await sentOnReturn(1)]
  expect(sameDay).toContainEqual(expect.stringMatching(/\/connections$/))
  expect(sameDay.slice(9)).toEqual([])
  expect(newDay.slice(14)).toEqual([])
})
