import { hasAnyRole, ROLES } from '#/core/auth/roles'
import { type Connection, userConnectionStatus } from '#/recruiters/connections/records'

type Person = { roles?: readonly string[] } | null | undefined

export const isStaff = (person: Person) => hasAnyRole(person?.roles, ROLES.RECRUITER, ROLES.ADMIN)

/** Recruiters and admins write to everybody they are connected with, all others only to them. */
export const mayChat = (one: Person, other: Person) => isStaff(one) || isStaff(other)

export const userCanMessage = (user: Person, { status, profile }: Connection) =>
  status === userConnectionStatus.ACCEPTED && mayChat(user, profile)

/** The user on the other side of a connection. */
export const getConnectionId = ({ id, userId, connectToUserId }: Connection) =>
  (id === userId ? connectToUserId : userId) ?? ''
