import type { Page } from '@playwright/test'
import { callsOf, dispatch, enter, WITH_STORE } from './core/store.ts'
import { memberWrites, photo, recruiterWrites, type Write } from './core/writes.ts'
import { expect, test } from './fixture.ts'
import { type Account, Phone, press } from './phone.ts'

test.use({ alone: WITH_STORE })

async function goOnline(page: Page) {
  await new Phone(page).set({ network: 'wifi' })
}

/** The session runs out, and somebody else uses the phone until its owner signs in again. */
async function lend(page: Page) {
  const signOut = { type: 'CLEAR_AUTH', params: { silent: true }, meta: { globalLoad: false } }
  await dispatch(page, signOut)
  await enter(page, 'student')
  await goOnline(page)
  // Long enough to send what is not theirs.
  await page.waitForTimeout(1000)
  await dispatch(page, signOut)
  await enter(page, 'recruiter')
}

const journeys: [Account, Write[], reconnect: (page: Page) => Promise<void>][] = [
  ['recruiter', recruiterWrites, lend],
  ['dep', memberWrites, goOnline],
  ['recruiter', [photo], goOnline],
]

for (const [account, writes, reconnect] of journeys)
  test(`without a network, ${writes.map(({ what }) => what).join(', ')}: arrive once and in order`, async ({
    page,
    phone,
    services,
  }) => {
    // Over the first lead form, and over whatever comes after a workout.
    for (const [text, button] of [
      ['Offline Mode', 'Continue'],
      ['You Earned', 'Dismiss Button'],
    ] as const)
      await page.addLocatorHandler(page.getByText(text), () => press(page, button))
    const call = await callsOf(page, `${account}@demo.test`)
    await enter(page, account)
    await page.clock.install({ time: Date.now() })
    for (const { what, show } of writes) await test.step(`open ${what}`, () => show(page))

    await phone.set({ network: 'none' })
    for (const { what, show, save } of writes)
      await test.step(`save ${what}`, async () => {
        await show(page)
        await save(page)
      })
    // Browsers forget picked files with the page.
    if (!writes.includes(photo)) {
      await page.reload()
      await page.getByRole('tab', { name: 'Bottom Menu Home Option' }).waitFor()
    }
    for (const { what, isWaiting } of writes)
      await test.step(`waiting: ${what}`, () => isWaiting?.(page))

    /** The requests whose first try fails, and whether it arrives all the same. */
    const failing = new Map<RegExp, boolean>()
    for (const { breaks, loses } of writes) {
      if (breaks) failing.set(breaks, false)
      if (loses) failing.set(loses, true)
    }
    await page.route(/\/(backend|content|reports)/, async (route) => {
      const request = route.request()
      const text = `${request.url()} ${request.postData()}`
      const [pattern, arrives] = [...failing].find(([each]) => each.test(text)) ?? []
      if (!pattern || request.method() === 'GET') return route.continue()
      failing.delete(pattern)
      if (arrives) await route.fetch()
      await route.abort()
    })
    const reconnected = await page.evaluate(() => Date.now())
    await reconnect(page)
    await expect(page.getByText('Your offline activity has been sent')).toBeVisible()
    for (const { what, held, arrived } of writes)
      await test.step(`arrived: ${what}`, () =>
        expect.poll(() => held({ call, control: services.control, reconnected })).toEqual(arrived))
    expect(failing.size).toBe(0)
  })
