import { randomUUID } from 'node:crypto'
import { fields, filled, oneOf, text } from '../server/check.ts'
import { get, post } from '../server/endpoint.ts'
import { HttpError } from '../server/HttpError.ts'
import { records, timeKey } from '../store/records.ts'
import { accounts, type Role, type User } from './accounts.ts'
import { signedIn } from './callers.ts'
import { connectionBetween } from './connected.ts'

interface Room {
  name: string
  type: 'atp' | 'direct' | 'default'
  createdBy: string
  updatedAt: string
}

export interface Member {
  status: 'active'
  lastTimeMessageRead: string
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
export const MEMBER = 'user_'
export const MESSAGE = 'message_'
const IN_ROOM = 'inRoom_'

const STAFF: Role[] = ['recruiter', 'admin']

export const chatroomEndpoints = [
  get('/chatrooms/chatrooms', signedIn, ({ caller, query }) => {
    const userId = query.get('userId') ?? caller.id
    if (userId !== caller.id && !connectionBetween(caller.id, userId)) {
      throw new HttpError(403, 'This person is not connected with you')
    }
    const mine = roomsOf(caller.id)
    // Of another person's rooms only those that the two share.
    return roomsOf(userId)
      .filter((id) => mine.includes(id))
      .map((id) => roomFor(id, caller.id))
  }),

  // So far only rooms for two, who share one at most.
  post(
    '/chatrooms/chatrooms',
    signedIn,
    fields({ name: filled(), type: oneOf('direct'), toUserId: text() }),
    ({ caller, body: { name, type, toUserId } }) => {
      refuseStranger(caller.user, toUserId)
      const shared = directRoomOf(caller.id, toUserId)
      if (shared) return roomFor(shared, caller.id)
      const id = randomUUID()
      const updatedAt = new Date().toISOString()
      records.put<Room>(id, ROOM, { name, type, createdBy: caller.id, updatedAt })
      for (const member of [caller.id, toUserId]) joinRoom(id, member, updatedAt)
      return roomFor(id, caller.id)
    },
  ),

  get('/chatrooms/chatrooms/users', signedIn, ({ caller }) =>
    roomsOf(caller.id).map((id) => ({ id, users: membersOf(id) })),
  ),

  get('/chatrooms/policies', signedIn, ({ caller }) =>
    records.list<{ version: number }>(caller.id, 'policy_'),
  ),
]

/** Recruiters write to all whom they are connected with, others only to their recruiters. */
function refuseStranger(from: User, to: string): void {
  const people = [from, accounts.get(to)?.user]
  const isAllowed = people.some((one) => one?.roles.some((role) => STAFF.includes(role)))
  if (connectionBetween(from.id, to)?.status !== 'accepted' || !isAllowed) {
    throw new HttpError(403, 'You cannot write to this person')
  }
}

export function joinRoom(roomId: string, userId: string, lastTimeMessageRead: string): void {
  records.put(userId, IN_ROOM + roomId, {})
  records.put<Member>(roomId, MEMBER + userId, { status: 'active', lastTimeMessageRead })
}

export function writeMessage(
  roomId: string,
  userId: string,
  message: string,
  attachment?: Pick<Message, 'attachmentId' | 'attachmentType'>,
) {
  const updatedAt = new Date().toISOString()
  return records.put<Message>(roomId, MESSAGE + timeKey(), {
    userId,
    message,
    updatedAt,
    ...attachment,
  })
}

const roomsOf = (userId: string) =>
  records.list(userId, IN_ROOM).map(({ sort }) => sort.slice(IN_ROOM.length))

const directRoomOf = (userId: string, other: string) =>
  roomsOf(userId).find(
    (id) => records.get<Room>(id, ROOM)?.type === 'direct' && records.get(id, MEMBER + other),
  )

/** A room as one of its members sees it. */
function roomFor(id: string, userId: string) {
  const { sort: _sort, ...room } = records.get<Room>(id, ROOM) ?? { sort: ROOM }
  const messages = records.list<Message>(id, MESSAGE)
  const read = records.get<Member>(id, MEMBER + userId)?.lastTimeMessageRead ?? ''
  const unread = messages.filter((each) => each.userId !== userId && each.updatedAt > read)
  return {
    id,
    ...room,
    userCount: records.list(id, MEMBER).length,
    unreadMessageCount: unread.length,
    latestMessage: messages.at(-1),
  }
}

const membersOf = (id: string) =>
  records.list<Member>(id, MEMBER).map((member) => ({
    ...member,
    profile: profileOf(member.sort.slice(MEMBER.length)),
  }))

function profileOf(id: string) {
  const user = accounts.get(id)?.user
  if (!user)
    return { id, firstName: 'Former', lastName: 'member', roles: [] as Role[], deleted: true }
  const { firstName, lastName, roles, avatar } = user
  return { id, firstName, lastName, roles, avatar, deleted: false }
}
