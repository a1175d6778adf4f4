/*
 * Takes sessions through expiry, renewal and sign-out and checks both ends: what the page shows
 * and the phone keeps, and what the services logged. `signIn` chooses how long the tokens last and
 * hands them to the app's store together with the actions to run. `received` then reads the
 * request log, where status 401 tells refused calls from the others.
 */
import type { Page } from '@playwright/test'
import { callsOf, dispatch, enter, getTokens, WITH_STORE } from './core/store.ts'
import { expect, test } from './fixture.ts'
import type { Phone } from './phone.ts'
import type { Services } from './services.ts'

test.use({ alone: WITH_STORE })

interface Received {
  method: string
  path: string
  status: number
}

/**
 * Signs in with tokens that last so many seconds. The actions follow at once: a background request could
 * otherwise end an expired session first, without a message.
 */
async function signIn(
  page: Page,
  services: Services,
  [accessSeconds, refreshSeconds = 1e8]: [access: number, refresh?: number],
  ...actions: object[]
) {
  // The short lifetimes apply while this one pair is fetched. They are reset before the dispatch,
  // so that a token the app gets by renewal lasts 900 seconds instead of expiring at once too.
  await services.control('POST', 'tokens', { accessSeconds, refreshSeconds })
  const payload = await getTokens(page, 'recruiter@demo.test')
  await services.control('POST', 'tokens', { accessSeconds: 900, refreshSeconds: 1e8 })
  await dispatch(page, { type: 'LOGIN_LOCAL_SUCCESS', payload }, ...actions)
}

const received = async (services: Services, part: string) =>
  (await services.control<Received[]>('GET', 'requests')).filter(({ path }) => path.includes(part))

const id = 'user-recruiter'
const event = (name: string) => ({ event: { id: name, name, searchId: `event_${name}` } })

const work = [
  { type: 'GET_LATEST_MESSAGES' },
  { type: 'GET_CONNECTIONS' },
  { type: 'GET_LOGGED_IN_USER_DATA' },
  { type: 'FETCH_NOTIFICATION_SETTINGS' },
  { type: 'FETCH_RECRUITER_EXPERIENCE_DATA', params: { id } },
  { type: 'GET_USER_TRAINING_DATA', params: { userId: id } },
  { type: 'GET_REFERRAL_STATS' },
  { type: 'UPDATE_NOTIFICATION_SETTING', params: { isEnabled: true, settingType: 'chat' } },
  { type: 'CHECK_USER_INTO_EVENT', params: event('fair') },
  { type: 'UNCHECK_USER_INTO_EVENT', params: event('tour') },
]

test('ten requests refused for one expired token are each repeated once, with one new token', async ({
  page,
  services,
}) => {
  await expect(page.getByLabel('App Loading')).toBeHidden()
  await signIn(page, services, [0], ...work)

  const calls = async (isRefused: boolean) =>
    (await received(services, '/backend/'))
      .filter(({ status }) => (status === 401) === isRefused)
      .map(({ method, path }) => `${method} ${path}`)
  // A minimum, because requests the app makes besides these ten can be refused as well.
  await expect.poll(async () => (await calls(true)).length).toBeGreaterThanOrEqual(work.length)
  const refused = await calls(true)
  // Duplicates survive the filter: a call repeated twice makes this list longer than `refused` and
  // fails the comparison. Both sides are sorted because the repeats may arrive in any order.
  const repeated = async () => (await calls(false)).filter((call) => refused.includes(call)).sort()
  await expect.poll(repeated).toEqual(refused.sort())
  expect(await received(services, '/auth/auth/refresh')).toHaveLength(1)
})

test('a session that has ended signs the user out, says so and leaves nothing behind', async ({
  page,
  phone,
  services,
}) => {
  // A working session first shows that records and secrets are really kept. Without it, finding
  // none at the end would prove nothing.
  await signIn(page, services, [900], ...work)
  await expect.poll(async () => (await phone.kept()).records).toContain(id)
  expect(Object.keys((await phone.kept()).secrets)).not.toEqual([])

  // With a refresh token that lasts 0 seconds too, the session cannot be renewed.
  await signIn(page, services, [0, 0], ...work)
  await expect(page.getByText('Please log in again.')).toBeVisible()
  await expect(page.getByText('Please log in again.')).toHaveCount(1)
  await expect.poll(async () => (await phone.kept()).records).not.toContain(id)
  expect(Object.keys((await phone.kept()).secrets)).toEqual([])
})

test('what is written as a session ends arrives once the same user has signed in again', async ({
  page,
  services,
}) => {
  const write = {
    type: 'CHECK_USER_INTO_EVENT',
    params: event('fair'),
    meta: { retryOnFail: true, globalLoad: false },
  }
  // The statuses of the POSTs in the order of the log, so `[401, 200]` reads as refused, then
  // accepted.
  const posts = async () =>
    (await received(services, `/users/${id}/events`)).flatMap(({ method, status }) =>
      method === 'POST' ? [status] : [],
    )
  await signIn(page, services, [0, 0], write)
  await expect(page.getByText('Please log in again.')).toBeVisible()
  expect(await posts()).toEqual([401])
  // No write is dispatched here, so the 200 can only come from the one that was refused before.
  await signIn(page, services, [900])
  await expect.poll(posts).toEqual([401, 200])
})

const signOut = { type: 'CLEAR_AUTH' }

const signOuts: {
  [how: string]: (page: Page, services: Services, phone: Phone) => Promise<void>
} = {
  async 'without a network'(page, _, phone) {
    await phone.set({ network: 'none' })
    await dispatch(page, signOut)
    await expect(page.getByRole('button', { name: 'Go to Log In Page' })).toBeVisible()
    await phone.set({ network: 'wifi' })
  },
  'with an expired access token': (page, services) => signIn(page, services, [0], signOut),
  async 'from a session that a new password has ended'(page) {
    const call = await callsOf(page, 'recruiter@demo.test')
    const passwords = { oldPassword: 'Passw0rd!', password: 'N3w-password' }
    await call(`/user/users/${id}/updatePassword`, 'PUT', passwords)
    await dispatch(page, signOut)
  },
}

for (const [how, leave] of Object.entries(signOuts))
  test(`no push reaches the phone after a sign-out ${how}`, async ({ page, phone, services }) => {
    const call = await callsOf(page, 'dep@demo.test')
    const sent = async () =>
      (await services.control<{ kind: string }[]>('GET', 'outbox')).filter(
        ({ kind }) => kind === 'push',
      ).length
    /** Of a new message. */
    const pushes = async () => {
      // Counting around one message leaves earlier pushes out: 3 before and 4 after give 1.
      const before = await sent()
      await call('/chatrooms/chatrooms/room-2/messages', 'POST', { message: 'Are you there?' })
      return (await sent()) - before
    }
    await enter(page, 'recruiter')
    // Shows that pushes do arrive while signed in; otherwise the 0 below would mean nothing. Each
    // round of the poll sends another message.
    await expect.poll(pushes).toBe(1)
    await leave(page, services, phone)
    await expect.poll(pushes).toBe(0)
  })
