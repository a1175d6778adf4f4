import { type Keyed, records, timeKey } from '../store/records.ts'

/** Held twice under one key: in the list of each of the two. */
export interface Connection {
  /** The requester, and the person who has to accept. */
  userId: string
  connectToUserId: string
  status: 'pending' | 'accepted'
  relationshipType: 'GENERAL' | 'RECRUITER_TO_DEP' | 'DEP_TO_RECRUITER'
  updatedAt: string
}

export const CONNECTION = 'connection_'

export const otherIn = ({ id, userId, connectToUserId }: Keyed<Connection>) =>
  id === userId ? connectToUserId : userId

export function connect(
  userId: string,
  connectToUserId: string,
  status: Connection['status'],
  at = Date.now(),
): string {
  const sort = CONNECTION + timeKey(at)
  const updatedAt = new Date(at).toISOString()
  const connection: Connection = {
    userId,
    connectToUserId,
    status,
    relationshipType: 'GENERAL',
    updatedAt,
  }
  records.put(userId, sort, connection)
  records.put(connectToUserId, sort, connection)
  return sort
}

/** Whether the member waits for training in the care of the recruiter, whose list this is. */
export function setWaiting(connection: Keyed<Connection>, waiting: boolean): void {
  const [recruiter, member] = waiting
    ? (['RECRUITER_TO_DEP', 'DEP_TO_RECRUITER'] as const)
    : (['GENERAL', 'GENERAL'] as const)
  change(connection, { relationshipType: recruiter }, { relationshipType: member })
}

/** Changes the connection in both lists. */
export function change(
  connection: Keyed<Connection>,
  here: Partial<Connection>,
  there = here,
): void {
  const updatedAt = new Date().toISOString()
  const { id, sort } = connection
  const other = otherIn(connection)
  const theirs = records.get<Connection>(other, sort) ?? connection
  records.put(id, sort, { ...connection, ...here, updatedAt })
  records.put(other, sort, { ...theirs, ...there, updatedAt })
}

export function connectionBetween(owner: string, other: string): Keyed<Connection> | null {
  const all = records.list<Connection>(owner, CONNECTION)
  return all.find((connection) => otherIn(connection) === other) ?? null
}

/** Removes a user from the lists of all others. */
export function forget(id: string): void {
  for (const connection of records.list<Connection>(id, CONNECTION)) {
    records.remove(otherIn(connection), connection.sort)
  }
}
