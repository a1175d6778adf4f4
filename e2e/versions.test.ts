import { dispatch, enter, WITH_STORE } from './core/store.ts'
import { expect, test } from './fixture.ts'

test.use({ alone: WITH_STORE })

test('an outdated app opens only the stores', async ({ page, phone, services }) => {
  await services.answer({
    method: 'GET',
    path: '/content/api/minimum-versions',
    body: { data: [{ minimumVersion: '99.0.0' }] },
  })
  await page.reload()
  await expect(page.getByRole('heading', { name: 'New Update Available' })).toBeVisible()

  await page.getByRole('link', { name: 'App Store' }).click()
  await expect(page.getByText('Are you sure you want to leave Vantor and go to')).toBeVisible()
  await page.getByRole('button', { name: 'Cancel' }).click()
  expect(await phone.log('open')).toEqual([])

  await page.getByRole('link', { name: 'Google Play' }).click()
  await page.getByRole('button', { name: 'Continue' }).click()
  await expect.poll(() => phone.log('open')).toMatchObject([{ where: 'system' }])
})

test('the news of a release open once, and analytics receives no personal data', async ({
  page,
  phone,
  services,
}) => {
  await enter(page, 'recruiter')
  const release = page.getByRole('heading', { name: 'Version 1.0' })
  await dispatch(page, { type: 'NAVIGATE', params: { route: 'WhatsNewPage' } })
  await expect(release).toBeVisible()
  await expect(page.getByRole('link', { name: 'Demo' }).first()).toBeVisible()

  const events = async () => {
    await phone.leaveBriefly()
    const all = await services.control<{ event_properties: object }[]>('GET', 'events')
    return JSON.stringify(all.map(({ event_properties }) => event_properties))
  }
  await expect.poll(events).toContain('"WhatsNewPage"')
  const sent = await events()
  expect(sent).toContain('"user-recruiter"')
  expect(sent).not.toMatch(/demo\.test|eyJ|\d{10}|firstName|phone/)
})

test('closing the page sends analytics events, which count once', async ({
  page,
  phone,
  services,
}) => {
  const log = (action: string) => dispatch(page, { type: 'LOG_EVENT', params: { action } })
  const events = async () => JSON.stringify(await services.control('GET', 'events'))
  await log('BEFORE')
  await expect.poll(async () => (await phone.kept()).records).toContain('"BEFORE"')
  await page.reload()
  await expect.poll(events).toContain('"BEFORE"')
  await log('AFTER')
  await expect(async () => {
    await phone.leaveBriefly()
    expect(await events()).toContain('"AFTER"')
  }).toPass()
  expect((await events()).match(/"BEFORE"/g)).toHaveLength(1)
})
