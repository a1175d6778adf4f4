/*
 * Drives the notification pages in a browser: selecting and deleting rows, long texts, the scroll
 * position and the settings switches. Lists that a test needs are set up with services.answer
 * before enter signs in, so that the page gets them on its first load. A refusal of a change can
 * be set up later, as long as it comes before the click that sends the change.
 */
import { holdRequests } from './core/badNetwork.ts'
import { dispatch, enter, WITH_STORE } from './core/store.ts'
import { expect, test } from './fixture.ts'
import { press } from './phone.ts'

test.use({ alone: WITH_STORE })

const tab = (name: string) => `Bottom Menu ${name} Option`

test('notifications are opened, chosen and deleted, and read once the page is left', async ({
  page,
}) => {
  await enter(page, 'dep')
  const row = (name: string) => page.getByRole('button', { name })
  const unread = page.getByText('New Notifications')
  await page.getByRole('tab', { name: tab('Notifications') }).click()
  await expect(unread).toBeVisible()

  // A right click selects the row, while the plain click further down opens it.
  await row('Ten weeks to go').click({ button: 'right' })
  await expect(row('Ten weeks to go')).toHaveAttribute('aria-pressed', 'true')
  await press(page, 'Notification Actions')
  await press(page, 'Delete Selected')
  await expect(row('Ten weeks to go')).toBeHidden()

  await row('Bring a pair that you have run in').click()
  await expect(page.getByTestId('message').first()).toBeVisible()
  await press(page, 'BACK')
  // Waiting for a row first proves that the list is back; on an empty page the check for the
  // hidden heading would pass at once.
  await expect(row('Your weekly video')).toBeVisible()
  await expect(unread).toBeHidden()

  await press(page, 'Notification Actions')
  await press(page, 'Select All')
  await press(page, 'Notification Actions')
  await press(page, 'Delete Selected')
  await expect(page.getByText('You Have No Notifications')).toBeVisible()
})

test('a notice and a notification that open nothing are shown whole', async ({
  page,
  services,
}) => {
  const message =
    'The east gate is closed because of the storm. Please use the north gate. '.repeat(4)
  await services.answer({
    method: 'GET',
    path: '/content/api/notices',
    body: { data: [{ id: 1, type: 'critical', message }] },
  })
  const data = ['Bulletin', "What's New"].map((notificationType) => {
    return { id: 'user-dep', sort: notificationType, message, data: { notificationType } }
  })
  await services.answer({
    method: 'GET',
    path: '/backend/pushNotifications/notifications',
    body: { data },
  })
  await enter(page, 'general')
  // Gives one flag for each match. The spare pixel allows for rounded heights: 61 against 60
  // counts as whole, 80 against 60 as cut.
  const areCut = (name: string) =>
    page
      .getByLabel(name)
      .evaluateAll((texts) => texts.map((text) => text.scrollHeight > text.clientHeight + 1))
  // evaluateAll doesn't wait for a match and returns [] until the banner is there, so the check is
  // repeated.
  await expect.poll(() => areCut(`${message} banner`)).toEqual([false])
  await page.getByRole('tab', { name: tab('Notifications') }).click()
  await expect.poll(() => areCut('Notification Details')).toEqual([false, true])
})

test('a long list that is left while it scrolls shows the same rows afterwards', async ({
  page,
  services,
}) => {
  const data = Array.from({ length: 60 }, (_, at) => {
    return { id: 'user-dep', sort: `notification_${at}`, title: `Note ${at}` }
  })
  await services.answer({
    method: 'GET',
    path: '/backend/pushNotifications/notifications',
    body: { data },
  })
  await enter(page, 'dep')
  await page.getByRole('tab', { name: tab('Notifications') }).click()
  const last = page.getByRole('button', { name: 'Note 59' })
  // Rows may be rendered just as the list gets near them, so each pass scrolls to the last row so
  // far, until Note 59 is in view.
  await expect(async () => {
    await page.getByRole('button', { name: /^Note/ }).last().scrollIntoViewIfNeeded()
    await expect(last).toBeInViewport({ timeout: 200 })
  }).toPass()
  // The list hears of the end of a scroll 100 ms later.
  await last.evaluate((row, home) => {
    // The list is the nearest ancestor that has been scrolled, which the steps above made sure of.
    let list: Element | null = row
    while (list && list.scrollTop === 0) list = list.parentElement
    // Leaving from within the scroll event puts the change of tab before the report that the
    // scroll has ended.
    list?.addEventListener('scroll', () =>
      document.querySelector<HTMLElement>(`[aria-label="${home}"]`)?.click(),
    )
    list?.scrollBy(0, -20)
  }, tab('Home'))
  await expect(last).toBeHidden()
  // Twice the 100 ms, so that a late report arrives while the list is hidden.
  await page.waitForTimeout(200)
  await page.getByRole('tab', { name: tab('Notifications') }).click()
  await expect(last).toBeInViewport()
})

test('a switch shows what is stored, also after a change that failed', async ({
  page,
  services,
}) => {
  await enter(page, 'dep')
  const params = { route: 'NotificationsSettingsPage' }
  await dispatch(page, { type: 'NAVIGATE', params, meta: { globalLoad: false } })
  const video = page.getByRole('switch', { name: 'Weekly Video' })
  const path = '/backend/pushNotifications/*/settings'
  await services.answer({ method: 'PUT', path, status: 500, times: 1 })
  await expect(video).toBeChecked()
  // While the request is held, a changed switch shows that the page doesn't wait for the answer.
  const release = await holdRequests(page, `**${path}`)
  await video.click()
  await expect(video).not.toBeChecked()
  release()
  await expect(page.getByText('Error updating notification settings')).toBeVisible()
  await expect(video).toBeChecked()
  await video.click()
  await expect(video).not.toBeChecked()
  // A refetch could still bring back the old value, so the last check waits until the requests
  // have ended.
  await page.waitForLoadState('networkidle')
  await expect(video).not.toBeChecked()
})
