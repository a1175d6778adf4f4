/*
 * Runs the chat caches against a store in memory and canned answers, and checks when they send a
 * request and what they leave on the device. `start` builds a state and sets the answer to the
 * requests, and `run` executes a saga in that state. A test can call `start` again just to change
 * the answer while it keeps its first `run`.
 */
import { AuthState } from '#/core/auth/slice'
import { CHAT_KEY } from '#/core/cache/keys'
import { LocalCache } from '#/core/cache/LocalCache'
import { ChatMessageCache } from '#/core/chats/ChatMessageCache'
import { ChatroomUsersCache } from '#/core/chats/ChatroomUsersCache'
import { MessageState } from '#/messaging/slice'
import { answerRequests } from '#/testing/services'
import { startStore } from '#/testing/store'
import { token } from '#/testing/token'

const mockDevice = { store: jest.requireActual('#/testing/memoryStore').memoryStore().store }
jest.mock('#/platform/keyValueStore', () => ({
  // A getter, so that the store that beforeEach puts in place is the one found at the next access.
  get keyValueStore() {
    return mockDevice.store
  },
}))

beforeEach(() => {
  mockDevice.store = jest.requireActual('#/testing/memoryStore').memoryStore().store
})

const URL = 'https://api.test/messages'
const HOUR = 60 * 60_000

/**
 * Adding 100 gives the numbers used here three digits. Deletion matches the end of `sort`, where a
 * plain 4 would also match `message_14`.
 */
const message = (number: number) => ({ id: 'r1', sort: `message_${100 + number}` })
const newestFirst = (...numbers: number[]) => numbers.map(message)
const range = (from: number, count: number) =>
  Array.from({ length: count }, (_, index) => from - index)

const stored = async () => JSON.parse((await LocalCache.get(`${CHAT_KEY}_r1`)) ?? '{}').data

/**
 * Nothing is unread and the latest message is number 20, so a cached page that begins with 20 is
 * rejected only for its age or version.
 */
function start(answer: object) {
  const chatrooms = [
    { id: 'r1', name: 'Squad', type: 'default', unreadMessageCount: 0, latestMessage: message(20) },
  ]
  const state = MessageState({ latestChatrooms: chatrooms as never })
  const sent = answerRequests(() => ({ body: JSON.stringify(answer) }))
  const auth = AuthState({ token: token(600, { id: 'u1' }) })
  return { ...startStore({ message: () => state, auth: () => auth }), sent }
}

test.each([
  ['four days and 23 hours old', 119 * HOUR, '2.4.0', 0],
  ['five days old', 120 * HOUR, '2.4.0', 1],
  ["another version's", HOUR, '2.3.0', 1],
])('a cached chat that is %s', async (_, age, version, requests) => {
  const data = { data: { messages: newestFirst(20, 19) } }
  const lastUpdated = new Date(Date.now() - age).toISOString()
  await LocalCache.set(`${CHAT_KEY}_r1`, JSON.stringify({ lastUpdated, version, data }))
  const { run, sent } = start(data)
  const response = await run(() => ChatMessageCache.getCachedMessages('r1', URL, {}))
  expect(response.data).toEqual(data)
  // The cached and the fetched data are the same, so only the number of requests tells them apart.
  expect(sent).toHaveLength(requests)
})

test('the newest twenty messages are kept, whatever polls, sends and deletions do', async () => {
  const { run } = start({ data: { messages: newestFirst(...range(20, 20)) } })
  await run(() => ChatMessageCache.getMessagesFromDb('r1', URL, {}))

  start({ data: { messages: newestFirst(23, 22, 21) } })
  await run(() => ChatMessageCache.getUnreadMessagesFromDb('r1', URL, '2.4.0'))
  // Three new messages before the twenty held make 23; the cut leaves 23 down to 4, and the cursor
  // names message 4.
  expect(await stored()).toEqual({
    data: { messages: newestFirst(...range(23, 20)) },
    lastKey: { id: { S: 'r1' }, sort: { S: message(4).sort } },
  })

  start({ data: message(24) })
  await run(() => ChatMessageCache.sendMessage(URL, { message: 'Hi' }))
  // A send stores the bare list, without the `messages` level that the poll left. Message 24
  // pushes out message 4.
  expect((await stored()).data).toEqual(newestFirst(...range(24, 20)))

  for (const number of range(24, 20))
    await run(() => ChatMessageCache.deleteMessage(URL, 'r1', String(100 + number)))
  expect(await stored()).toEqual({ data: [], lastKey: {} })
})

test('cached members are served while they are newer than the cached messages', async () => {
  const other = { id: 'r1', sort: 'user_u2', lastTimeMessageRead: 0 }
  const own = { id: 'r1', sort: 'user_u1' }
  // JSON.stringify calls toJSON whenever an answer is built, so the read time differs from one
  // answer to the next.
  let requests = 0
  // Each request renews the time at which the user has read the chat.
  const renewed = { ...own, lastTimeMessageRead: { toJSON: () => ++requests } }
  const { run, sent } = start({ data: [other, renewed] })
  const read = () => run(() => ChatroomUsersCache.getCachedChatroomUsers('r1', URL))
  await read()
  await run(() => ChatMessageCache.getMessagesFromDb('r1', URL, {}))
  // The dates must differ for the members to count as newer than the messages just cached.
  await new Promise((resolve) => setTimeout(resolve, 2))
  await read()
  // One request for the members, one for the messages, and one more for the members because the
  // messages were newer.
  expect(sent).toHaveLength(3)
  expect((await read()).data).toEqual({ data: [other, own] })
  expect(sent).toHaveLength(3)

  // A poll with the same members writes nothing, however long their list is.
  const write = jest.spyOn(mockDevice.store, 'set')
  await run(() => ChatroomUsersCache.getChatroomUsersFromDb('r1', URL))
  expect(write).not.toHaveBeenCalled()
})
