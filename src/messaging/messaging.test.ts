import { waitFor } from '@testing-library/react-native'
import { authActions } from '#/core/auth/actions'
import { commonActions } from '#/core/common/actions'
import { navigationActions } from '#/core/navigation/requests'
import { request } from '#/core/requests/request'
import { type Action, successType } from '#/core/requests/requestType'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import { messageActions } from '#/messaging/requests'
import {
  selectAtpChatroom,
  selectLatestMessagesSorted,
  selectUnreadMessagesCount,
} from '#/messaging/selectors'
import { MessageState, message } from '#/messaging/slice'
import { chatSagas } from '#/messaging/tasks/chatSagas'
import { UserState, user } from '#/profile/slice'
import { reachBackend } from '#/testing/localServices'
import { answerRequests } from '#/testing/services'
import { startFeature } from '#/testing/startFeature'
import { token } from '#/testing/token'
import { TestServices } from '../../local/testServices'

const { GET_LATEST_MESSAGES, INITIALIZE_MESSAGES, NAVIGATE_TO_CHAT } = messageActions

afterEach(() => jest.restoreAllMocks())

function start(access: string | null, chats = MessageState(), id = 'user-recruiter') {
  const app = startFeature({
    slices: { message, user },
    state: {
      message: chats,
      user: UserState({ loggedInUser: { id, lastName: 'Whitlock' } }),
    },
    tasks: [chatSagas],
    access,
  })
  return {
    ...app,
    open: (userId: string) =>
      app.store.dispatch(request(NAVIGATE_TO_CHAT, { userId, chatType: 'DIRECT' })),
    opened: () => app.opened().map(([, params]) => params),
  }
}

describe('with the services', () => {
  const services = new TestServices()
  beforeAll(() => services.start())
  afterAll(() => services.stop())
  beforeEach(async () => {
    await services.call('POST', '/control/reset')
    reachBackend(services)
  })

  test('the chat with a person opens, and is created once for repeated taps', async () => {
    const { token: access } = await services.signIn('recruiter')
    const app = start(access)
    app.open('user-dep')
    await waitFor(() => expect(app.opened()).toEqual([{ chatId: 'room-2', chatType: 'CHATROOM' }]))

    app.open('user-lena')
    app.open('user-lena')
    await waitFor(() => expect(app.opened()).toHaveLength(2))
    app.open('user-lena')
    await waitFor(() => expect(app.opened()).toHaveLength(3))
    expect(app.opened()[2]).toEqual(app.opened()[1])

    const { body: requests } = await services.call<{ method: string; body: object }[]>(
      'GET',
      '/control/requests',
    )
    const begun = requests.filter(({ method }) => method === 'POST').map(({ body }) => body)
    const room = { name: "Whitlock's Group 6", type: 'direct', toUserId: 'user-lena' }
    expect(begun.slice(1)).toEqual([room])

    app.open('user-samir')
    await waitFor(() => expect(app.errors()).toContainEqual(['Error creating chatroom', true]))
    expect(app.opened()).toHaveLength(3)
  })

  test('the list loads with the session, with the number of unread messages', async () => {
    const app = start((await services.signIn('dep')).token, undefined, 'user-dep')
    app.store.dispatch({ type: successType(authActions.INIT_AUTH), payload: {} } as Action)
    await waitFor(() => expect(selectUnreadMessagesCount(app.store.getState())).toBe(4))
    const [direct] = app.store.getState().message.latestChatrooms
    expect(direct?.users?.map(({ profile }) => profile?.firstName)).toEqual(['Jonah', 'Dana'])
  })
})

const rooms = (...data: object[]) => ({ body: JSON.stringify({ data }) })
const member = { sort: 'user_u2', profile: { id: 'u2' } }
const isMembers = (url: string) => url.endsWith('/users')

test('a chat begins only when it is certain that there is none', async () => {
  const listed = rooms({ id: 'r1', name: 'Chat', type: 'direct' })
  const sent = answerRequests(({ url }) => (isMembers(url) ? { status: 500 } : listed))
  const app = start(token(600))
  app.open('u2')
  await waitFor(() => expect(app.errors()).toHaveLength(3))
  expect(app.errors().at(-1)).toEqual(['Error getting latest messages', true])
  expect(sent.map(({ method }) => method)).toEqual(['GET', 'GET'])
  expect(app.opened()).toEqual([])
})

test('a sign-out during a load leaves no chats to the next user, and creates none', async () => {
  const sent = answerRequests(({ url }) => {
    if (isMembers(url)) app.signIn('next')
    return rooms({ id: 'r1', name: 'Lee', type: 'direct', users: [] })
  })
  const app = start(token(600))
  await app.run(() => runAsyncSaga(NAVIGATE_TO_CHAT, { userId: 'u2', chatType: 'DIRECT' }))
  expect(sent).toHaveLength(2)
  expect(app.store.getState().message.latestChatrooms).toEqual([])
  expect([app.errors(), app.opened()]).toEqual([[], []])
})

test('a notification that is opened while the chat loads wins', async () => {
  answerRequests(({ url }) =>
    rooms({
      id: 'r1',
      name: 'Lee',
      type: 'direct',
      ...(isMembers(url) && { users: [member] }),
    }),
  )
  const app = start(token(600))
  const open = () =>
    app.run(() => runAsyncSaga(NAVIGATE_TO_CHAT, { userId: 'u2', chatType: 'DIRECT' }))
  const overtaken = open()
  app.store.dispatch(
    request(navigationActions.HANDLE_NOTIFICATION_NAVIGATION, { notification: {} }),
  )
  await overtaken
  expect(app.opened()).toEqual([])
  await open()
  expect(app.opened()).toEqual([{ chatId: 'r1', chatType: 'CHATROOM' }])
})

test('a chat that is tapped again while it begins, after something else, begins once', async () => {
  const listed: object[] = []
  let begin = () => {}
  const begun = new Promise<void>((resolve) => (begin = resolve))
  const fetching = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (_, { method } = {}) => {
      if (method === 'POST') {
        await begun
        listed[0] = { id: 'r1', name: 'Lee', type: 'direct', users: [member] }
      }
      const data = method === 'POST' ? listed[0] : listed
      return { ok: true, status: 200, text: async () => JSON.stringify({ data }) } as Response
    })
  const begins = () => fetching.mock.calls.filter(([, init]) => init?.method === 'POST').length
  const app = start(token(600))
  app.open('u2')
  await waitFor(() => expect(begins()).toBe(1))
  app.store.dispatch(
    request(navigationActions.HANDLE_NOTIFICATION_NAVIGATION, { notification: {} }),
  )
  app.open('u2')
  await new Promise(setImmediate)
  begin()
  await waitFor(() => expect(app.opened()).toEqual([{ chatId: 'r1', chatType: 'CHATROOM' }]))
  expect(begins()).toBe(1)
})

test.each([
  ['without a network', true, false],
  ['refused', false, true],
])('a background load that fails %s shows a toast: %s', async (_, isOffline, isShown) => {
  answerRequests(() => (isOffline ? new Error() : { status: 500 }))
  const app = start(token(600))
  if (isOffline) app.store.dispatch({ type: commonActions.OFFLINE })
  await expect(app.run(() => runAsyncSaga(INITIALIZE_MESSAGES))).rejects.toBe(
    'Error initializing messages',
  )
  app.store.dispatch(request(GET_LATEST_MESSAGES))
  await waitFor(() => expect(app.errors()).toHaveLength(3))
  expect(app.errors()).toEqual([
    ['Error getting latest messages', isShown],
    ['Error initializing messages', isShown],
    ['Error getting latest messages', true],
  ])
})

test('of conversations from before there were rooms, the open one counts as read', () => {
  const one = (id: string, rest?: object) => ({ id, toUserId: 'user-recruiter', ...rest })
  const app = start(null, MessageState({ currentId: 'open' }))
  app.store.dispatch({
    type: successType(GET_LATEST_MESSAGES),
    payload: {
      messages: [one('a'), one('open'), one('b', { readAt: 1 }), one('c', { toUserId: 'u2' })],
      chatrooms: [{ id: 'r1', unreadMessageCount: 2 }, { id: 'r2' }],
    },
  } as Action)
  expect(selectUnreadMessagesCount(app.store.getState())).toBe(3)
})

test('the room for members is the recruiter’s own, not that of a colleague', () => {
  const app = start(null)
  const room = (createdBy: string) => ({ id: createdBy, type: 'atp', createdBy })
  const show = (...chatrooms: object[]) => {
    app.store.dispatch({ type: successType(GET_LATEST_MESSAGES), payload: { chatrooms } } as Action)
    return selectAtpChatroom(app.store.getState())?.id
  }
  expect(show(room('u2'))).toBeUndefined()
  expect(show(room('u2'), room('user-recruiter'))).toBe('user-recruiter')
})

test.each([
  ['is listed and counted', ['general', 'recruiter'], 1],
  ['is neither once that role has ended', ['general'], 0],
])('a chat with a recruiter %s', (_, roles, count) => {
  const app = start(null)
  const users = [
    { sort: 'user_user-recruiter', profile: { id: 'user-recruiter' } },
    { sort: 'user_u2', profile: { id: 'u2', roles } },
  ]
  const chatrooms = [{ id: 'r1', type: 'direct', unreadMessageCount: 1, users }]
  app.store.dispatch({ type: successType(GET_LATEST_MESSAGES), payload: { chatrooms } } as Action)
  const state = app.store.getState()
  expect(selectUnreadMessagesCount(state)).toBe(count)
  expect(selectLatestMessagesSorted(state).DIRECT).toHaveLength(count)
})
