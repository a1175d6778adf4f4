import { put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { successToast } from '#/core/common/actions'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { messageActions, messageType } from '#/messaging/requests'
import { selectCurrentId } from '#/messaging/selectors'
import { reloadList } from '#/messaging/tasks/list'
import { toastUnlessOffline } from '#/messaging/tasks/toastUnlessOffline'

const { ADD_CHATROOM_MEMBER, REMOVE_CHATROOM_MEMBER } = messageActions

export const addChatroomMember = new AsyncSaga(
  ADD_CHATROOM_MEMBER,
  function* ({ params: { chatId, userId } }): SagaGenerator {
    yield* ApiService.createChatroomUser(chatId, userId)
    yield* put(addChatroomMember.success())
  },
).catch(toastUnlessOffline('Error adding new member to the chatroom'))

export const removeChatroomMember = new AsyncSaga(
  REMOVE_CHATROOM_MEMBER,
  function* ({ params: { chatId, userId } }): SagaGenerator {
    yield* ApiService.deleteChatroomUser(chatId, userId)
    yield* put(removeChatroomMember.success())
  },
).catch(toastUnlessOffline('Error removing member from the chatroom'))

/** Shows the new members. The chat may have been left meanwhile, and must not open again. */
function* reloadChat(id: string): SagaGenerator {
  yield* reloadList()
  if (id !== (yield* select(selectCurrentId))) return
  const chat = { id, type: messageType.CHATROOM, initial: true }
  // A failure is only shown: the change itself is done.
  yield* runAsyncSaga(messageActions.GET_CHAT, chat, { globalLoad: false, globalErrors: true })
}

export const updateUsersGroups = new AsyncSaga(
  messageActions.UPDATE_USERS_GROUPS,
  function* ({ params: { userId, marks } }): SagaGenerator {
    const { data: rooms } = (yield* ApiService.listChatrooms(userId)).data
    const joined = new Set(rooms.map(({ id }) => id))
    for (const [chatId, mark] of Object.entries(marks)) {
      if (Boolean(mark) === joined.has(chatId)) continue
      const change = mark ? ADD_CHATROOM_MEMBER : REMOVE_CHATROOM_MEMBER
      yield* runAsyncSaga(change, { userId, chatId })
    }
    yield* put(updateUsersGroups.success())
  },
).catch(toastUnlessOffline("Error updating user's groups"))

export const updateGroup = new AsyncSaga(
  messageActions.UPDATE_GROUP,
  function* ({ params: { chatId, updateUsers } }): SagaGenerator {
    for (const [userId, change] of Object.entries(updateUsers))
      if (change) yield* runAsyncSaga(messageActions[change], { userId, chatId })
    yield* put(updateGroup.success())
    yield* reloadChat(chatId)
  },
).catch(toastUnlessOffline('Error updating the group'))

export const removeUserFromGroup = new AsyncSaga(
  messageActions.REMOVE_USER_FROM_GROUP,
  function* ({ params: { user, chatId, chatName } }): SagaGenerator {
    yield* runAsyncSaga(REMOVE_CHATROOM_MEMBER, { chatId, userId: user.id })
    yield* reloadChat(chatId)
    const name = user.profile?.firstName || 'User'
    yield* put(successToast('Success', `${name} has been removed from "${chatName}".`))
    yield* put(removeUserFromGroup.success())
  },
).catch(toastUnlessOffline('Error removing user from group'))

export const getUsersChatrooms = new AsyncSaga(
  messageActions.GET_USERS_CHATROOMS,
  function* ({ params: { user } }): SagaGenerator {
    const { data } = (yield* ApiService.listChatrooms(user.id)).data
    // Names the person: the answer may come after another one has been selected.
    yield* put({ ...getUsersChatrooms.success(data), userId: user.id })
  },
).catch(toastUnlessOffline('Error getting users chatrooms'))
