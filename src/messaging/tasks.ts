/*
 * Loads the list of chatrooms together with the members of the direct ones, and opens the chat
 * with a given user, creating a room if none is found. Results travel through the store: a saga
 * puts its success action, the slice reduces it, and the next step selects what it needs. So the
 * members must be loaded before the list is assembled, and the list reloaded before a search in it
 * can be relied on to say that a room is missing. The loading begins once the INIT_AUTH request
 * has succeeded; the rest waits for requests.
 */
import { put, select, take } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { failIfUserChanged } from '#/core/api/failIfUserChanged'
import { authActions } from '#/core/auth/actions'
import { addError, commonActions } from '#/core/common/actions'
import { createIsLoadingSelector, selectIsOnline } from '#/core/common/selectors'
import { cancelOnNewerLink } from '#/core/navigation/cancelOnNewerLink'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { AsyncSaga, isAuthTokenValid } from '#/core/requests/AsyncSaga'
import { everyRequest, everySuccess, latestRequest } from '#/core/requests/register'
import { noLoadingOverlay, type RequestAction } from '#/core/requests/request'
import { successType } from '#/core/requests/requestType'
import { runAsyncSaga, runOrThrow } from '#/core/requests/runAsyncSaga'
import { SafeSaga } from '#/core/requests/SafeSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { type Chatroom, chatroomType } from '#/messaging/records'
import { messageActions, messageType } from '#/messaging/requests'
import { selectChatroomUsersMap, selectLatestChatrooms } from '#/messaging/selectors'
import { loggedInUserSelector } from '#/profile/selectors'

/**
 * Makes getLatestMessages load the members first. The search for a chat with a user goes by
 * `users`, so a list without fresh members could hide a room that exists.
 */
const withUsers = { updateUsers: true }

/** Without a network, what runs by itself fails unseen: there is nothing that the user could do. */
const failsWith = (error: string) =>
  function* (_: unknown, { type, meta }: RequestAction): SagaGenerator {
    // A request with `globalErrors: true` gets its toast even offline, and the online state is
    // then not looked up. Otherwise the error is still recorded offline, but with `global: false`.
    const isToast = meta?.globalErrors === true || (yield* select(selectIsOnline))
    yield* put(addError({ id: type, global: isToast, error }))
  }

export const getAllChatroomUsers = new AsyncSaga(
  messageActions.GET_ALL_CHATROOM_USERS,
  function* (): SagaGenerator {
    const { data } = (yield* ApiService.getAllChatroomUsers()).data
    // The slice replaces its whole map with this answer, so a room that is absent from it loses
    // its entry.
    yield* put(getAllChatroomUsers.success(data))
  },
).catch(failsWith('Error getting chatroom users'))

export const getLatestMessages = new AsyncSaga(
  messageActions.GET_LATEST_MESSAGES,
  function* ({ params, meta }): SagaGenerator {
    // The rooms come before the members: in the reverse order, a room begun between the two calls
    // could be listed without anybody in it.
    const { data: rooms } = (yield* ApiService.listChatrooms()).data
    if (params?.updateUsers)
      yield* failIfUserChanged(runAsyncSaga(getAllChatroomUsers.REQUEST, undefined, meta))
    // Selected after the load above, whose success has changed the map in the store; an earlier
    // read would give the old members.
    const members = yield* select(selectChatroomUsersMap)
    const isDirect = ({ type }: Chatroom) => type === chatroomType.DIRECT
    // Direct rooms move to the front, and both groups keep the order of the service: G1, D1, G2,
    // D2 becomes D1, D2, G1, G2. A direct room that the map doesn't know gets `users: undefined`,
    // which findChatroomWithUser reads as an empty list.
    const chatrooms = [
      ...rooms.filter(isDirect).map((room) => ({ ...room, users: members[room.id] })),
      ...rooms.filter((room) => !isDirect(room)),
    ]
    // No `messages` are passed, so the slice falls back to an empty list for `latestMessages`.
    yield* put(getLatestMessages.success({ chatrooms }))
  },
).catch(failsWith('Error getting latest messages'))

export const initializeMessages = new SafeSaga(
  messageActions.INITIALIZE_MESSAGES,
  function* (): SagaGenerator {
    if (yield* isAuthTokenValid())
      yield* runAsyncSaga(getLatestMessages.REQUEST, withUsers, noLoadingOverlay)
    // Reports success also when there was no valid token and nothing was loaded. An error thrown
    // by the load skips this line.
    yield* put({ type: successType(messageActions.INITIALIZE_MESSAGES) })
  },
).catch(failsWith('Error initializing messages'))

export const createChatroom = new AsyncSaga(
  messageActions.CREATE_CHATROOM,
  function* ({ params: { chatName: name, type, toUserId } }): SagaGenerator {
    const { data: chat } = (yield* ApiService.createChatroom({ name, type, toUserId })).data
    yield* put(createChatroom.success({ chat }))
  },
).catch(failsWith('Error creating chatroom'))

/** Whose chats are being opened. A second tap must not begin a second chat. */
const opening = new Set<string>()

export const navigateToChat = new AsyncSaga(
  messageActions.NAVIGATE_TO_CHAT,
  function* ({ params: { userId, chatType, chatId } }): SagaGenerator {
    // A known chat needs no search and keeps the type that the caller gave. It doesn't pass
    // through `opening` either.
    if (chatId) {
      yield* put(navigate(NAV_ROUTES.SEND_MESSAGE_PAGE, { chatId, chatType }))
      return
    }
    // There is no yield between the check and the `add`, so two requests for one user can't both
    // get past it. Chats with different users may still be opened side by side.
    if (opening.has(userId)) return
    opening.add(userId)
    try {
      const found = yield* cancelOnNewerLink(() => findOrCreateChatroomWithUser(userId))
      const chat = found && { chatId: found, chatType: messageType.CHATROOM }
      if (chat) yield* put(navigate(NAV_ROUTES.SEND_MESSAGE_PAGE, chat))
    } finally {
      // Runs after an error or a cancellation too. An id left in this module-wide set would make
      // later taps on that user do nothing until the app restarts.
      opening.delete(userId)
    }
  },
)

const selectIsCreating = createIsLoadingSelector(messageActions.CREATE_CHATROOM)

/**
 * Looks in the list at hand, then in a reloaded one, and creates a room only when both lack it. An
 * error thrown by the reload ends the search before anything is created.
 */
function* findOrCreateChatroomWithUser(userId: string): SagaGenerator<string> {
  const listed = yield* findChatroomWithUser(userId)
  if (listed) return listed.id

  // It may be this very chat, begun for a tap that has been overtaken since.
  while (yield* select(selectIsCreating)) yield* take(commonActions.REMOVE_LOAD)
  // The list may not be there yet, or be older than the chat.
  yield* runOrThrow(messageActions.GET_LATEST_MESSAGES, withUsers)
  const found = yield* findChatroomWithUser(userId)
  if (found) return found.id

  const { lastName } = (yield* select(loggedInUserSelector)) ?? {}
  // Counts rooms of every type, and serves the name alone: with four rooms listed and no last
  // name, the new one is called "Group 5". The chat is told apart by its id.
  const number = (yield* select(selectLatestChatrooms)).length + 1
  const { chat } = yield* runOrThrow(messageActions.CREATE_CHATROOM, {
    chatName: lastName ? `${lastName}'s Group ${number}` : `Group ${number}`,
    type: chatroomType.DIRECT,
    toUserId: userId,
  })
  // The slice has added the room by now, but its members are joined in getLatestMessages. With
  // them in the list, the next tap on this user finds the room at the first look.
  yield* runOrThrow(messageActions.GET_LATEST_MESSAGES, withUsers)
  return chat.id
}

/**
 * Gives the first match in list order. Group rooms are passed over even if the user is in them,
 * and a member without a profile never matches.
 */
function* findChatroomWithUser(userId: string): SagaGenerator<Chatroom | undefined> {
  return (yield* select(selectLatestChatrooms)).find(
    ({ type, users = [] }) =>
      type === chatroomType.DIRECT && users.some(({ profile }) => profile?.id === userId),
  )
}

/**
 * Runs the saga in place with an action made by hand, so no INITIALIZE_MESSAGES request is
 * dispatched for it.
 */
function* loadAtStart(): SagaGenerator {
  yield* initializeMessages.saga({ type: initializeMessages.REQUEST, params: undefined })
}

export function* messageSagas(): SagaGenerator {
  yield* everySuccess(authActions.INIT_AUTH, loadAtStart)
  yield* latestRequest(initializeMessages)
  yield* everyRequest(navigateToChat, createChatroom, getLatestMessages, getAllChatroomUsers)
}
