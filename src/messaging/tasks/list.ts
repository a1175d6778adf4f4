/*
 * Loads the list of chatrooms and gives the direct ones their members, at the start and whenever
 * another saga asks for a reload. The members live in the store as a map by room id, which is
 * refreshed only on demand or when a direct room is missing from it. The list is assembled from
 * that map afterwards, so the order of the steps matters.
 */
import { put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { failIfUserChanged } from '#/core/api/failIfUserChanged'
import { AsyncSaga, isAuthTokenValid } from '#/core/requests/AsyncSaga'
import { noLoadingOverlay } from '#/core/requests/request'
import { successType } from '#/core/requests/requestType'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import { SafeSaga } from '#/core/requests/SafeSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { type Chatroom, chatroomType } from '#/messaging/records'
import { messageActions } from '#/messaging/requests'
import { selectChatroomUsersMap } from '#/messaging/selectors'
import { toastUnlessOffline } from '#/messaging/tasks/toastUnlessOffline'

const withUsers = { updateUsers: true }

export const getAllChatroomUsers = new AsyncSaga(
  messageActions.GET_ALL_CHATROOM_USERS,
  function* (): SagaGenerator {
    const { data } = (yield* ApiService.getAllChatroomUsers()).data
    yield* put(getAllChatroomUsers.success(data))
  },
).catch(toastUnlessOffline('Error getting chatroom users'))

/**
 * Group rooms are left without `users` here and don't cause a load of members.
 */
const isDirect = ({ type }: Chatroom) => type === chatroomType.DIRECT

export const getLatestMessages = new AsyncSaga(
  messageActions.GET_LATEST_MESSAGES,
  function* ({ params, meta }): SagaGenerator {
    const { data: rooms } = (yield* ApiService.listChatrooms()).data
    const known = yield* select(selectChatroomUsersMap)
    // Somebody else may have begun a chat since, which would have no name without its members.
    const isNew = (room: Chatroom) => isDirect(room) && !known[room.id]
    // A poll without `updateUsers` usually costs one call. If the map knows D1 and the service
    // lists D1 and D2, the members are loaded too. An empty member list counts as known, since an
    // empty array is truthy.
    if (params?.updateUsers || rooms.some(isNew))
      yield* failIfUserChanged(runAsyncSaga(getAllChatroomUsers.REQUEST, undefined, meta))
    // Must be a second select: `known` is still the map from before the load and would leave a new
    // room without members.
    const members = yield* select(selectChatroomUsersMap)
    const chatrooms = [
      ...rooms.filter(isDirect).map((room) => ({ ...room, users: members[room.id] })),
      ...rooms.filter((room) => !isDirect(room)),
    ]
    yield* put(getLatestMessages.success({ chatrooms }))
  },
).catch(toastUnlessOffline('Error getting latest messages'))

export const initializeMessages = new SafeSaga(
  messageActions.INITIALIZE_MESSAGES,
  function* (): SagaGenerator {
    if (yield* isAuthTokenValid())
      yield* runAsyncSaga(getLatestMessages.REQUEST, withUsers, noLoadingOverlay)
    // Also reached without a valid token, so success here doesn't mean that a list was loaded.
    yield* put({ type: successType(messageActions.INITIALIZE_MESSAGES) })
  },
).catch(toastUnlessOffline('Error initializing messages'))

/**
 * Reloads the list after a change of rooms or members. The change is done: a failed reload, which the
 * next poll repeats, must not make it look failed.
 */
export function* reloadList(): SagaGenerator {
  try {
    // Asks for the members as well, since a change of members can leave the set of rooms as it
    // was, which getLatestMessages alone wouldn't notice.
    yield* runAsyncSaga(getLatestMessages.REQUEST, withUsers, noLoadingOverlay)
  } catch {
    // The request has reported its failure.
  }
}
