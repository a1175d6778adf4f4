/*
 * Feeds the app malformed answers and checks that its screens survive them and that stored data
 * stays. `createCorrupter` stands between the page and the services and lets `corrupt` spoil each
 * answer. Its choices come from a generator seeded with the path and the number of the repeat, so
 * equal answers are spoiled alike in every run. The last test gives the app a broken record
 * through the store and checks the way out of the failed screen.
 */
import type { Page, Route } from '@playwright/test'
import { where } from './core/places.ts'
import { dispatch, enter, WITH_STORE } from './core/store.ts'
import { expect, test } from './fixture.ts'

test.use({ alone: WITH_STORE })

/** How many malformed answers each account gets. */
const MALFORMED_ANSWERS = 250

/**
 * Bodies that replace an answer entirely: nothing, valid JSON of an unexpected shape, JSON that
 * breaks off, and a web page.
 */
const wholes = ['', 'null', '[]', '"text"', '{"data":', '<!doctype html><title>Log in</title>']
/**
 * Values for a single field. Among them are a text shaped like a date whose month is 13, and a
 * number that is written as `1e+21`.
 */
const pieces = [null, -1, '', 'text', true, [], {}, [null], { a: [1] }, '2024-13-45', 1e21]

/** A pseudorandom generator, seeded with a text. */
function createRandom(text: string) {
  const modulus = 2 ** 31 - 1
  let number = [...text].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % modulus, 7)
  return () => {
    // The product stays below 2 ** 53, so it is exact and the sequence is the same everywhere.
    number = (number * 48_271) % modulus
    return number
  }
}

type Json = { [key: string]: Json }

/** The records and lists in a value, each with its container. */
const holders = (value: unknown): Json[] =>
  typeof value === 'object' && value !== null
    ? [value as Json, ...Object.values(value).flatMap(holders)]
    : []

/** Returns the answer malformed: another body, or one field with a wrong value or missing. */
function corrupt(text: string, next: () => number) {
  // An empty list gives `undefined`, because a remainder of division by zero is `NaN`. The check
  // of `key` below relies on that.
  const pick = <T>(list: readonly T[]) => list[next() % list.length] as T
  // Of the 20 kinds, 0 replaces the body, 1 to 4 remove a field, and 5 to 19 put in a wrong value.
  const kind = next() % 20
  if (kind === 0) return pick(wholes)
  const body = JSON.parse(text)
  // For `{"data":[{"id":1}]}` the choice is among three: the outer record, the list and the record
  // in it.
  const holder = pick(holders(body))
  const key = pick(Object.keys(holder))
  if (key === undefined) return pick(wholes)
  // In a list this leaves a gap, which JSON writes as `null`.
  if (kind < 5) delete holder[key]
  else holder[key] = pick(pieces) as unknown as Json
  return JSON.stringify(body)
}

/** Corrupts the answers of the services, each repeat of a request in another way. */
function createCorrupter() {
  const times = new Map<string, number>()
  return {
    count: () => [...times.values()].reduce((sum, each) => sum + each, 0),
    async answer(route: Route) {
      const { pathname } = new URL(route.request().url())
      // Counted for each path without its query. The first answer has number 1, and the next one
      // gets another seed.
      const time = (times.get(pathname) ?? 0) + 1
      times.set(pathname, time)
      const response = await route.fetch()
      const body = corrupt(await response.text(), createRandom(pathname + time))
      // Status and headers stay those of the real response, so the app takes the spoiled body for
      // a success.
      await route.fulfill({ response, body })
    },
  }
}

const screens: [route: string, params?: object][] = [
  ['ProfilePage', { profile: { id: 'user-recruiter' } }],
  ['EditProfilePage'],
  ['WhatsNewPage'],
  ['SettingsPage'],
  ['LeaderboardPage'],
  ['RecruitingQrCodesPage'],
  ['ReferralLogPage'],
  ['MessagesPage'],
  ['ViewOrdersPage'],
  ['HomePage'],
]
const seen = (page: Page) => page.evaluate(() => new Promise((next) => requestIdleCallback(next)))

for (const account of ['recruiter', 'dep'] as const)
  test(`malformed answers neither crash the app of "${account}" nor lose its stored data`, async ({
    page,
    phone,
  }) => {
    test.slow()
    const failures: string[] = []
    page.on('pageerror', ({ message }) => failures.push(message))
    await enter(page, account)
    // Waits in the offline queue under the name of another user. It has to be there still after
    // all the malformed answers and a restart.
    const payload = { type: 'SEND_LEAD', params: 'kept', meta: {}, madeBy: 'somebody else' }
    await dispatch(page, { type: 'OFFLINE_ADD_TO_QUEUE', id: payload.type, payload })

    const services = createCorrupter()
    // Leaves out paths that begin with `auth` after the first part, and those that end in a file
    // extension.
    await page.route(/\/(backend|content|search)\/(?!auth|.*\.\w+$)/, services.answer)
    while (services.count() < MALFORMED_ANSWERS)
      for (const [route, params] of screens) {
        // Clears the cache before each screen, so that a later round asks the services again
        // instead of showing what is kept.
        await dispatch(page, { type: 'CLEAR_CACHE' }, { type: 'INIT_AUTH' })
        await dispatch(page, { type: 'NAVIGATE', params: { route, params } })
        // Waits until the browser is idle. The check below would pass at once on a screen that has
        // not been drawn yet.
        await seen(page)
        await expect(page.getByText('Something went wrong')).toHaveCount(0)
      }
    expect(failures).toEqual([])

    // The restart has to work with proper answers, so the interception ends first. Errors of
    // requests still under way are ignored.
    await page.unrouteAll({ behavior: 'ignoreErrors' })
    await page.reload()
    await expect(page.getByRole('tab', { name: 'Bottom Menu Home Option' })).toBeVisible()
    expect((await phone.kept()).records).toContain('SEND_LEAD')
  })

test('a screen that fails to render leaves the others usable', async ({ page }) => {
  await enter(page, 'general')
  // The first name is a record where a text is expected, which makes the profile fail to render.
  const user = { id: 'odd', firstName: { a: 1 }, roles: [] }
  await dispatch(page, {
    type: 'NAVIGATE',
    params: { route: 'ProfilePage', params: { profile: user } },
  })
  const failure = page.getByRole('alert').getByText('Something went wrong')
  await expect(failure).toBeVisible()
  await page.getByRole('button', { name: 'Go Back' }).click()
  await expect(failure).toBeHidden()
  await page.getByRole('tab', { name: 'More' }).click()
  await expect(page.getByRole('button', { name: /^Settings/ })).toBeVisible()

  await page.getByRole('tab', { name: 'Bottom Menu Home Option' }).click()
  // Now the signed-in user is the broken record, so the first screen of a tab fails. "Go Back" has
  // to lead to the home tab from there.
  await dispatch(page, { type: 'GET_LOGGED_IN_USER_SUCCESS', payload: { user } })
  await page.getByRole('tab', { name: 'Account' }).click()
  await expect(failure).toBeVisible()
  await page.getByRole('button', { name: 'Go Back' }).click()
  await expect(failure).toBeHidden()
  await expect(
    page.getByRole('tab', { name: 'Bottom Menu Home Option', selected: true }),
  ).toBeVisible()
  expect(await where(page)).toMatch(/^homeTab: HomePage/)
})
