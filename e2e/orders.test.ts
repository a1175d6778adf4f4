/*
 * Follows a week group's code from an instructor's screen to a graduate's orders in one long test.
 * The code is read from a screenshot, handed to the simulated scanner and scanned once more near
 * the end, so it outlives the instructor's browser context. Between those scans the graduate
 * enters a number, and the last checks look for it in the request log and on the device. The steps
 * build on one another: the later scans need the orders that were linked before.
 */
import type { Page } from '@playwright/test'
import { readCode } from './core/qr.ts'
import { dispatch, enter, getTokens, WITH_STORE } from './core/store.ts'
import { expect, test } from './fixture.ts'
import { press } from './phone.ts'

test.use({ alone: WITH_STORE })

const openMenu = (page: Page) => page.getByRole('tab', { name: 'More' }).click()

/** The side menu holds some of the same texts out of sight. */
const tap = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).last().click()

/** As the token watcher does ahead of the token's end. */
async function renewToken(page: Page) {
  const payload = await getTokens(page, 'general@demo.test')
  await dispatch(page, { type: 'LOGIN_LOCAL_SUCCESS', payload })
}

/** The variables of the requests that the query cache still holds. */
const heldVariables = (page: Page) =>
  page.evaluate(() => {
    type Mutation = { state: { variables: unknown } }
    // The cast names just the part of the global client that is read here. The result is one
    // string, so a caller can search it however deep a value lies.
    const { queryClient } = globalThis as unknown as {
      queryClient: { getMutationCache(): { getAll(): Mutation[] } }
    }
    const requests = queryClient.getMutationCache().getAll()
    return JSON.stringify(requests.map(({ state }) => state.variables))
  })

test('an instructor shares a week group, and a graduate links, reads and downloads the orders', async ({
  page,
  phone,
  browser,
  services,
}) => {
  // A context of its own keeps the instructor's sign-in apart from the graduate's.
  const context = await browser.newContext()
  const instructor = await context.newPage()
  await instructor.goto('/')
  await enter(instructor, 'instructor')
  await openMenu(instructor)
  await tap(instructor, 'Share Orders')
  const groups = instructor.getByRole('button', { name: /^\d-\d\d \(\d{4}\)$/ })
  // An array of patterns checks the number and the order of the buttons too.
  await expect(groups).toHaveText([/^3-16/, /^2-15/, /^2-14/, /^1-13/, /^1-12/])
  await groups.first().click()
  const picture = await instructor.getByRole('img', { name: 'QR Code' }).screenshot()
  const code = await readCode(instructor, picture)
  await context.close()

  await enter(page, 'general')
  await openMenu(page)
  await tap(page, 'Settings')
  await tap(page, 'Get Orders')
  const scanner = page.getByTestId('qr-code-scanner')
  await scanner.waitFor()
  await phone.scan('not a week group')
  await expect(page.getByText('This is not the QR code of a week group.')).toBeVisible()
  await tap(page, 'Scan Another')
  await phone.scan(code)

  const social = page.getByLabel('Enter Social Security Number')
  const link = page.getByRole('button', { name: 'Connect Orders Button' })
  await social.pressSequentially('9001122')
  await expect(link).toBeDisabled()
  // Seven digits are in the field. Of these five characters it takes 3 and 4, and drops the space
  // and what goes beyond nine digits: 900-11-2234.
  await social.pressSequentially('34 56')
  await expect(social).toHaveValue('900-11-2234')
  await services.answer({
    method: 'POST',
    path: '/backend/wenlo/linkAccount',
    status: 404,
    body: { error: 'No orders could be found with this number.' },
    delay: 500,
    times: 1,
  })
  // The answer takes 500 ms, so the second click falls into the open request. If it sent another,
  // the list of link requests at the end would be too long.
  await link.dblclick()
  await expect(page.getByText('No orders could be found with this number.')).toBeVisible()
  await social.fill('900-11-2233')
  await link.click()
  await expect(page.getByText('Orders Successfully Linked')).toBeVisible()

  await expect(page.getByText('Squadron 321 | Flight 412')).toBeVisible()
  // The mutation cache would otherwise keep the number in memory for as long as it holds the
  // request.
  await expect.poll(() => heldVariables(page)).not.toContain('90011')
  await renewToken(page)
  await tap(page, 'Transportation')
  await expect(page.getByText('A bus leaves from the reception center')).toBeVisible()
  await services.answer({
    method: 'GET',
    path: '/backend/wenlo/userOrders/**',
    status: 500,
    body: { message: 'Come back later' },
    times: 1,
  })
  await press(page, 'Download PDF')
  await expect(page.getByText('Come back later')).toBeVisible()
  // Listening starts before the press, as the download could begin before a later call listened.
  const saved = page.waitForEvent('download')
  await press(page, 'Download PDF')
  expect((await saved).suggestedFilename()).toBe('Ellison-Maya-Orders.pdf')

  await press(page, 'BACK')
  await expect(page.getByText('View Orders')).toBeVisible()
  await dispatch(page, {
    type: 'NAVIGATE',
    params: { route: 'ScanWeekGroupPage' },
    meta: { globalLoad: false },
  })
  await scanner.waitFor()
  await phone.scan('week-group-1-12')
  await expect(page.getByText('have already been retrieved')).toBeVisible()
  await tap(page, 'Scan Another')
  // The new token's check still runs when the code is valid.
  await services.answer({
    method: 'GET',
    path: '/backend/wenlo/checkAccountOrders',
    body: { data: { weekGroupId: code, orderId: 'order-1' } },
    delay: 1000,
  })
  // The renewal starts the check, whose answer takes a second, and the scan follows while it is
  // still open.
  await renewToken(page)
  await phone.scan(code)
  await expect(page.getByText('Squadron 321 | Flight 412')).toBeVisible()

  // Nothing keeps the number: not the device, reports or analytics, nor any request but the links.
  const requests = await services.control<{ path: string; body: unknown }[]>('GET', 'requests')
  // These eight digits are common to both numbers, 900112234 and 900112233, so the refused try
  // counts as well.
  const holders = requests.filter((each) => JSON.stringify(each).includes('90011223'))
  expect(holders.map(({ path }) => path)).toEqual(Array(2).fill('/backend/wenlo/linkAccount'))
  expect(JSON.stringify(await phone.kept())).not.toContain('90011223')
})
