/*
 * Connects the actions of messaging to the sagas that handle them. Once started, `chatSagas` sets
 * up its watchers one after another and leaves them running. Some answer requests, two follow the
 * success of another request, and one listens to the offline queue. The two small sagas above it
 * run a load directly, without dispatching a request for it.
 */
import { fork, takeEvery } from 'typed-redux-saga'
import { authActions } from '#/core/auth/actions'
import { queueActions } from '#/core/offline/actions'
import { everyRequest, everySuccess, latestRequest } from '#/core/requests/register'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { messageActions } from '#/messaging/requests'
import { getChatAttachments } from '#/messaging/tasks/attachments'
import { getChat, getChatPolling } from '#/messaging/tasks/chat'
import { getAllChatroomUsers, getLatestMessages, initializeMessages } from '#/messaging/tasks/list'
import {
  addChatroomMember,
  getUsersChatrooms,
  removeChatroomMember,
  removeUserFromGroup,
  updateGroup,
  updateUsersGroups,
} from '#/messaging/tasks/members'
import { acceptChatPolicy, getChatPolicies } from '#/messaging/tasks/policies'
import {
  createChatroom,
  createNewMessage,
  deleteChatroom,
  leaveChatroom,
  navigateToChat,
} from '#/messaging/tasks/rooms'
import {
  deleteMessage,
  keepQueuedFile,
  sendMessage,
  sendMessageWithAttachment,
} from '#/messaging/tasks/send'
import { takeChatActions } from '#/messaging/tasks/takeChatActions'

function* loadAtStart(): SagaGenerator {
  yield* initializeMessages.saga({ type: initializeMessages.REQUEST, params: undefined })
}

/**
 * Without `updateUsers`, the members are loaded again only if the list holds a direct room that
 * the store has no members for.
 */
function* reloadAfterGroupChange(): SagaGenerator {
  yield* getLatestMessages.saga({ type: getLatestMessages.REQUEST, params: undefined })
}

export function* chatSagas(): SagaGenerator {
  yield* everySuccess(authActions.INIT_AUTH, loadAtStart)
  yield* everySuccess(messageActions.UPDATE_USERS_GROUPS, reloadAfterGroupChange)
  yield* latestRequest(initializeMessages, getChatPolicies, acceptChatPolicy)
  // `fork` doesn't wait, so the lines below are reached while these two keep running. Each has its
  // own watcher, so loading and polling are taken separately. They stay attached: an error that
  // escapes one of them would end `chatSagas` with its other watchers.
  yield* fork(takeChatActions, getChat)
  yield* fork(takeChatActions, getChatPolling)
  yield* everyRequest(navigateToChat, createChatroom, createNewMessage)
  yield* everyRequest(deleteChatroom, leaveChatroom)
  yield* everyRequest(addChatroomMember, removeChatroomMember, removeUserFromGroup)
  yield* everyRequest(updateUsersGroups, updateGroup)
  yield* everyRequest(getChatAttachments, getLatestMessages, getAllChatroomUsers, getUsersChatrooms)
  yield* everyRequest(sendMessage, sendMessageWithAttachment, deleteMessage)
  // A plain action of the queue, not a request, hence `takeEvery` in place of the request helpers.
  yield* takeEvery(queueActions.SENDING, keepQueuedFile)
}
