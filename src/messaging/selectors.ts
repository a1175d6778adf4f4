import isEqual from 'fast-deep-equal'
import { createSelector } from 'reselect'
import { createIsLoadingSelector } from '#/core/common/selectors'
import type { RootState } from '#/core/store/state'
import { counted } from '#/core/utils/format'
import { type Chatroom, type ChatroomUser, chatroomType, userIdOf } from '#/messaging/records'
import { messageActions, messageType } from '#/messaging/requests'
import { fullName } from '#/profile/fullName'
import {
  isRecruiterSelector,
  loggedInUserIdSelector,
  loggedInUserSelector,
} from '#/profile/selectors'
import { mayChat } from '#/recruiters/connections/messagingRule'
import { selectConnections } from '#/recruiters/connections/selectors'

export const selectLatestChatrooms = (state: RootState) => state.message.latestChatrooms
const selectLatestMessages = (state: RootState) => state.message.latestMessages
export const selectLastKey = (state: RootState) => state.message.messagesLastKey
export const selectInProgressMessages = (state: RootState) => state.message.inProgressMessages
export const selectCurrentId = (state: RootState) => state.message.currentId
export const selectCurrentType = (state: RootState) => state.message.currentType
export const selectCurrentUsers = (state: RootState) => state.message.currentUsers
export const selectDirectLastReadMessage = (state: RootState) => state.message.directLastReadMessage
export const selectChatroomUsersMap = (state: RootState) => state.message.chatroomUsersMap
export const selectLatestChatPolicy = (state: RootState) => state.message.latestChatPolicy
export const selectLatestAcceptedChatPolicy = (state: RootState) =>
  state.message.latestAcceptedChatPolicy

export const selectIsLoadingChatMessages = createIsLoadingSelector(messageActions.GET_CHAT)

export const toTime = (date: string | number | undefined) =>
  typeof date === 'string' ? Date.parse(date) || 0 : (date ?? 0)

const chatroomTime = ({ latestMessage, updatedAt }: Chatroom) =>
  latestMessage?.updatedAt ?? updatedAt

const newestFirst = <Room extends Chatroom>(rooms: readonly Room[]) =>
  [...rooms].sort((a, b) => toTime(chatroomTime(b)) - toTime(chatroomTime(a)))

const selectSortedLatestChatrooms = createSelector(selectLatestChatrooms, newestFirst)

/** The group chats that the signed-in user began. */
export const selectLoggedInUsersGroupChatrooms = createSelector(
  selectSortedLatestChatrooms,
  loggedInUserIdSelector,
  (chatrooms, userId) =>
    chatrooms.filter(
      ({ type, createdBy }) => type !== chatroomType.DIRECT && createdBy && createdBy === userId,
    ),
)

const otherMember = (users: readonly ChatroomUser[] | undefined, userId: string | null) =>
  users?.find(({ sort }) => userIdOf(sort) !== userId)

/** Without the direct chats in which nobody may write any more, since a recruiter's role has ended. */
const selectListedChatrooms = createSelector(
  selectLatestChatrooms,
  loggedInUserSelector,
  (chatrooms, user) =>
    chatrooms.filter(
      ({ type, users }) =>
        type !== chatroomType.DIRECT ||
        mayChat(user, otherMember(users, user?.id ?? null)?.profile),
    ),
)

/** How many messages wait for the signed-in user. */
export const selectUnreadMessagesCount = createSelector(
  selectListedChatrooms,
  selectLatestMessages,
  selectCurrentId,
  loggedInUserIdSelector,
  (chatrooms, messages, currentId, userId) =>
    messages.filter((one) => one.toUserId === userId && !one.readAt && one.id !== currentId)
      .length + chatrooms.reduce((sum, { unreadMessageCount = 0 }) => sum + unreadMessageCount, 0),
)

/** Somebody who writes in the open chat. The names come from the connection, if there is one. */
export interface ChatPerson {
  id: string
  firstName?: string
  lastName?: string
  /** Only with both names. */
  fullName?: string
  profile?: ChatroomUser['profile']
}

/** Who takes part in the open chat, by user id. Polls that change nothing leave the same object. */
export const selectChatUsers = createSelector(
  selectCurrentUsers,
  selectConnections,
  selectCurrentType,
  selectCurrentId,
  (users, connections, type, chatId): { readonly [userId: string]: ChatPerson | undefined } => {
    const people: readonly Pick<ChatPerson, 'id' | 'profile'>[] =
      type === messageType.DIRECT && chatId ? chatId.split('_').map((id) => ({ id })) : users
    const connected = new Map(connections.map(({ profile }) => [profile?.id, profile]))
    return Object.fromEntries(
      people.map(({ id, profile }) => {
        const { firstName, lastName } = connected.get(id) ?? profile ?? {}
        const whole = firstName && lastName ? `${firstName} ${lastName}` : undefined
        return [id, { id, profile, firstName, lastName, fullName: whole }]
      }),
    )
  },
  { memoizeOptions: { resultEqualityCheck: isEqual } },
)

const chatUserName = ({ profile }: ChatroomUser) => fullName(profile).toLowerCase()

const chatUserCompare = (a: ChatroomUser, b: ChatroomUser) =>
  chatUserName(a).localeCompare(chatUserName(b))

export const selectAllChatUsers = createSelector(selectCurrentUsers, (users) =>
  [...users].sort(chatUserCompare),
)

/** The open chat's room; undefined for a conversation from before there were rooms. */
export const selectChatroom = createSelector(
  selectLatestChatrooms,
  selectCurrentId,
  selectCurrentType,
  (chatrooms, chatId, type) =>
    type === messageType.CHATROOM ? chatrooms.find(({ id }) => id === chatId) : undefined,
)

export const selectChatType = (state: RootState) => selectChatroom(state)?.type ?? null

const getDirectChatroomName = ({ users }: Chatroom, userId: string | null) =>
  fullName(otherMember(users, userId)?.profile) || 'Chat'

const getChatroomName = ({ name, userCount = 0 }: Chatroom) =>
  `${name} | ${counted(userCount, 'Member')}`

/** The other person of a direct room, or the group's name and how many are in it. */
export const titleOfChatroom = (room: Chatroom, userId: string | null) =>
  room.type === chatroomType.DIRECT ? getDirectChatroomName(room, userId) : getChatroomName(room)

export const selectChatTitle = createSelector(
  selectChatroom,
  selectChatUsers,
  selectCurrentType,
  loggedInUserIdSelector,
  (chatroom, people, type, userId): { title?: string } => {
    if (type === messageType.DIRECT) {
      const other = Object.values(people).find((one) => one?.fullName && one.id !== userId)
      return { title: other?.fullName ?? 'Messages' }
    }
    return chatroom ? { title: titleOfChatroom(chatroom, userId) } : {}
  },
)

/** A group's title without its count of members. */
export const groupNameOf = (title: string | undefined) => title?.split(' | ')[0] || 'Group Chat'

/** A room in the list of chats; `otherUser` is the person on the other side of a direct one. */
export type ListedChatroom = Chatroom & { otherUser?: ChatroomUser }

/** The listed chats by kind, each list newest first. Only recruiters have a list of their own rooms for members. */
export const selectLatestMessagesSorted = createSelector(
  selectListedChatrooms,
  isRecruiterSelector,
  loggedInUserIdSelector,
  (chatrooms, isRecruiter, userId) => {
    const groups = { GROUP: [], DIRECT: [], atp: [] } as Record<
      'GROUP' | 'DIRECT' | 'atp',
      ListedChatroom[]
    >
    for (const room of newestFirst(chatrooms)) {
      const listed: ListedChatroom = { ...room, updatedAt: chatroomTime(room) ?? '' }
      if (room.type === chatroomType.DIRECT)
        groups.DIRECT.push({ ...listed, otherUser: otherMember(room.users, userId) })
      else if (room.type === chatroomType.ATP && isRecruiter) groups.atp.push(listed)
      else groups.GROUP.push(listed)
    }
    return groups
  },
)

/** The signed-in recruiter's room for those who wait for training. They can be in a colleague's too. */
export const selectAtpChatroom = (state: RootState) =>
  selectLoggedInUsersGroupChatrooms(state).find(({ type }) => type === chatroomType.ATP)
