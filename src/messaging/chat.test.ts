import { waitFor } from '@testing-library/react-native'
import { take } from 'typed-redux-saga'
import { authActions } from '#/core/auth/actions'
import { CHAT_KEY } from '#/core/cache/keys'
import { commonActions } from '#/core/common/actions'
import { connection } from '#/core/http/HttpRequests'
import { connectivitySagas } from '#/core/offline/tasks'
import { action, successType } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { selectLatestReadMessages, selectMessageBlocks } from '#/messaging/chat/chatMessages'
import { selectChatRows } from '#/messaging/chat/chatRows'
import { downloadAttachment } from '#/messaging/chat/downloadAttachment'
import { describeFile } from '#/messaging/chat/FileAttachment'
import { type ChatMessageRecord, SCANNING } from '#/messaging/records'
import { messageActions, messageType, sendRequest, uploadRequest } from '#/messaging/requests'
import { selectChatTitle } from '#/messaging/selectors'
import { MessageState, message } from '#/messaging/slice'
import { chatSagas } from '#/messaging/tasks/chatSagas'
import { files } from '#/platform/files'
import { RefusedDownload } from '#/platform/RefusedDownload'
import { UnsendableFile } from '#/platform/UnsendableFile'
import { UserState, user } from '#/profile/slice'
import { connect } from '#/recruiters/connections/slice'
import { type Answers, refusal, startFeature, wholeBody } from '#/testing/startFeature'
import { token } from '#/testing/token'

const mockDevice = { store: jest.requireActual('#/testing/memoryStore').memoryStore().store }
jest.mock('#/platform/keyValueStore', () => ({
  get keyValueStore() {
    return mockDevice.store
  },
}))
jest.mock('#/platform/network', () => ({
  network: { read: async () => ({ type: 'wifi' }), watch: () => () => undefined },
}))

beforeEach(() => {
  mockDevice.store = jest.requireActual('#/testing/memoryStore').memoryStore().store
})

const { CHATROOM } = messageType
const { GET_CHAT, GET_CHAT_POLLING, GET_LATEST_MESSAGES, DELETE_MESSAGE } = messageActions

const MINUTE = 60_000
const START = Date.UTC(2026, 0, 5, 12)
const sortOf = (number: number) => `message_${String(number).padStart(4, '0')}`

/** Message 7 was written seven minutes after the first. */
const written = (number: number, more: object = {}) => ({
  id: 'r1',
  sort: sortOf(number),
  userId: 'u2',
  message: `Message ${number}`,
  updatedAt: new Date(START + number * MINUTE).toISOString(),
  ...more,
})
const page = (numbers: number[], lastKey?: object) =>
  wholeBody({ data: { messages: numbers.map((number) => written(number)) }, lastKey })
const person = (id: string, firstName: string, more: object = {}) => ({
  id: 'r1',
  sort: `user_${id}`,
  profile: { id, firstName, lastName: 'Oak', roles: ['general'] },
  ...more,
})
const room = (latest?: number, more: object = {}) => ({
  id: 'r1',
  name: 'Squad',
  type: 'default',
  userCount: 2,
  unreadMessageCount: 0,
  latestMessage: latest === undefined ? undefined : written(latest),
  ...more,
})
const cursorAt = (number: number) => ({ id: { S: 'r1' }, sort: { S: sortOf(number) } })

const ROOMS = 'GET /chatrooms/chatrooms'
const MESSAGES = 'GET /chatrooms/chatrooms/r1/messages?limit=20&version=2.4.0'
const UNREAD = 'GET /chatrooms/chatrooms/r1/messages?unread=true&version=2.4.0'
const USERS = 'GET /chatrooms/chatrooms/r1/users'
const POST = 'POST /chatrooms/chatrooms/r1/messages'
const UPLOAD = 'POST /chatroom-files/upload'

const file = { uri: 'a', name: 'a.pdf', type: 'file', extension: 'pdf' } as const

function start(answers: Answers = {}, held: Parameters<typeof MessageState>[0] = {}) {
  const app = startFeature({
    slices: { message, user, connect },
    state: { user: UserState({ loggedInUser: { id: 'u1' } }), message: MessageState(held) },
    tasks: [chatSagas, connectivitySagas],
    answers: { [USERS]: [person('u1', 'Ann'), person('u2', 'Ben')], [ROOMS]: [room()], ...answers },
  })
  const texts = () =>
    selectMessageBlocks(app.store.getState())
      .flatMap(({ data }) => data)
      .map(({ record }) => record.message)
  const open = (useCache = true) =>
    app.request(GET_CHAT, { id: 'r1', type: CHATROOM, initial: true, useCache })
  const next = () => app.request(GET_CHAT, { id: 'r1', type: CHATROOM })
  const send = (text: string) => app.store.dispatch(sendRequest('r1', CHATROOM, text))
  return { ...app, texts, open, next, send, fetched: () => app.sent().map(([path]) => path) }
}

test('a chat opens from the device when the copy holds its latest message, else from the service', async () => {
  const app = start({ [MESSAGES]: page([3, 2, 1]), [ROOMS]: [room(3)] })
  await app.request(GET_LATEST_MESSAGES)
  await app.open()
  // Somebody deletes a message, which the copy still has.
  app.answers[MESSAGES] = page([3, 1])
  app.store.dispatch(action(messageActions.CLEAR_CHAT, {}))
  await app.open()
  expect(app.texts()).toEqual(['Message 3', 'Message 2', 'Message 1'])
  await waitFor(() => expect(app.texts()).toEqual(['Message 3', 'Message 1']))
  expect(app.fetched().filter((path) => path === MESSAGES)).toHaveLength(2)

  // Read on another device: nothing is unread, but the copy lacks it.
  Object.assign(app.answers, { [ROOMS]: [room(4)], [MESSAGES]: page([4, 3, 2, 1]) })
  await app.request(GET_LATEST_MESSAGES)
  await app.open()
  expect(app.texts()[0]).toBe('Message 4')
})

test('pages follow each other to the first message, and a reload keeps what it can until it has ended', async () => {
  const cursor = cursorAt(2)
  const second = `GET /chatrooms/chatrooms/r1/messages?startAt=${encodeURIComponent(JSON.stringify(cursor))}&limit=20&version=2.4.0`
  const app = start({ [MESSAGES]: page([3, 2], cursor), [second]: page([1, 0]) })
  await app.open()
  await app.next()
  await app.next()
  expect(app.texts()).toHaveLength(4)
  expect(app.fetched().filter((path) => path === second)).toHaveLength(1)

  app.answers[MESSAGES] = refusal(500)
  await expect(app.open(false)).rejects.toBe('Error getting chat')
  expect(app.texts()).toHaveLength(4)
  app.answers[MESSAGES] = page([3], cursor)
  await app.open(false)
  expect(app.texts()).toEqual(['Message 3'])
})

test('what arrives for a chat that has been left does not open it again', async () => {
  const app = start({ [MESSAGES]: page([1]) })
  const loading = app.open()
  app.store.dispatch(action(messageActions.CLEAR_CHAT, { payload: { chatId: 'other' } }))
  expect(app.store.getState().message.currentId).toBe('r1')
  app.store.dispatch(action(messageActions.CLEAR_CHAT, { payload: { chatId: 'r1' } }))
  await loading
  expect(app.store.getState().message).toMatchObject({ currentId: null, messages: [] })
})

test('of the requests during a load, the last one runs; one of the next chat drops them', async () => {
  let answer = () => {}
  const otherUsers = 'GET /chatrooms/chatrooms/r2/users'
  const app = start({ [MESSAGES]: page([3, 2], cursorAt(2)), [otherUsers]: [] })
  await app.open()
  const fetching = jest.mocked(globalThis.fetch)
  const answerAtOnce = fetching.getMockImplementation() as typeof fetch
  fetching.mockImplementation(async (...call) => {
    if (String(call[0]).includes('startAt'))
      await new Promise<void>((resolve) => (answer = resolve))
    return answerAtOnce(...call)
  })
  const pages = [app.next(), app.next(), app.next()]
  const other = app.request(GET_CHAT, { id: 'r2', type: CHATROOM, initial: true })
  answer()
  await Promise.all([...pages, other])
  expect(app.fetched().filter((path) => String(path).includes('startAt'))).toHaveLength(1)
  expect(app.store.getState().message.currentId).toBe('r2')
})

test('a sent message is listed at once, and replaced by what the service made of it', async () => {
  const app = start({ [MESSAGES]: page([1]), [POST]: written(2, { userId: 'u1', message: 'Hi' }) })
  await app.open()
  app.send('Hi')
  const [block] = selectMessageBlocks(app.store.getState())
  expect(block?.data[0]).toMatchObject({ pending: true, loading: true, record: { message: 'Hi' } })
  await waitFor(() => expect(app.store.getState().message.pending).toEqual([]))
  expect(app.texts()).toEqual(['Hi', 'Message 1'])
})

test('messages without a network wait in the chat, arrive once and in order, and spare the next draft', async () => {
  const posted: string[] = []
  const app = start({ [MESSAGES]: page([]), [POST]: new Error('Network request failed') })
  await app.open()
  app.send('One')
  await waitFor(() => expect(app.store.getState().offlineQueue.queuedItems.size).toBe(1))
  // The network is back, but what was written first goes first.
  app.answers[POST] = () => {
    const body = app.sent().at(-1)?.[1] as { message: string }
    posted.push(body.message)
    return written(posted.length, { userId: 'u1', message: body.message })
  }
  app.send('Two')
  await waitFor(() => expect(app.store.getState().offlineQueue.queuedItems.size).toBe(2))
  expect(app.texts()).toEqual(['Two', 'One'])
  const draft = { chatId: 'r1', message: { text: 'Thr' } }
  app.store.dispatch(action(messageActions.UPDATE_IN_PROGRESS_MESSAGE, { payload: draft }))
  app.store.dispatch({ type: commonActions.ONLINE })
  await waitFor(() => expect(posted).toEqual(['One', 'Two']))
  await waitFor(() => expect(app.store.getState().message.pending).toEqual([]))
  expect(app.store.getState().message.inProgressMessages.r1).toEqual({ text: 'Thr' })
})

test('a file and its text that wait for a network go before what was written later, and spare the next draft', async () => {
  jest.spyOn(files, 'part').mockResolvedValue(new Blob())
  jest.spyOn(files, 'copy').mockResolvedValue()
  const app = start({
    [UPLOAD]: new Error('Network request failed'),
    [POST]: new Error('Network request failed'),
  })
  const queued = () => app.store.getState().offlineQueue.queuedItems.size
  const upload = uploadRequest('r1', CHATROOM, 'The letter', file)
  app.store.dispatch(upload)
  await waitFor(() => expect(queued()).toBe(1))
  const draft = { chatId: 'r1', message: { text: 'Nex' } }
  app.store.dispatch(action(messageActions.UPDATE_IN_PROGRESS_MESSAGE, { payload: draft }))
  const before = app.sent().length
  // The network is back, but what was written first goes first.
  Object.assign(app.answers, { [UPLOAD]: written(1), [POST]: written(2) })
  app.send('Later')
  app.store.dispatch(uploadRequest('r1', CHATROOM, '', file))
  await waitFor(() => expect(queued()).toBe(0))
  expect(app.store.getState().message.pending).toEqual([])
  expect(app.sent().slice(before)).toEqual([
    [UPLOAD, expect.anything()],
    [POST, { message: 'The letter' }],
    [POST, { message: 'Later' }],
    [UPLOAD, expect.anything()],
  ])
  expect(app.store.getState().message.inProgressMessages.r1).toEqual({ text: 'Nex' })

  // What is refused comes back without replacing what has been written since.
  Object.assign(app.answers, { [UPLOAD]: refusal(409), [POST]: refusal(409) })
  await expect(
    app.request(messageActions.SEND_MESSAGE_WITH_ATTACHMENT, upload.params, upload.meta),
  ).rejects.toThrow()
  app.send('Dear Dana')
  await waitFor(() => expect(queued()).toBe(0))
  const returned = { text: 'The letter\nDear Dana\nNex', attachment: file }
  expect(app.store.getState().message).toMatchObject({
    inProgressMessages: { r1: returned },
    pending: [],
  })
})

test('a file that has waited is not announced as sent when its text is refused after it', async () => {
  jest.spyOn(files, 'part').mockResolvedValue(new Blob())
  jest.spyOn(files, 'copy').mockResolvedValue()
  const app = start({ [UPLOAD]: new Error('Network request failed'), [POST]: refusal(409) })
  const queued = () => app.store.getState().offlineQueue.queuedItems.size
  app.store.dispatch(uploadRequest('r1', CHATROOM, 'The letter', file))
  await waitFor(() => expect(queued()).toBe(1))
  app.answers[UPLOAD] = written(1)
  app.store.dispatch({ type: commonActions.ONLINE })
  await waitFor(() => expect(queued()).toBe(0))
  const draft = () => app.store.getState().message.inProgressMessages.r1
  await waitFor(() => expect(draft()).toMatchObject({ text: 'The letter' }))
  expect(app.toasts()).toEqual([])
})

test('a file that cannot be sent comes back with its text after it has waited, also on a VPN', async () => {
  jest.spyOn(files, 'copy').mockResolvedValue()
  jest.spyOn(files, 'part').mockRejectedValue(new UnsendableFile('Too large'))
  const app = start({ [POST]: written(1) })
  const queue = () => app.store.getState().offlineQueue.queuedItems.toArray()
  app.store.dispatch({ type: commonActions.OFFLINE })
  connection.isLost = true
  app.store.dispatch(uploadRequest('r1', CHATROOM, 'The flyover', file))
  await waitFor(() => expect(queue()).toMatchObject([{ isSending: false }]))
  // On a VPN the app stays offline, but requests get through.
  connection.isLost = false
  app.send('Later')
  await waitFor(() => expect(queue()).toEqual([]))
  const draft = app.store.getState().message.inProgressMessages.r1
  expect(draft).toMatchObject({ text: 'The flyover', attachment: file })
  expect(app.errors()).toEqual([['Too large', true]])
})

test('a file is not sent in the name of somebody who signs in while the session is renewed', async () => {
  jest.spyOn(files, 'copy').mockResolvedValue()
  const app = start()
  app.store.dispatch({
    type: successType(authActions.REFRESH_TOKEN),
    payload: { token: token(-1) },
  } as never)
  app.run(function* (): SagaGenerator {
    yield* take(authActions.REFRESH_TOKEN)
    app.signIn('u2')
  })
  app.store.dispatch(uploadRequest('r1', CHATROOM, '', file))
  const queued = () => app.store.getState().offlineQueue.queuedItems.toArray()
  await waitFor(() => expect(queued()).toMatchObject([{ madeBy: 'u1', isSending: false }]))
  expect(app.fetched()).not.toContain(UPLOAD)
})

test('two quick messages reach the service in the order in which they were written', async () => {
  let answer = () => {}
  const app = start({ [MESSAGES]: page([]), [POST]: written(1) })
  await app.open()
  const fetching = jest.mocked(globalThis.fetch)
  const answerAtOnce = fetching.getMockImplementation() as typeof fetch
  fetching.mockImplementation(async (...call) => {
    const response = await answerAtOnce(...call)
    if (call[1]?.method === 'POST') await new Promise<void>((resolve) => (answer = resolve))
    return response
  })
  const bodies = () => app.sent().flatMap(([path, body]) => (path === POST ? [body] : []))
  app.send('One')
  app.send('Two')
  await waitFor(() => expect(bodies()).toHaveLength(1))
  await new Promise(setImmediate)
  expect(bodies()).toEqual([{ message: 'One' }])
  answer()
  await waitFor(() => expect(bodies()).toEqual([{ message: 'One' }, { message: 'Two' }]))
  answer()
})

test('a poll adds what is unread, and what another device has read or sent', async () => {
  const app = start({ [MESSAGES]: page([1]), [ROOMS]: [room(1)] })
  await app.request(GET_LATEST_MESSAGES)
  await app.open()
  Object.assign(app.answers, {
    [UNREAD]: page([3]),
    [ROOMS]: [room(3)],
    [MESSAGES]: page([3, 2, 1]),
  })
  await app.request(GET_CHAT_POLLING, { id: 'r1', type: CHATROOM })
  expect(app.texts()).toEqual(['Message 3', 'Message 1'])
  app.answers[UNREAD] = page([])
  const messages = () => app.store.getState().message.messages
  const held = messages()
  await app.request(GET_LATEST_MESSAGES)
  await app.request(GET_CHAT_POLLING, { id: 'r1', type: CHATROOM })
  expect(app.texts()).toEqual(['Message 3', 'Message 2', 'Message 1'])
  // They keep their downloaded files.
  expect(held.filter((one) => !messages().includes(one))).toEqual([])
  const loads = app.fetched().filter((path) => path === MESSAGES).length
  await app.request(GET_CHAT_POLLING, { id: 'r1', type: CHATROOM })
  expect(app.fetched().filter((path) => path === MESSAGES)).toHaveLength(loads)

  // More than a page was read elsewhere: the older ones follow from there.
  Object.assign(app.answers, {
    [UNREAD]: page([]),
    [ROOMS]: [room(9)],
    [MESSAGES]: page([9, 8], cursorAt(8)),
  })
  await app.request(GET_LATEST_MESSAGES)
  await app.request(GET_CHAT_POLLING, { id: 'r1', type: CHATROOM })
  await waitFor(() => expect(app.texts()).toEqual(['Message 9', 'Message 8']))
  expect(app.store.getState().message.messagesLastKey).toBe(JSON.stringify(cursorAt(8)))
})

test('a file that is being scanned is shown once the service gives it out', async () => {
  const sent = written(2, { attachmentId: 'r1/plan.pdf', attachmentType: 'file/pdf' })
  const answer = wholeBody({ data: { messages: [sent] } })
  const app = start({ [MESSAGES]: page([1]), [UNREAD]: answer })
  jest.spyOn(files, 'find').mockResolvedValue(null)
  const downloading = jest.spyOn(files, 'download').mockRejectedValue(new RefusedDownload())
  const poll = () => app.request(GET_CHAT_POLLING, { id: 'r1', type: CHATROOM })
  const shown = () => app.store.getState().message.messages.at(-1)
  await app.open()
  await poll()
  await waitFor(() => expect(shown()?.attachmentId).toBe(SCANNING))

  Object.assign(app.answers, { [UNREAD]: page([]), [MESSAGES]: answer })
  await poll()
  await waitFor(() => expect(downloading).toHaveBeenCalledTimes(2))
  expect(shown()?.attachmentId).toBe(SCANNING)

  downloading.mockResolvedValue('file:///plan.pdf')
  await poll()
  await waitFor(() => expect(shown()?.attachment?.uri).toBe('file:///plan.pdf'))
  await poll()
  expect(app.fetched().filter((path) => path === MESSAGES)).toHaveLength(3)
})

test.each([
  ['MY%20R%C3%89SUM%C3%89.PDF', 'MY RÉSUMÉ.PDF'],
  ['100%.pdf', '100%.pdf'],
])('a file that was sent as "%s" is shown and kept as "%s"', async (sentName, name) => {
  jest.spyOn(files, 'find').mockResolvedValue(null)
  const downloading = jest.spyOn(files, 'download').mockResolvedValue('file:///1')
  const attachmentId = `r1/7/${sentName}`
  const messages = [written(1, { attachmentId, attachmentType: 'file/pdf' })]
  await start({ [MESSAGES]: wholeBody({ data: { messages } }) }).open()
  await waitFor(() => expect(downloading).toHaveBeenCalled())
  const path = `/r1/7/${encodeURIComponent(sentName)}?token=`
  expect(downloading).toHaveBeenCalledWith(expect.stringContaining(path), name, 'chat/r1/7/')
  expect(describeFile(attachmentId).name).toBe(name)
})

test('a file that could not be loaded is not taken for one that is being scanned, and is tried again', async () => {
  const sent = written(1, { attachmentId: 'r1/plan.pdf', attachmentType: 'file/pdf' })
  const app = start({ [MESSAGES]: wholeBody({ data: { messages: [sent] } }) })
  jest.spyOn(files, 'find').mockResolvedValue(null)
  const downloading = jest.spyOn(files, 'download').mockRejectedValueOnce(new Error('Disk full'))
  const shown = () => app.store.getState().message.messages[0] as ChatMessageRecord
  await app.open()
  await waitFor(() => expect(shown()).toMatchObject({ ...sent, attachment: null }))

  downloading.mockResolvedValue('file:///plan.pdf')
  downloadAttachment(app.store, shown())
  await waitFor(() => expect(shown().attachment?.uri).toBe('file:///plan.pdf'))
})

test('a chat that is gone when it is polled closes without an error', async () => {
  const members = { 'GET /chatrooms/chatrooms/users': [] }
  const app = start({ [MESSAGES]: page([1]), [UNREAD]: refusal(404), ...members })
  await app.open()
  app.answers[ROOMS] = []
  await app.request(GET_CHAT_POLLING, { id: 'r1', type: CHATROOM })
  const { currentId, latestChatrooms } = app.store.getState().message
  expect([currentId, latestChatrooms, app.errors()]).toEqual([null, [], []])
})

test('deleting the newest message makes the one before it the latest of the list', async () => {
  const app = start({ [MESSAGES]: page([2, 1]), [ROOMS]: [room(2)] })
  await app.request(GET_LATEST_MESSAGES)
  await app.open()
  await app.request(DELETE_MESSAGE, { chatId: 'r1', messageId: '0002' })
  const [listed] = app.store.getState().message.latestChatrooms
  expect(listed?.latestMessage?.sort).toBe(sortOf(1))
  await app.request(DELETE_MESSAGE, { chatId: 'r1', messageId: '0001' })
  expect(app.store.getState().message.latestChatrooms[0]?.latestMessage).toBeUndefined()
})

test('a message that is gone already counts as deleted, also when its file arrives later', async () => {
  let arrive = (_: string) => {}
  jest.spyOn(files, 'find').mockResolvedValue(null)
  jest.spyOn(files, 'download').mockReturnValue(new Promise((resolve) => (arrive = resolve)))
  const sent = written(2, { attachmentId: 'r1/plan.pdf', attachmentType: 'file/pdf' })
  const app = start({
    [MESSAGES]: wholeBody({ data: { messages: [sent, written(1)] } }),
    'DELETE /chatrooms/chatrooms/r1/messages/0002': refusal(404),
  })
  await app.open()
  await app.request(DELETE_MESSAGE, { chatId: 'r1', messageId: '0002' })
  arrive('file:///plan.pdf')
  const arrived = successType(messageActions.GET_CHAT_ATTACHMENTS)
  await waitFor(() => expect(app.actions.map(({ type }) => type)).toContain(arrived))
  expect(app.texts()).toEqual(['Message 1'])
  expect(await mockDevice.store.get(`vantor:${CHAT_KEY}_r1`)).not.toContain('plan.pdf')
})

test('a message starts a new block after six minutes, and runs are marked by sender', async () => {
  const by = (number: number, userId: string, seconds = 0) =>
    written(number, { userId, updatedAt: START + number * MINUTE + seconds * 1000 })
  const messages = [by(11, 'u2', 59), by(6, 'u2'), by(0, 'u9'), by(-4, 'u9')]
  const app = start({ [MESSAGES]: wholeBody({ data: { messages } }) })
  await app.open()
  const blocks = selectMessageBlocks(app.store.getState())
  const runs = blocks.map(({ data }) =>
    data.map(({ sender, firstFromUser, lastFromUser }) => [
      sender.fullName,
      firstFromUser,
      lastFromUser,
    ]),
  )
  expect(runs).toEqual([
    [
      ['Ben Oak', false, true],
      ['Ben Oak', true, false],
    ],
    [
      ['Unknown User', false, true],
      ['Unknown User', true, false],
    ],
  ])
})

test('readers are listed under the newest message of others that they have read', async () => {
  const lastTimeMessageRead = START + 2.5 * MINUTE
  const members = [
    person('u1', 'Ann', { lastTimeMessageRead: START + 9 * MINUTE }),
    person('u2', 'Ben', { lastTimeMessageRead }),
    person('u3', 'Cleo', { lastTimeMessageRead }),
    person('u4', 'Ben', { lastTimeMessageRead }),
  ]
  const messages = [written(3), written(2), written(1, { userId: 'u1' })]
  const app = start({ [MESSAGES]: wholeBody({ data: { messages } }), [USERS]: members })
  await app.request(GET_LATEST_MESSAGES)
  await app.open()
  expect([...selectLatestReadMessages(app.store.getState())]).toEqual([
    [sortOf(1), ['Ben O']],
    [sortOf(2), ['Cleo', 'Ben O']],
  ])
  // The service also names the last message that another member has read, which may be the member's own.
  app.answers[UNREAD] = { messages: [], user: { lastRead: sortOf(3) } }
  await app.request(GET_CHAT_POLLING, { id: 'r1', type: CHATROOM })
  const rows = selectChatRows(app.store.getState(), 'r1')
  expect(rows.flatMap(({ key }) => (/^seen/.test(key) ? [key] : []))).toEqual([
    `seen-${sortOf(2)}`,
    `seen-${sortOf(1)}`,
  ])
  expect(selectChatTitle(app.store.getState()).title).toBe('Squad | 2 Members')
})

test('a message that waits to be sent is read by nobody', async () => {
  const app = start({
    [MESSAGES]: wholeBody({ data: { messages: [written(1, { userId: 'u1' })] } }),
    [USERS]: [person('u2', 'Ben', { lastTimeMessageRead: Date.now() + MINUTE })],
    [POST]: new Error('Network request failed'),
  })
  await app.open()
  app.send('Hi')
  expect(app.texts()).toEqual(['Hi', 'Message 1'])
  expect([...selectLatestReadMessages(app.store.getState())]).toEqual([[sortOf(1), ['Ben']]])
})

test('a conversation from before there were rooms is named after the other person, and marked once read', async () => {
  const id = 'u1_u2'
  const path = `GET /chatrooms/chatrooms/${id}/messages`
  const messages = [written(2, { id, userId: 'u1' }), written(1, { id })]
  const app = start({
    [`${path}?limit=20&version=2.4.0`]: wholeBody({ data: { messages } }),
    [`${path}?unread=true&version=2.4.0`]: { messages: [], user: { lastRead: sortOf(2) } },
    [`GET /chatrooms/chatrooms/${id}/users`]: [],
  })
  const profile = { id: 'u2', firstName: 'Ben', lastName: 'Oak' }
  const connection = { id: 'u1', sort: 'connection_1', profile }
  app.store.dispatch({ type: 'OVERRIDE_CONNECTIONS', payload: [connection] })
  const chat = { id, type: messageType.DIRECT }
  await app.request(GET_CHAT, { ...chat, initial: true })
  await app.request(GET_CHAT_POLLING, chat)
  expect(selectChatTitle(app.store.getState()).title).toBe('Ben Oak')
  const rows = selectChatRows(app.store.getState(), id)
  expect(rows.map(({ key }) => key)).toEqual([
    `seen-${sortOf(2)}`,
    sortOf(2),
    sortOf(1),
    `header-${sortOf(1)}`,
  ])
})

test('a room for two that somebody else has begun comes with its members', async () => {
  const direct = { id: 'r2', name: 'Ben', type: 'direct' }
  const users = [person('u1', 'Ann'), person('u2', 'Ben')]
  const app = start({ [ROOMS]: [direct], 'GET /chatrooms/chatrooms/users': [{ id: 'r2', users }] })
  await app.request(GET_LATEST_MESSAGES)
  await app.request(GET_LATEST_MESSAGES)
  expect(app.store.getState().message.latestChatrooms[0]?.users).toHaveLength(2)
  expect(app.fetched().filter((path) => path === 'GET /chatrooms/chatrooms/users')).toHaveLength(1)
})

test('a deleted group counts as deleted when the list then fails to load', async () => {
  const app = start({ [ROOMS]: refusal(500) })
  await app.request(messageActions.DELETE_CHATROOM, { chatId: 'r1', chatName: 'Squad' })
  expect(app.toasts()).toEqual(['Squad deleted.'])
  expect(app.errors()).toEqual([['Error getting latest messages', true]])
})

describe('a message to several people goes to their group', () => {
  const members = (...ids: string[]) => ids.map((id) => person(id, id))
  const ALL_MEMBERS = 'GET /chatrooms/chatrooms/users'
  const loaded = [
    { id: 'r1', users: members('u1', 'u2', 'u4') },
    { id: 'r3', users: members('u1', 'u2', 'u3') },
  ]

  test.each([
    ['among the loaded members', loaded, ['r2']],
    ['by asking each group when these fail to load', refusal(500), ['r1', 'r2', 'r3']],
  ])('which is found %s', async (_, answer, asked) => {
    const membersOf = (id: string) => `GET /chatrooms/chatrooms/${id}/users`
    const app = start({
      [ROOMS]: ['r1', 'r2', 'r3', 'r4'].map((id) => room(undefined, { id, userCount: 3 })),
      [ALL_MEMBERS]: answer,
      [membersOf('r1')]: members('u1', 'u2', 'u4'),
      [membersOf('r2')]: members('u1', 'u3', 'u4'),
      [membersOf('r3')]: members('u1', 'u2', 'u3'),
      'POST /chatrooms/chatrooms/r3/messages': written(1, { id: 'r3' }),
    })
    const params = { userIds: ['u2', 'u3'], groupName: '', message: 'Hi' }
    await app.request(messageActions.CREATE_NEW_MESSAGE, { params })
    expect(app.fetched()).toEqual([
      ROOMS,
      ALL_MEMBERS,
      ...asked.map(membersOf),
      'POST /chatrooms/chatrooms/r3/messages',
    ])
  })
})

test.each([
  ['', 'r8'],
  ['Squad', 'r7'],
])(
  'a group named "%s" takes the empty one that an attempt has left behind',
  async (groupName, id) => {
    const own = { createdBy: 'u1', type: 'default', userCount: 1 }
    const app = start({
      [ROOMS]: [
        { ...own, id: 'r5', name: 'Squad', createdBy: 'u2' },
        { ...own, id: 'r6', name: 'Squad', latestMessage: written(1) },
        // Emptied by its owner, who has named it.
        { ...own, id: 'r4', name: 'Runners' },
        { ...own, id: 'r8', name: 'Group 3' },
        { ...own, id: 'r7', name: 'Squad' },
      ],
      'GET /chatrooms/chatrooms/users': [],
      [`POST /chatrooms/chatrooms/${id}/users`]: [],
      [`POST /chatrooms/chatrooms/${id}/messages`]: written(1, { id }),
    })
    const params = { userIds: ['u2', 'u3'], groupName, message: 'Hi' }
    await app.request(messageActions.CREATE_NEW_MESSAGE, { params })
    expect(app.fetched()).not.toContain('POST /chatrooms/chatrooms')
  },
)

test('a first message that waits for another is not sent in the name of the next user', async () => {
  const app = start({
    [ROOMS]: () => {
      app.signIn('u9')
      return []
    },
  })
  const write = (message: string) =>
    app.request(messageActions.CREATE_NEW_MESSAGE, { params: { userIds: ['u2', 'u3'], message } })
  await Promise.all([write('One'), write('Two')])
  expect(app.fetched()).toEqual([ROOMS])
})

test('half a new group is removed when a member cannot be added', async () => {
  const groups = 'POST /chatrooms/chatrooms'
  const app = start({
    [ROOMS]: [],
    'GET /chatrooms/chatrooms/users': [],
    [groups]: room(undefined, { id: 'r9' }),
    'POST /chatrooms/chatrooms/r9/users': refusal(403),
  })
  const params = { userIds: ['u2', 'u3'], groupName: 'Squad', message: 'Hi' }
  await expect(app.request(messageActions.CREATE_NEW_MESSAGE, { params })).rejects.toBe(
    'Error creating new message',
  )
  expect(app.fetched()).toContain('DELETE /chatrooms/chatrooms/r9')
})
