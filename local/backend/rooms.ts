/*
 * Stores chat rooms with their members and messages, and works out what each member has not read.
 * Membership is written twice, under the room and under the user, so that it can be listed from
 * both sides; joining, leaving and removing a room must change both. Message keys follow time, and
 * paging, unread counts and read marks all rest on that order. `roomOf` checks that a user belongs
 * to a room, while functions such as `messagesPage` and `writeMessage` take the ids as given, so
 * that check has to come first.
 */
import { HttpError } from '../server/HttpError.ts'
import { files } from '../store/files.ts'
import { type Keyed, records, timeKey } from '../store/records.ts'
import { accounts, type Role, type User } from './accounts.ts'
import { notify } from './notifications.ts'

export interface Room {
  name: string
  /** `atp` is a recruiter's room for members awaiting training, `direct` one for two people. */
  type: 'atp' | 'direct' | 'default'
  createdBy: string
  updatedAt: string
}

export interface Member {
  status: 'active'
  /** Missing until the member has opened the chat. */
  lastTimeMessageRead?: string
}

export interface Message {
  userId: string
  message: string
  updatedAt: string
  attachmentId?: string
  attachmentType?: string
}

/** A room owns its record, its members and its messages; each member holds a pointer to it. */
export const ROOM = 'room'
/**
 * The first two are stored under the room's id, the last under the user's. The id that follows
 * each beginning is cut out again when listing.
 */
const MEMBER = 'user_'
const MESSAGE = 'message_'
const IN_ROOM = 'inRoom_'

/** The room, for one of its members. Others learn nothing about it, not even that it exists. */
export function roomOf(id: string, userId: string): Keyed<Room> {
  const room = records.get<Room>(id, ROOM)
  if (!room || !memberOf(id, userId)) throw new HttpError(404, 'There is no such chat')
  return room
}

export const roomsOf = (userId: string) =>
  records.list(userId, IN_ROOM).map(({ sort }) => sort.slice(IN_ROOM.length))

export const memberOf = (roomId: string, userId: string) =>
  records.get<Member>(roomId, MEMBER + userId)

const memberIds = (roomId: string) =>
  records.list(roomId, MEMBER).map(({ sort }) => sort.slice(MEMBER.length))

/**
 * Joining again overwrites the member's record together with its read time. Without a time, every
 * message from others counts as unread.
 */
export function joinRoom(roomId: string, userId: string, lastTimeMessageRead?: string) {
  records.put(userId, IN_ROOM + roomId, {})
  records.put<Member>(roomId, MEMBER + userId, { status: 'active', lastTimeMessageRead })
  return withProfile({ id: roomId, sort: MEMBER + userId, status: 'active' })
}

export function leaveRoom(roomId: string, userId: string): void {
  records.remove(userId, IN_ROOM + roomId)
  records.remove(roomId, MEMBER + userId)
}

export function removeRoom(roomId: string): void {
  // The order matters: attachments are known only from the messages and pointers only from the
  // member list, and the last step deletes both.
  for (const message of records.list<Message>(roomId, MESSAGE)) removeFile(message)
  for (const userId of memberIds(roomId)) records.remove(userId, IN_ROOM + roomId)
  records.removeAll(roomId)
}

export const membersOf = (roomId: string) => records.list<Member>(roomId, MEMBER).map(withProfile)

function withProfile(member: Keyed<Member>) {
  return { ...member, profile: profileOf(member.sort.slice(MEMBER.length)) }
}

function profileOf(id: string) {
  const user = accounts.get(id)?.user
  // Someone whose account is gone may still be listed in a room, so a substitute profile is given
  // instead of an error.
  if (!user)
    return { id, firstName: 'Former', lastName: 'member', roles: [] as Role[], deleted: true }
  const { firstName, lastName, roles, avatar, connectionCode } = user
  return { id, firstName, lastName, roles, avatar, connectionCode, deleted: false }
}

/** Message keys begin with their time, so those after a moment are found without reading the rest. */
const keyAt = (time: string) => MESSAGE + timeKey(Date.parse(time)).slice(0, 9)

/**
 * The shortened key only brings the search near the right place and may let in messages from just
 * before it. The filter on the full time decides; ISO times in this format compare correctly as
 * text.
 */
const messagesSince = (roomId: string, read: string | undefined) =>
  records
    .list<Message>(roomId, MESSAGE, read ? keyAt(read) : undefined)
    .filter(({ updatedAt }) => !read || updatedAt > read)

const unreadOf = (roomId: string, userId: string) =>
  messagesSince(roomId, memberOf(roomId, userId)?.lastTimeMessageRead).filter(
    (message) => message.userId !== userId,
  )

/** A room as one of its members sees it. */
export function roomFor(id: string, userId: string) {
  // A room that is not found does not throw here: the answer then has the id and the counts, but
  // no name or type.
  const { sort: _sort, ...room } = records.get<Room>(id, ROOM) ?? { sort: ROOM }
  const [latestMessage] = records.page<Message>(id, MESSAGE, 1, null).items
  return {
    id,
    ...room,
    userCount: memberIds(id).length,
    unreadMessageCount: unreadOf(id, userId).length,
    latestMessage,
  }
}

export function markRead(roomId: string, userId: string): void {
  const member = memberOf(roomId, userId)
  // Somebody who is not a member is passed over, so reading does not make them one.
  if (member)
    records.put(roomId, member.sort, { ...member, lastTimeMessageRead: new Date().toISOString() })
}

export const messagesPage = (
  roomId: string,
  size: number,
  after: Parameters<typeof records.page>[3],
) => records.page<Message>(roomId, MESSAGE, size, after)

/** What the member has not read yet, the newest first, and how far the other one of two has read. */
export function unreadFor(roomId: string, userId: string) {
  const others = records.list<Member>(roomId, MEMBER).filter(({ sort }) => sort !== MEMBER + userId)
  // Only with exactly one other member is there a single read mark to show. In larger rooms it
  // stays undefined.
  const read = others.length === 1 ? others[0]?.lastTimeMessageRead : undefined
  // A start in the form that paging takes. The tilde sorts after letters and digits, so the start
  // lies behind all keys with this beginning, and the page of one going back from it holds the
  // last message read.
  const after = read && { id: { S: roomId }, sort: { S: `${keyAt(read)}~` } }
  const lastRead = after ? messagesPage(roomId, 1, after).items[0]?.sort : undefined
  // The list runs from old to new, and the caller wants the newest first.
  return { messages: unreadOf(roomId, userId).reverse(), user: { lastRead } }
}

export function writeMessage(
  roomId: string,
  from: User,
  message: string,
  attachment?: Pick<Message, 'attachmentId' | 'attachmentType'>,
) {
  const written = { userId: from.id, message, updatedAt: new Date().toISOString(), ...attachment }
  const news = {
    title: `${from.firstName} ${from.lastName}`,
    message: message || 'Sent a file',
    data: { notificationType: 'Chat', chatId: roomId, chatType: 'Chatroom' },
  }
  // The author gets no notice of their own message.
  for (const userId of memberIds(roomId))
    if (userId !== from.id) notify(userId, 'newChatMessage', news)
  return records.put<Message>(roomId, MESSAGE + nextKey(roomId), written)
}

/** Two messages of one millisecond keep their order. */
function nextKey(roomId: string): string {
  const [latest] = messagesPage(roomId, 1, null).items
  const key = timeKey()
  const last = latest?.sort.slice(MESSAGE.length) ?? ''
  // If the latest key is "k5" and the clock gives "k5" again, or an earlier "k4", the new key is
  // "k50", which sorts right after "k5". In an empty room the last key is empty and the clock's
  // key is taken.
  return key > last ? key : `${last}0`
}

/** The seed writes messages of the past. */
export function plantMessage(roomId: string, at: number, message: Omit<Message, 'updatedAt'>) {
  // Key and time come from the same moment, as the search for unread messages needs. Nobody is
  // notified.
  const updatedAt = new Date(at).toISOString()
  records.put<Message>(roomId, MESSAGE + timeKey(at), { ...message, updatedAt })
}

export function removeMessage(roomId: string, messageId: string, caller: User): void {
  const message = records.get<Message>(roomId, MESSAGE + messageId)
  if (!message) throw new HttpError(404, 'There is no such message')
  // Besides the author, a recruiter may remove a message, whoever wrote it.
  if (message.userId !== caller.id && !caller.roles.includes('recruiter'))
    throw new HttpError(403, 'This message belongs to somebody else')
  records.remove(roomId, message.sort)
  removeFile(message)
}

function removeFile({ attachmentId }: Message): void {
  if (attachmentId) files.remove(`chat/${attachmentId}`)
}
