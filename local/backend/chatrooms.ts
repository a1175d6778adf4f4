import { get } from '../server/endpoint.ts'
import { Refusal } from '../server/refusal.ts'
import { records, timeKey } from '../store/records.ts'
import { accounts, type Role } from './accounts.ts'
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
export const IN_ROOM = 'inRoom_'

export const chatroomEndpoints = [
  get('/chatrooms/chatrooms', signedIn, ({ caller, query }) => {
    const userId = query.get('userId') ?? caller.id
    if (userId !== caller.id && !connectionBetween(caller.id, userId)) {
      throw new Refusal(403, 'This person is not connected with you')
    }
    const mine = roomsOf(caller.id)
    // Of another person's rooms only those that the two share.
    return roomsOf(userId)
      .filter((id) => mine.includes(id))
      .map((id) => roomFor(id, caller.id))
  }),

  get('/chatrooms/chatrooms/users', signedIn, ({ caller }) =>
    roomsOf(caller.id).map((id) => ({ id, users: membersOf(id) })),
  ),

  get('/chatrooms/policies', signedIn, ({ caller }) =>
    records.list<{ version: number }>(caller.id, 'policy_'),
  ),
]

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
