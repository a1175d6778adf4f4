/*
 * Runs the notification sagas in a store and checks both the requests they send and the state that
 * results. Most tests answer requests from a function, which lets them script the pages, count
 * what is sent and even change the state in the middle of a load. The last one signs in to test
 * services and reads the outcome back from there. `runAsyncSaga` runs a single request to its end,
 * so the steps of a test follow one another in order.
 */
import { waitFor } from '@testing-library/react-native'
import { refreshToken } from '#/auth/tasks/session'
import { authActions } from '#/core/auth/actions'
import { AuthState } from '#/core/auth/slice'
import { navigationActions } from '#/core/navigation/requests'
import { latestRequest } from '#/core/requests/register'
import { request } from '#/core/requests/request'
import { type Action, successType } from '#/core/requests/requestType'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import {
  NotificationState,
  notification,
  notificationActions,
  selectReadNotifications,
  selectUnreadNotifications,
  selectUnreadNotificationsCount,
  type UserNotification,
} from '#/messaging/notifications/slice'
import { notificationSagas } from '#/messaging/notifications/tasks'
import { reachBackend } from '#/testing/localServices'
import { answerRequests } from '#/testing/services'
import { startStore } from '#/testing/store'
import { token } from '#/testing/token'
import { TestServices } from '../../../local/testServices'

const { GET_NOTIFICATIONS, MARK_NOTIFICATIONS_AS_READ, DELETE_NOTIFICATIONS } = notificationActions

afterEach(() => jest.restoreAllMocks())

/**
 * All records share one `id`, so only `sort` tells them apart. What is left out stays `undefined`;
 * a record without `unread` is not marked as unread.
 */
const one = (sort: string, unread?: boolean, createdAt?: string): UserNotification => ({
  id: 'u1',
  sort,
  unread,
  createdAt,
})
/**
 * The position at which a page ended. It has to come back as JSON in the `startAt` of the next
 * request.
 */
const cursor = { id: { S: 'u1' }, sort: { S: 'b' } }

function start(auth: Parameters<typeof AuthState>[0], held = NotificationState()) {
  const state = AuthState(auth)
  return startStore(
    {
      // Returns the same state for every action, so the user given to `start` stays as it is
      // throughout the test.
      auth: () => state,
      // The default applies when the store first calls the reducer with `undefined`, which is how
      // `held` becomes the initial state.
      notification: (now = held, action: Action) => notification(now, action),
    },
    notificationSagas,
  )
}

test('pages are merged by their keys and shown newest first, read ones apart', async () => {
  const pages = [
    { data: [one('b', true, '2024-03-02'), one('a', true, '2024-03-01')], lastKey: cursor },
    { data: [one('c', false, '2024-02-01'), one('a', false, '2024-03-01'), one('new', true)] },
    {},
  ]
  // Each request takes the next page off the array, so the answers depend on the order of the
  // calls below.
  const sent = answerRequests(() => ({ body: JSON.stringify(pages.shift()) }))
  const { store, run } = start({ token: token(600) })
  const shown = () =>
    [selectUnreadNotifications, selectReadNotifications].map((select) =>
      select(store.getState()).map(({ sort }) => sort),
    )

  // No page has been loaded yet, so there is no cursor to go on from and nothing may be sent.
  await run(() => runAsyncSaga(GET_NOTIFICATIONS, { initial: false }))
  expect(sent).toEqual([])
  await run(() => runAsyncSaga(GET_NOTIFICATIONS, { initial: true }))
  expect(shown()).toEqual([['b', 'a'], []])
  await run(() => runAsyncSaga(GET_NOTIFICATIONS, { initial: false }))
  expect(new URL(sent[1]?.url ?? '').searchParams.get('startAt')).toBe(JSON.stringify(cursor))
  // The second page brings a again, now as read, and that copy replaces the first. A record
  // without a date comes before the dated ones, so new precedes b; among the read ones, a of March
  // precedes c of February.
  expect(shown()).toEqual([
    ['new', 'b'],
    ['a', 'c'],
  ])
  expect(selectUnreadNotificationsCount(store.getState())).toBe(2)

  // The third answer is an empty object and must leave the very same state object in place, which
  // `toBe` checks. The second page had no `lastKey`, so asking for another page sends nothing and
  // the count stays at three.
  const held = store.getState().notification
  await run(() => runAsyncSaga(GET_NOTIFICATIONS, { initial: true }))
  await run(() => runAsyncSaga(GET_NOTIFICATIONS, { initial: false }))
  expect(sent).toHaveLength(3)
  expect(store.getState().notification).toBe(held)
})

test('after a reload of the newest page, the next one follows those that are held', async () => {
  const older = { id: { S: 'u1' }, sort: { S: 'a' } }
  const newest = { data: [one('d'), one('c')], lastKey: cursor }
  // The reload answers with the first cursor again, although the held list already reaches further
  // back. The last request has to start from `older`, or it would fetch b a second time.
  const pages = [newest, { data: [one('b')], lastKey: older }, newest, { data: [one('a')] }]
  const sent = answerRequests(() => ({ body: JSON.stringify(pages.shift()) }))
  const { run } = start({ token: token(600) })
  for (const initial of [true, false, true, false])
    await run(() => runAsyncSaga(GET_NOTIFICATIONS, { initial }))
  // `get` gives `null` for a parameter that is absent, as it must be in both requests for the
  // newest page.
  const cursors = sent.map(({ url }) => new URL(url).searchParams.get('startAt'))
  expect(cursors).toEqual([null, JSON.stringify(cursor), null, JSON.stringify(older)])
})

test('what is deleted or read while a page loads stays so', async () => {
  const held = [one('a', true), one('b', true)]
  let answer = held
  answerRequests(() => {
    // Taken before the changes below, so the first answer still has a and b as unread, as if it
    // had been read before them. A further request would get the new list.
    const data = answer
    if (answer === held) {
      answer = [one('b', false)]
      const dispatch = (type: string, payload: object) =>
        store.dispatch({ type: successType(type), payload } as Action)
      // Success actions stand for a deletion and a marking that finish while the page is still on
      // its way.
      dispatch(DELETE_NOTIFICATIONS, { notificationSorts: ['a'] })
      dispatch(MARK_NOTIFICATIONS_AS_READ, { readNotifications: answer })
    }
    return { body: JSON.stringify({ data }) }
  })
  // The answering function uses `store` before this line declares it, which works because it is
  // first called by the load below.
  const { store, run } = start({ token: token(600) }, NotificationState({ notifications: held }))
  await run(() => runAsyncSaga(GET_NOTIFICATIONS, { initial: true }))
  // Taking the late answer as it is would bring a back and make b unread again.
  expect(store.getState().notification.notifications).toEqual([one('b', false)])
})

test('nothing is requested without a user or a selection', async () => {
  const sent = answerRequests(() => ({}))
  const { run } = start({})
  const outcome = await run(() => runAsyncSaga(GET_NOTIFICATIONS, { initial: true }))
  // A load without a user ends as a success, not as a failure.
  expect(outcome.success).toBeDefined()
  await run(() => runAsyncSaga(MARK_NOTIFICATIONS_AS_READ, { notificationSorts: [] }))
  await run(() => runAsyncSaga(DELETE_NOTIFICATIONS, { notificationSorts: [] }))
  expect(sent).toEqual([])
})

test('many are deleted by several requests, as servers refuse long addresses', async () => {
  // Each `sort` is padded to 64 characters, so 120 of them make 7680 even without separators. That
  // cannot fit into one address below 4096, so at least two requests are needed.
  const held = Array.from({ length: 120 }, (_, number) => one(`${number}`.padStart(64, '-')))
  const sent = answerRequests(() => ({}))
  const { store, run } = start({ token: token(600) }, NotificationState({ notifications: held }))
  const notificationSorts = held.map(({ sort }) => sort)
  await run(() => runAsyncSaga(DELETE_NOTIFICATIONS, { notificationSorts }))
  await waitFor(() => expect(store.getState().notification.notifications).toEqual([]))
  // Joins the ids of all requests in the order they were sent. The comparison fails if one is
  // missing, repeated or out of place.
  const named = sent.flatMap(({ url }) => new URL(url).searchParams.get('ids')?.split(','))
  expect(named).toEqual(notificationSorts)
  expect(Math.max(...sent.map(({ url }) => url.length))).toBeLessThan(4096)
})

describe('with the services', () => {
  // Started once for the whole group, while `reachBackend` is called anew before each test.
  const services = new TestServices()
  beforeAll(() => services.start())
  afterAll(() => services.stop())
  beforeEach(() => reachBackend(services))

  test('what is opened becomes read there, before the app has a list or a good token', async () => {
    const { token: access, refresh_token: refresh } = await services.signIn('dep')
    const list = async () =>
      (
        await services.call<{ data: UserNotification[] }>(
          'GET',
          '/backend/pushNotifications/notifications',
          { token: access },
        )
      ).body.data
    const [first, second] = await list()

    const { store, run } = startStore({ notification }, notificationSagas, () =>
      latestRequest(refreshToken),
    )
    // The access token is no longer good, but the refresh token comes from the services, so a new
    // access token can be had before anything is marked.
    store.dispatch({
      type: successType(authActions.LOGIN_LOCAL),
      payload: { token: token(-1, { id: 'user-dep' }), refreshToken: refresh },
    } as Action)
    // The store holds no list at this point, so the data passed here is all there is to go by. The
    // last id is unknown to the services and must not keep the other two from being marked.
    for (const opened of [first, second, { data: { notificationId: 'unheard of' } }])
      store.dispatch(
        request(navigationActions.HANDLE_NOTIFICATION_NAVIGATION, {
          notification: { data: opened?.data },
        }),
      )
    // Asks the services again until both are read. `arrayContaining` allows for others that were
    // read already and for any order.
    await waitFor(async () => {
      const read = (await list()).filter(({ unread }) => !unread).map(({ sort }) => sort)
      expect(read).toEqual(expect.arrayContaining([first?.sort, second?.sort]))
    })

    const notificationSorts = [first?.sort ?? '']
    await run(() => runAsyncSaga(DELETE_NOTIFICATIONS, { notificationSorts }))
    // Read from the services, not from the store, so it shows that the deletion took effect there.
    expect((await list()).map(({ sort }) => sort)).not.toContain(first?.sort)
  })
})
