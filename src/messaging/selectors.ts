import { createSelector } from 'reselect'
import type { RootState } from '#/core/store/state'
import { loggedInUserIdSelector } from '#/profile/selectors'

export const selectLatestChatrooms = (state: RootState) => state.message.latestChatrooms
export const selectLatestMessages = (state: RootState) => state.message.latestMessages
export const selectCurrentId = (state: RootState) => state.message.currentId
export const selectCurrentType = (state: RootState) => state.message.currentType
export const selectChatroomUsersMap = (state: RootState) => state.message.chatroomUsersMap

/** How many messages wait for the signed-in user. */
export const selectUnreadMessagesCount = createSelector(
  selectLatestChatrooms,
  selectLatestMessages,
  selectCurrentId,
  loggedInUserIdSelector,
  (chatrooms, messages, currentId, userId) =>
    messages.filter((one) => one.toUserId === userId && !one.readAt && one.id !== currentId)
      .length + chatrooms.reduce((sum, { unreadMessageCount = 0 }) => sum + unreadMessageCount, 0),
)
