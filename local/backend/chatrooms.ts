/*
 * Serves chat rooms, their members and messages, and the chat policies a user has accepted. A
 * handler first establishes that the caller belongs to the room, then applies the rules on who may
 * act, and only then lets the room functions change the records. Groups are begun by staff and
 * governed by their creator; direct chats join two people and are reused. Writing to somebody new
 * depends on an accepted connection in which at least one side is staff.
 */
import { randomUUID } from 'node:crypto'
import { type Check, fields, filled, number, oneOf, optional, text } from '../server/check.ts'
import { get, post, put, remove } from '../server/endpoint.ts'
import { HttpError } from '../server/HttpError.ts'
import { records } from '../store/records.ts'
import { accounts, existing, type Role, type User } from './accounts.ts'
import { signedIn } from './callers.ts'
import { connectionBetween } from './connected.ts'
import { cursorIn, Paged } from './paged.ts'
import {
  joinRoom,
  leaveRoom,
  markRead,
  memberOf,
  membersOf,
  messagesPage,
  ROOM,
  type Room,
  removeMessage,
  removeRoom,
  roomFor,
  roomOf,
  roomsOf,
  unreadFor,
  writeMessage,
} from './rooms.ts'

const STAFF: Role[] = ['recruiter', 'admin']
/**
 * A larger limit is cut to this, not refused.
 */
const MAX_PAGE = 100
/**
 * The version completes the key, so accepting version 2 twice leaves one record, policy_2.
 */
const POLICY = 'policy_'

/**
 * The comparison with true turns a missing user into false.
 */
const isStaff = (user: User | undefined) =>
  user?.roles.some((role) => STAFF.includes(role)) === true

const nullableText: Check<string | null> = (value, name) =>
  value === null ? null : text()(value, name)

export const chatroomEndpoints = [
  get('/chatrooms/chatrooms', signedIn, ({ caller, query }) => {
    const userId = query.get('userId') ?? caller.id
    // A connection that is still pending is enough here, because only rooms the caller is in will
    // be listed.
    if (userId !== caller.id && !connectionBetween(caller.id, userId)) {
      throw new HttpError(403, 'This person is not connected with you')
    }
    const mine = roomsOf(caller.id)
    // Of another person's rooms only those that the two share.
    return roomsOf(userId)
      .filter((id) => mine.includes(id))
      .map((id) => roomFor(id, caller.id))
  }),

  post(
    '/chatrooms/chatrooms',
    signedIn,
    fields({
      name: filled(),
      type: oneOf('direct', 'default'),
      toUserId: optional(nullableText),
    }),
    ({ caller, body: { name, type, toUserId } }) => {
      // Groups ignore toUserId. The role is checked before the name, and nothing is stored until
      // both have passed.
      if (type === 'default') {
        if (!isStaff(caller.user)) throw new HttpError(403, 'Only recruiters begin group chats')
        refuseTakenName(caller.id, name)
        return roomFor(create({ name, type, createdBy: caller.id }), caller.id)
      }
      // Missing, null and empty all end here, since the field check lets them through.
      if (!toUserId) throw new HttpError(400, 'toUserId must name the other person')
      refuseStranger(caller.user, toUserId)
      // Asking again for the same person returns the room they already share, and the name sent
      // with the request is then unused.
      const shared = directRoomOf(caller.id, toUserId)
      const id = shared ?? create({ name, type, createdBy: caller.id })
      // The caller joined inside create, so only the other person is added.
      if (!shared) joinRoom(id, toUserId)
      return roomFor(id, caller.id)
    },
  ),

  get('/chatrooms/chatrooms/users', signedIn, ({ caller }) =>
    roomsOf(caller.id).map((id) => ({ id, users: membersOf(id) })),
  ),

  remove('/chatrooms/chatrooms/:id', signedIn, ({ caller, path }) => {
    refuseOthers(roomOf(path.id, caller.id), caller.id)
    removeRoom(path.id)
  }),

  put(
    '/chatrooms/chatrooms/:id/markRead',
    signedIn,
    () => undefined,
    ({ caller, path }) => {
      // Called for its refusal alone; its result is not needed.
      roomOf(path.id, caller.id)
      markRead(path.id, caller.id)
    },
  ),

  get('/chatrooms/chatrooms/:id/messages', signedIn, ({ caller, path, query }) => {
    roomOf(path.id, caller.id)
    const isUnread = query.get('unread') === 'true'
    // A limit that is missing, 0 or not a number becomes 20, and 250 becomes 100.
    const size = Math.min(Number(query.get('limit')) || 20, MAX_PAGE)
    // The page has to be taken before markRead, or the unread messages would no longer count as
    // unread. The unread branch ignores both limit and cursor.
    const page = isUnread
      ? { ...unreadFor(path.id, caller.id), lastKey: undefined }
      : messagesPage(path.id, size, cursorIn(query))
    // Reading is all that marks a message as read.
    markRead(path.id, caller.id)
    // Only the paged branch has items; its lastKey is the cursor from which the next request goes
    // on.
    if ('items' in page) return new Paged({ messages: page.items }, page.lastKey)
    return { messages: page.messages, user: page.user }
  }),

  post(
    '/chatrooms/chatrooms/:id/messages',
    signedIn,
    fields({ message: filledUnlessBlank }),
    ({ caller, path, body }) => {
      roomOf(path.id, caller.id)
      return writeMessage(path.id, caller.user, body.message)
    },
  ),

  remove('/chatrooms/chatrooms/:id/messages/:message', signedIn, ({ caller, path }) => {
    roomOf(path.id, caller.id)
    // Membership is settled above; the user is passed on so that removeMessage can tell the author
    // from others.
    removeMessage(path.id, path.message, caller.user)
  }),

  get('/chatrooms/chatrooms/:id/users', signedIn, ({ caller, path }) => {
    roomOf(path.id, caller.id)
    return membersOf(path.id)
  }),

  post(
    '/chatrooms/chatrooms/:id/users',
    signedIn,
    fields({ status: oneOf('active'), userId: text() }),
    ({ caller, path, body: { userId } }) => {
      // The checks run from the room to the person: a group, its creator, an existing account, an
      // accepted connection, and last whether the person is in already.
      refuseOthers(groupOf(path.id, caller.id), caller.id)
      existing(userId)
      refuseStranger(caller.user, userId)
      if (memberOf(path.id, userId)) throw new HttpError(409, 'This person is in the chat already')
      return joinRoom(path.id, userId)
    },
  ),

  remove('/chatrooms/chatrooms/:id/users/:user', signedIn, ({ caller, path }) => {
    const room = groupOf(path.id, caller.id)
    // This holds for the creator's own request too. Without the creator, nobody could pass
    // refuseOthers and the group could no longer be managed.
    if (path.user === room.createdBy)
      throw new HttpError(403, 'Whoever began a group can only delete it')
    // Members may take themselves out; taking out somebody else is up to the creator.
    if (path.user !== caller.id) refuseOthers(room, caller.id)
    if (!memberOf(path.id, path.user)) throw new HttpError(404, 'This person is not in the chat')
    leaveRoom(path.id, path.user)
  }),

  get('/chatrooms/policies', signedIn, ({ caller }) =>
    records.list<{ version: number }>(caller.id, POLICY),
  ),

  post(
    '/chatrooms/policies',
    signedIn,
    fields({ version: number(1) }),
    ({ caller, body: { version } }) => acceptPolicy(caller.id, version),
  ),
]

/** Blanks are a message; nothing is none. */
function filledUnlessBlank(value: unknown, name: string): string {
  const message = text(2000)(value, name)
  // A string of spaces is truthy and passes, while the empty string does not.
  if (!message) throw new HttpError(400, `${name} must be filled in`)
  return message
}

export const acceptPolicy = (userId: string, version: number) =>
  records.put(userId, POLICY + version, { version })

/**
 * Stores the room and joins its creator with the same time, so that the two records agree. A room
 * thus has a member from the start, which roomFor and roomOf rely on when they are asked for the
 * creator.
 */
function create(room: Omit<Room, 'updatedAt'>): string {
  const id = randomUUID()
  const updatedAt = new Date().toISOString()
  records.put<Room>(id, ROOM, { ...room, updatedAt })
  joinRoom(id, room.createdBy, updatedAt)
  return id
}

/**
 * Looks the room up as the given user sees it, then refuses direct chats, whose two members are
 * fixed.
 */
function groupOf(id: string, userId: string) {
  const room = roomOf(id, userId)
  if (room.type === 'direct') throw new HttpError(403, 'A direct chat is between two people')
  return room
}

function refuseOthers(room: Room, userId: string): void {
  if (room.createdBy !== userId) throw new HttpError(403, 'This chat belongs to somebody else')
}

/**
 * Names need to be unique only among the groups this user created and is in. The comparison is
 * exact, so "Night shift" and "night shift" can both exist.
 */
function refuseTakenName(userId: string, name: string): void {
  const isTaken = roomsOf(userId).some((id) => {
    const room = records.get<Room>(id, ROOM)
    return room?.type === 'default' && room.createdBy === userId && room.name === name
  })
  if (isTaken) throw new HttpError(409, 'You have a group of this name')
}

/** Recruiters write to all whom they are connected with, others only to their recruiters. */
function refuseStranger(from: User, to: string): void {
  // One staff member on either side is enough. Two members without such a role are refused even
  // when their connection is accepted.
  const isAllowed = isStaff(from) || isStaff(accounts.get(to)?.user)
  if (connectionBetween(from.id, to)?.status !== 'accepted' || !isAllowed) {
    throw new HttpError(403, 'You cannot write to this person')
  }
}

/**
 * The user's own membership follows from roomsOf, so only the other person's has to be checked.
 */
const directRoomOf = (userId: string, other: string) =>
  roomsOf(userId).find(
    (id) => records.get<Room>(id, ROOM)?.type === 'direct' && memberOf(id, other),
  )
