import { ApiService } from '#/core/api/ApiService'
import { config, geolocatingUrl } from '#/core/config/config'
import type { Task } from '#/core/requests/Task'
import { answerRequests, runStep } from '#/testing/services'

const { apiUrl } = config.urls

test.each<[string, () => Task<unknown>, string, string]>([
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
])('asks for %s', async (_, step, method, path) => {
  const sent = answerRequests(() => ({ body: '{"data":[]}' }))
  await runStep(step, 'secret').catch(() => undefined)
  expect(sent).toMatchObject([
    { method, url: apiUrl + path, headers: { Authorization: 'Bearer secret' } },
  ])
})

test('a guest, and the maps provider, get no token', async () => {
  const sent = answerRequests(() => ({ body: '{"results":[]}' }))
  await runStep(ApiService.getRoles)
  await runStep(() => ApiService.geolocateUser('12 Main St, Elm', 'key'), 'secret')
  expect(sent.map(({ headers }) => headers)).toEqual([{}, {}])
  expect(sent[1]?.url).toBe(`${geolocatingUrl}?address=12%20Main%20St%2C%20Elm&key=key`)
})

const operations = Object.entries(ApiService) as [
  string,
  (...args: unknown[]) => Task<{ data: { data?: unknown; lastKey?: unknown } }>,
][]

const kindOf = (data: unknown): string => {
  if (!Array.isArray(data)) return data === null ? 'null' : typeof data
  return data.every((entry) => kindOf(entry) === 'object') ? 'list' : 'mixed list'
}

/** What an operation answers to a body, or nothing when it fails. */
async function answerTo(body: string, operation: (typeof operations)[0][1]) {
  answerRequests(() => ({ body }))
  const answer = await runStep(() => operation('id', {}, {})).catch((error) => {
    expect(error).toBeInstanceOf(Error)
  })
  expect(answer?.data.lastKey).toBeUndefined()
  return answer?.data.data
}

const malformed = {
  nothing: '',
  'an HTML page': '<!doctype html><title>Sign in to the network</title>',
  'half a JSON text': '{"data": [{"id"',
  null: 'null',
  'a bare list': '[{"id":"1"}]',
  'a number': '42',
  'no data': '{}',
  'data null': '{"data":null,"lastKey":7}',
  'a text': '{"data":"text","lastKey":"x"}',
  'a number as data': '{"data":7}',
  'a flag': '{"data":true}',
  'a record': '{"data":{"id":{}}}',
  'a mixed list': '{"data":[null,1,"a",[],{"id":null}]}',
  '10 MB': `{"data":"${'x'.repeat(10_000_000)}"}`,
}

test.each(operations)('%s answers with one kind of data or fails', async (_, operation) => {
  const sound = ['[{"id":"1"}]', '{"id":"1"}', '"text"', 'true']
  const kinds = new Set(['undefined'])
  for (const data of sound) kinds.add(kindOf(await answerTo(`{"data":${data}}`, operation)))
  expect(kinds.size).toBeLessThanOrEqual(2)
  for (const [name, body] of Object.entries(malformed))
    expect([name, [...kinds]]).toEqual([
      name,
      expect.arrayContaining([kindOf(await answerTo(body, operation))]),
    ])
})
