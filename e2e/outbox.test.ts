/*
 * Saves changes without a network and checks that the server ends up with them once, through a
 * reload, failing requests and, in one journey, another user's session. The imported writes
 * describe each change: how to show its page and save it, which requests it sends, and what the
 * server should hold afterwards. The loop over the journeys turns each row into a test. The last
 * test makes storing on the device fail instead.
 */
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
  // The owner is fixed as the recruiter, so lend suits just that account's journeys.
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
    // The pages are opened once with a network here, and again below without one.
    for (const { what, show } of writes) await test.step(`open ${what}`, () => show(page))

    await phone.set({ network: 'none' })
    for (const { what, show, save } of writes)
      await test.step(`save ${what}`, async () => {
        await show(page)
        await save(page)
      })
    // The reload empties the app's memory, so what still waits afterwards has come from the
    // device.
    await page.reload()
    await page.getByRole('tab', { name: 'Bottom Menu Home Option' }).waitFor()
    for (const { what, isWaiting } of writes)
      await test.step(`waiting: ${what}`, () => isWaiting?.(page))

    /** How the first tries of each request fail. */
    const failures = writes.flatMap(({ sends, canDouble }) =>
      sends.map((pattern) => ({
        pattern,
        next: canDouble ? ['cut off'] : ['overloaded', 'overloaded', 'response lost'],
      })),
    )
    await page.route(/\/(backend|content|reports)/, async (route) => {
      const request = route.request()
      // A form with a file is no text.
      const text = `${request.url()} ${request.postDataBuffer()}`
      // For a write that can't double, tries one and two get a 503, the third reaches the server
      // but gets no answer, and the fourth finds its list empty and goes through. With canDouble
      // the first try is cut off and the second passes.
      const failure = failures.find(({ pattern, next }) => next.length && pattern.test(text))
      if (!failure || request.method() === 'GET') return route.continue()
      const how = failure.next.shift()
      if (how === 'overloaded') return route.fulfill({ status: 503 })
      // The server gets the request here but the page doesn't hear so, and its next try must not
      // be stored twice.
      if (how === 'response lost') await route.fetch()
      await route.abort()
    })
    // Read in the page, since its installed clock can differ from the test's.
    const reconnected = await page.evaluate(() => Date.now())
    await reconnect(page)
    const isSent = page.getByText('Your offline activity has been sent')
    await expect(async () => {
      // Through the pauses between the tries.
      await page.clock.runFor(1000)
      expect(await isSent.isVisible()).toBe(true)
    }).toPass({ intervals: [100] })
    for (const { what, held, arrived } of writes)
      await test.step(`arrived: ${what}`, () =>
        expect.poll(() => held({ call, control: services.control, reconnected })).toEqual(arrived))
    // An entry left over would mean that a request was tried less often than planned, or not sent
    // at all.
    expect(failures.flatMap(({ next }) => next)).toEqual([])
  })

test('a full phone says that a queued lead is not stored, and stores it once there is room', async ({
  page,
  phone,
}) => {
  const lead = recruiterWrites.find(({ what }) => what === 'typed lead')
  const isStored = async () => (await phone.kept()).records.includes('ben@demo.test')
  await enter(page, 'recruiter')
  await lead?.show(page)
  await phone.set({ network: 'none' })
  await press(page, 'Continue')
  // The handle refers to a function in the page that closes over the real put, so that storing can
  // be restored later.
  const makeRoom = await page.evaluateHandle(() => {
    const { put } = IDBObjectStore.prototype
    IDBObjectStore.prototype.put = () => {
      throw new DOMException('The disk is full', 'QuotaExceededError')
    }
    return () => {
      IDBObjectStore.prototype.put = put
    }
  })
  await lead?.save(page)
  await expect(page.getByText('could not be saved on this device')).toBeVisible()
  expect(await isStored()).toBe(false)
  await makeRoom.evaluate((free) => free())
  // Nothing is pressed in between: the app has to try the storing again by itself.
  await expect.poll(isStored).toBe(true)
})
