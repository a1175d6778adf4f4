/*
 * Runs API operations against scripted answers and checks what they send and how they take
 * failures: addresses, statuses that count as success, idempotency keys and tokens. Most tests run
 * a single operation through `runStep`, with a token where one is passed. The last one needs a
 * whole store, because the user signs out while a request is under way.
 */
import { ApiService } from '#/core/api/ApiService'
import { config, geolocatingUrl } from '#/core/config/config'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { answerRequests, runStep } from '#/testing/services'
import { startStore } from '#/testing/store'
import { token } from '#/testing/token'

const { apiUrl } = config.urls

// Steps are functions because a generator runs just once, and some tests below run the same step
// twice.
test.each<[string, () => SagaGenerator<unknown>, string, string]>([
  [
    'a first page',
    () => ApiService.getNotifications(null),
    'GET',
    '/pushNotifications/notifications',
  ],
  [
    'a further page',
    () => ApiService.getNotifications('{"id":{"S":"1"}}'),
    'GET',
    '/pushNotifications/notifications?startAt=%7B%22id%22%3A%7B%22S%22%3A%221%22%7D%7D',
  ],
  [
    'several at once',
    () => ApiService.deleteNotifications(['a', 'b', 'c']),
    'DELETE',
    '/pushNotifications/notifications/delete?ids=a%2Cb%2Cc',
  ],
  [
    'a push token',
    () => ApiService.deleteUserPushNotification('Token[a/b]'),
    'DELETE',
    '/pushNotifications/Token%5Ba%2Fb%5D',
  ],
  ['followed flights', () => ApiService.getFollowedFlights(), 'GET', '/flights/'],
  [
    'messages since the last look',
    () => ApiService.getUnreadChatroomMessages('r1', '1.0.0'),
    'GET',
    '/chatrooms/chatrooms/r1/messages?unread=true&version=1.0.0',
  ],
])('requests %s', async (_, step, method, path) => {
  const sent = answerRequests(() => ({ body: '{"data":[]}' }))
  // The request is what matters here, so it makes no difference whether the operation can parse
  // this answer.
  await runStep(step, 'secret').catch(() => undefined)
  // The array must also match in length, so a second request would fail the test.
  expect(sent).toMatchObject([
    { method, url: apiUrl + path, headers: { Authorization: 'Bearer secret' } },
  ])
})

// A 409 means that what was to be added is already there, a 404 that what was to be removed is
// gone. Either way the wanted state is reached.
test.each<[string, number, () => SagaGenerator<unknown>]>([
  ['joins a chat', 409, () => ApiService.createChatroomUser('r1', 'u2')],
  ['leaves a chat', 404, () => ApiService.deleteChatroomUser('r1', 'u2')],
  ['goes to an event', 409, () => ApiService.checkUserIntoEvent('u1', { eventId: 'e1' })],
  ['no longer goes to an event', 404, () => ApiService.uncheckUserIntoEvent('u1', 'e1')],
  ['unfollows a flight', 404, () => ApiService.unfollowFlight('f1')],
  ['removes a connection', 404, () => ApiService.removeConnection('u1', 'c1')],
  ['deletes a chat', 404, () => ApiService.deleteChatroom('r1')],
])('who %s and has done so on another phone gets no error', async (_, status, step) => {
  answerRequests(() => ({ status }))
  await runStep(step, 'secret')
  // Another error must still come through, or the operation would hide real failures.
  answerRequests(() => ({ status: 403 }))
  await expect(runStep(step, 'secret')).rejects.toMatchObject({ response: { status: 403 } })
})

test.each<[string, () => SagaGenerator<unknown>]>([
  ['points', () => ApiService.updateLeaderboardTask('u1', 't1', {})],
  ['engagement reports', () => ApiService.logATPEngagement('u1', 'openedApp')],
  ['times at which a chat was read', () => ApiService.setChatroomRead('r1')],
])('equal %s are each stored, also after a lost response', async (_, step) => {
  const sent = answerRequests(() => new TypeError('The connection was cut'))
  // The two runs send equal content. A key made from the content would be the same in both, and
  // the backend would take the second write for a repeat of the first.
  for (let time = 0; time < 2; time++) await runStep(step, 'secret').catch(() => undefined)
  const keys = sent.map(({ headers }) => headers['Idempotency-Key'])
  // Two entries also show that each run sent its request once.
  expect(keys).toEqual([expect.any(String), expect.any(String)])
  expect(keys[0]).not.toBe(keys[1])
})

test('sends no token for a guest, or to the maps provider', async () => {
  const sent = answerRequests(() => ({ body: '{"results":[]}' }))
  await runStep(ApiService.getRoles)
  // A token is at hand here, but it belongs to the backend and must not reach another host. The
  // address is encoded, so its comma becomes %2C and its spaces %20.
  await runStep(() => ApiService.geolocateUser('12 Main St, Elm', 'key'), 'secret')
  expect(sent.map(({ headers }) => headers)).toEqual([{}, {}])
  expect(sent[1]?.url).toBe(`${geolocatingUrl}?address=12%20Main%20St%2C%20Elm&key=key`)
})

test('a sign-out fails the requests under way, but not the connection probe', async () => {
  const { store, run } = startStore()
  const ended = async (step: () => SagaGenerator<unknown>) => {
    store.dispatch({ type: 'LOGIN_LOCAL_SUCCESS', payload: { token: token(60) } } as never)
    // The sign-out is dispatched while the request is being answered, so the response arrives when
    // the user who asked is already gone.
    answerRequests(() => {
      store.dispatch({ type: 'CLEAR_AUTH_SUCCESS', payload: {} } as never)
      return { body: '{"data":[]}' }
    })
    // Turns success and failure into strings, so that both outcomes can be compared in the same
    // way.
    return run(step).then(
      () => 'answered',
      ({ message }) => message,
    )
  }
  // The response did arrive, but one user's data must not reach the next, so the operation fails
  // as if the network had.
  expect(await ended(() => ApiService.getAchievements())).toBe('Network Error')
  expect(await ended(ApiService.getRoles)).toBe('answered')
})
