import { hasAnyRole, ROLES } from '#/core/auth/roles'
import { type Connection, userConnectionStatus } from '#/recruiters/connections/records'

/** Recruiters and admins write to everybody they are connected with, all others only to them. */
export const isStaff = (person: { roles?: readonly string[] } | null | undefined) =>
  hasAnyRole(person?.roles, ROLES.RECRUITER, ROLES.ADMIN)

export const userCanMessage = (
  user: { roles?: readonly string[] } | null | undefined,
  { status, profile }: Connection,
) => status === userConnectionStatus.ACCEPTED && (isStaff(user) || isStaff(profile))

/** The user on the other side of a connection. */
export const getConnectionId = ({ id, userId, connectToUserId }: Connection) =>
  (id === userId ? connectToUserId : userId) ?? ''
