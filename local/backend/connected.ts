import { type Keyed, records, timeKey } from '../store/records.ts'

/** Held twice under one key: in the list of each of the two. */
export interface Connection {
  /** Who asked, and who was asked. */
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
  types: readonly [Connection['relationshipType'], Connection['relationshipType']] = [
    'GENERAL',
    'GENERAL',
  ],
): string {
  const sort = CONNECTION + timeKey()
  const connection = { userId, connectToUserId, status, updatedAt: new Date().toISOString() }
  records.put(userId, sort, { ...connection, relationshipType: types[0] })
  records.put(connectToUserId, sort, { ...connection, relationshipType: types[1] })
  return sort
}

export function connectionBetween(owner: string, other: string): Keyed<Connection> | null {
  const all = records.list<Connection>(owner, CONNECTION)
  return all.find((connection) => otherIn(connection) === other) ?? null
}

/** Takes somebody out of everybody's list. */
export function forget(id: string): void {
  for (const connection of records.list<Connection>(id, CONNECTION)) {
    records.remove(otherIn(connection), connection.sort)
  }
}
