/*
 * Decides from two chatroom lists whether a recruit's membership fits their new status, and asks
 * the recruiter before changing it. The recruiter's own room is looked up first, then whether the
 * recruit is in it. Only a mismatch leads to the alert, and only a "Yes" to the request that adds
 * or removes the recruit.
 */
import { call, put, select } from 'typed-redux-saga'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { type Chatroom, chatroomType } from '#/messaging/records'
import { messageActions } from '#/messaging/requests'
import { alert } from '#/platform/alert'
import { loggedInUserApplicantLabelSelector, loggedInUserSelector } from '#/profile/selectors'
import { userConnectionActions } from '#/recruiters/connections/requests'

function* getChatrooms(user: { id: string }): SagaGenerator<readonly Chatroom[]> {
  const { success } = yield* runAsyncSaga(messageActions.GET_USERS_CHATROOMS, { user })
  // A load that brings no success counts as having no rooms, which for the recruiter ends the
  // prompt without a message.
  return success?.payload ?? []
}

/**
 * The position of "Yes" in the buttons passed to alert.show below; reordering them means changing
 * this too.
 */
const YES = 0

/**
 * After a recruit's status changed, offers to add them to the recruiter's chatroom for members
 * awaiting training, or to remove them from it.
 */
export const triggerATPPrompt = new AsyncSaga(
  userConnectionActions.ATP_PROMPT,
  function* ({ params: { connection, isAwaitingTraining = false } }): SagaGenerator {
    const recruiter = yield* select(loggedInUserSelector)
    const recruit = connection.profile
    if (!recruiter || !recruit) return

    const room = (yield* getChatrooms(recruiter)).find(
      ({ type, createdBy }) => type === chatroomType.ATP && createdBy === recruiter.id,
    )
    const isMember = (yield* getChatrooms(recruit)).some(({ id }) => id === room?.id)
    // Equal values mean there is nothing to change: a member who awaits training stays, a
    // non-member who does not stays out. What remains is adding a non-member or removing a member.
    if (!room || isMember === isAwaitingTraining) return

    const label = yield* select(loggedInUserApplicantLabelSelector)
    const [title, message] = isAwaitingTraining
      ? [`Add to ${label} Chat`, `Add this user to your ${label} chat?`]
      : [`Remove from ${label} Chat`, `Remove this user from your ${label} chat?`]
    const pressed = yield* call(() =>
      alert.show({ title, message, buttons: [{ text: 'Yes' }, { text: 'No', style: 'cancel' }] }),
    )
    if (pressed !== YES) return
    const change = isAwaitingTraining
      ? messageActions.ADD_CHATROOM_MEMBER
      : messageActions.REMOVE_CHATROOM_MEMBER
    const membership = { chatId: room.id, userId: recruit.id }
    const { success } = yield* runAsyncSaga(change, membership, { globalErrors: true })
    // The chat and its row show how many members there are.
    const withUsers = { updateUsers: true }
    if (success)
      yield* put(request(messageActions.GET_LATEST_MESSAGES, withUsers, noLoadingOverlay))
  },
)
