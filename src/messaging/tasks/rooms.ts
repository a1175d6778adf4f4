import { all, call, put, select, take } from 'typed-redux-saga'
import { ACTION, CATEGORY } from '#/core/analytics/records'
import { analyticsActions } from '#/core/analytics/requests'
import { ApiService } from '#/core/api/ApiService'
import { commonActions, successToast } from '#/core/common/actions'
import { createIsLoadingSelector } from '#/core/common/selectors'
import { responseStatus } from '#/core/http/HttpFailure'
import { leaveScreen } from '#/core/navigation/leaveScreen'
import { NavigationService } from '#/core/navigation/NavigationService'
import { prepareScreen } from '#/core/navigation/prepareScreen'
import { navigate, push } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { createMutex } from '#/core/requests/mutex'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { runAsyncSaga, runOrThrow } from '#/core/requests/runAsyncSaga'
import { SagaError } from '#/core/requests/SagaError'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import type { RootState } from '#/core/store/state'
import { type Chatroom, chatroomType } from '#/messaging/records'
import { messageActions, messageType, sendRequest } from '#/messaging/requests'
import { selectChatroomUsersMap, selectLatestChatrooms } from '#/messaging/selectors'
import type { MessageState } from '#/messaging/slice'
import { leaveChat } from '#/messaging/tasks/leaveChat'
import { reloadList } from '#/messaging/tasks/list'
import { toastUnlessOffline } from '#/messaging/tasks/toastUnlessOffline'
import { loggedInUserIdSelector, loggedInUserSelector } from '#/profile/selectors'

const { CHATROOM } = messageType

export const createChatroom = new AsyncSaga(
  messageActions.CREATE_CHATROOM,
  function* ({ params: { chatName: name, type, toUserId } }): SagaGenerator {
    const { data: chat } = (yield* ApiService.createChatroom({ name, type, toUserId })).data
    yield* put(createChatroom.success({ chat }))
  },
)
  .catch(function* (error, { params }): SagaGenerator {
    if (responseStatus(error) !== 409) throw error
    const title = 'Failed to Create Group'
    const message = `Chatroom with name "${params.chatName}" already exists`
    yield* put(createChatroom.error(new SagaError({ title, message })))
  })
  .catch(toastUnlessOffline('Error creating chatroom'))

/** Whose chats are being opened. A second tap must not begin a second chat. */
const opening = new Set<string>()

export const navigateToChat = new AsyncSaga(
  messageActions.NAVIGATE_TO_CHAT,
  function* ({ params: { userId, chatType, chatId } }): SagaGenerator {
    if (chatId) {
      yield* put(navigate(NAV_ROUTES.SEND_MESSAGE_PAGE, { chatId, chatType }))
      return
    }
    if (opening.has(userId)) return
    opening.add(userId)
    try {
      const found = yield* prepareScreen(() => findOrCreateDirectChat(userId))
      // The tap may come from a profile above another chat: `navigate` would close it with its changes.
      if (found)
        yield* put(push(NAV_ROUTES.SEND_MESSAGE_PAGE, { chatId: found, chatType: CHATROOM }))
    } finally {
      opening.delete(userId)
    }
  },
)

/** A second message would take the group that is still being filled for the first. */
const oneAtATime = createMutex()

export const createNewMessage = new AsyncSaga(
  messageActions.CREATE_NEW_MESSAGE,
  function* ({ params: { params, isWritingNext, callback } }): SagaGenerator {
    const { userIds, groupName = '', message } = params
    const from = NavigationService.getCurrentRoute()?.key
    const [userId = '', ...others] = userIds
    const chatId = yield* oneAtATime(() =>
      others.length ? findOrCreateGroup(userIds, groupName) : findOrCreateDirectChat(userId),
    )
    const send = sendRequest(chatId, CHATROOM, message)
    // Without a network the message waits in its chat.
    yield* runAsyncSaga(messageActions.SEND_MESSAGE, send.params, send.meta)
    if (!isWritingNext?.()) {
      const chat = { chatId, chatType: CHATROOM }
      yield* leaveScreen(from, navigate(NAV_ROUTES.SEND_MESSAGE_PAGE, chat))
      callback?.()
    }
    yield* put(createNewMessage.success())
  },
).catch(toastUnlessOffline('Error creating new message'))

const selectIsCreating = createIsLoadingSelector(messageActions.CREATE_CHATROOM)

/** Reloads the chats: their list may not be there yet, or be older than the one that is looked for. */
function* reloadChats(): SagaGenerator {
  // An earlier tap, cancelled by this one, may still be creating the same chat.
  while (yield* select(selectIsCreating)) yield* take(commonActions.REMOVE_LOAD)
  yield* runOrThrow(messageActions.GET_LATEST_MESSAGES)
}

function* findOrCreateDirectChat(userId: string): SagaGenerator<string> {
  const listed = yield* findDirectChat(userId)
  if (listed) return listed.id
  yield* reloadChats()
  const found = yield* findDirectChat(userId)
  if (found) return found.id

  const { chat } = yield* runOrThrow(messageActions.CREATE_CHATROOM, {
    chatName: yield* freeName(),
    type: chatroomType.DIRECT,
    toUserId: userId,
  })
  yield* reloadList()
  return chat.id
}

function* findOrCreateGroup(userIds: readonly string[], groupName: string): SagaGenerator<string> {
  // Also when the group is listed: its members may have changed since.
  yield* reloadChats()
  const found = yield* findGroup(userIds)
  if (found) return found.id

  const name = groupName.trim()
  const empty = yield* findEmptyGroup(name)
  const { chat } = empty
    ? { chat: empty }
    : yield* runOrThrow(messageActions.CREATE_CHATROOM, {
        chatName: name || (yield* freeName()),
        type: chatroomType.DEFAULT,
        toUserId: null,
      })
  yield* addMembers(chat.id, userIds)
  yield* reloadList()
  return chat.id
}

/** Of an earlier attempt that lost its connection. It would stay behind, and its name be taken. */
function* findEmptyGroup(name: string): SagaGenerator<Chatroom | undefined> {
  const userId = yield* select(loggedInUserIdSelector)
  const rooms = yield* select(selectLatestChatrooms)
  const prefix = yield* select(selectNamePrefix)
  return rooms.find(
    (room) =>
      room.type === chatroomType.DEFAULT &&
      room.createdBy === userId &&
      room.userCount === 1 &&
      !room.latestMessage &&
      (name ? room.name === name : room.name.startsWith(prefix)),
  )
}

function* addMembers(chatId: string, userIds: readonly string[]): SagaGenerator {
  const { ADD_CHATROOM_MEMBER } = messageActions
  try {
    yield* all(userIds.map((userId) => call(runAsyncSaga, ADD_CHATROOM_MEMBER, { userId, chatId })))
  } catch (error) {
    // Half a group would stay behind, and take its name from the next attempt.
    yield* ApiService.deleteChatroom(chatId)
    throw error
  }
}

/** What the names of groups begin with that the user has not named. */
function selectNamePrefix(state: RootState) {
  const { lastName } = loggedInUserSelector(state) ?? {}
  return lastName ? `${lastName}'s Group ` : 'Group '
}

/** "Whitlock's Group 3"; a deleted group may have left a later number in use. */
function* freeName(): SagaGenerator<string> {
  const prefix = yield* select(selectNamePrefix)
  const rooms = yield* select(selectLatestChatrooms)
  const names = new Set(rooms.map(({ name }) => name))
  let number = rooms.length + 1
  while (names.has(prefix + number)) number += 1
  return prefix + number
}

/** The members of each chat; none when they can't be loaded, as with very large groups on a slow network. */
function* loadMembers(): SagaGenerator<MessageState['chatroomUsersMap']> {
  try {
    yield* runAsyncSaga(messageActions.GET_ALL_CHATROOM_USERS)
    return yield* select(selectChatroomUsersMap)
  } catch {
    return {}
  }
}

const isMember = (users: Chatroom['users'], id: string) =>
  users?.some(({ profile }) => profile?.id === id) === true

function* findDirectChat(userId: string): SagaGenerator<Chatroom | undefined> {
  const rooms = yield* select(selectLatestChatrooms)
  return rooms.find(({ type, users }) => type === chatroomType.DIRECT && isMember(users, userId))
}

/** The group of the signed-in user with exactly these people. */
function* findGroup(userIds: readonly string[]): SagaGenerator<Chatroom | undefined> {
  const rooms = yield* select(selectLatestChatrooms)
  const members = yield* loadMembers()
  for (const room of rooms) {
    if (room.type === chatroomType.DIRECT || room.userCount !== userIds.length + 1) continue
    const users =
      members[room.id] ??
      (yield* ApiService.getChatroomUsers({ id: room.id, useCache: false })).data.data
    if (users.length === userIds.length + 1 && userIds.every((id) => isMember(users, id)))
      return room
  }
  return undefined
}

export const leaveChatroom = new AsyncSaga(
  messageActions.LEAVE_CHATROOM,
  function* ({ params: { chatId, chatName } }): SagaGenerator {
    const userId = (yield* select(loggedInUserIdSelector)) ?? ''
    yield* runAsyncSaga(messageActions.REMOVE_CHATROOM_MEMBER, { userId, chatId })
    yield* reloadList()
    yield* leaveChat(chatId)
    yield* put(successToast('Success', `You have successfully left group "${chatName}".`))
    yield* put(leaveChatroom.success())
  },
).catch(toastUnlessOffline('Error leaving chatroom'))

export const deleteChatroom = new AsyncSaga(
  messageActions.DELETE_CHATROOM,
  function* ({ params: { chatId, chatName } }): SagaGenerator {
    yield* ApiService.deleteChatroom(chatId)
    yield* reloadList()
    yield* leaveChat(chatId)
    yield* put(successToast('Success', `${chatName} deleted.`, 'chatroomDeleted'))
    yield* put(deleteChatroom.success())
    const event = { category: CATEGORY.CHAT, action: ACTION.DELETE_CHATROOM, value: chatId }
    yield* put(request(analyticsActions.LOG_EVENT, event, noLoadingOverlay))
  },
).catch(toastUnlessOffline('Error deleting chatroom'))
