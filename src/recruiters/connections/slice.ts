import { Record, type RecordOf } from 'immutable'
import { slice } from '#/core/store/slice'
import { now } from '#/core/time'
import { keepIfEqual } from '#/core/utils/keepIfEqual'
import { userActions } from '#/profile/requests'
import type { Connection } from '#/recruiters/connections/records'
import { userConnectionActions } from '#/recruiters/connections/requests'

interface ConnectFields {
  connections: readonly Connection[]
}

export type ConnectState = RecordOf<ConnectFields>

declare module '#/core/store/state' {
  interface RootState {
    connect: ConnectState
  }
}

export const ConnectState = Record<ConnectFields>({ connections: [] })

/** NaN without a date, which compares false with every other time. */
const timeOf = ({ updatedAt }: Connection) =>
  updatedAt ? new Date(updatedAt).getTime() : Number.NaN

/**
 * Replaces the list with the fetched one, but keeps local records that are newer. Connections that the
 * backend no longer lists are removed.
 */
function deConflictAndMergeConnections(
  current: readonly Connection[],
  batch: readonly Connection[],
): readonly Connection[] {
  const batchTimes = new Map(batch.map((one) => [one.sort, timeOf(one)]))
  const newer = current.filter((one) => timeOf(one) > (batchTimes.get(one.sort) || now()))
  const kept = new Set(newer.map(({ sort }) => sort))
  const merged = [...newer, ...batch.filter(({ sort }) => !kept.has(sort))]
  return keepIfEqual(current, merged)
}

/**
 * Replaces the record of the same connection, or appends it. An earlier connection with the same person
 * has ended: they disconnected and asked anew.
 */
function mergeConnection(current: readonly Connection[], record: Connection): Connection[] {
  const isSame = ({ id, sort }: Connection) => id === record.id && sort === record.sort
  const person = record.profile?.id
  const valid = current.filter((one) => isSame(one) || !person || one.profile?.id !== person)
  return valid.some(isSame) ? valid.map((one) => (isSame(one) ? record : one)) : [...valid, record]
}

export const connect = slice(ConnectState(), (on) => {
  on(userConnectionActions.GET_CONNECTIONS, (state, { connections }) =>
    state.update('connections', (current) => deConflictAndMergeConnections(current, connections)),
  )
  on.action(userConnectionActions.OVERRIDE_CONNECTIONS, (state, { payload }) =>
    state.update('connections', (current) => payload.reduce(mergeConnection, current)),
  )
  on(userConnectionActions.ACCEPT_CONNECTION, (state, record) =>
    state.update('connections', (current) => mergeConnection(current, record)),
  )
  on(userConnectionActions.UPDATE_CONNECTION, (state, { connection }) =>
    state.update('connections', (current) => mergeConnection(current, connection)),
  )
  // The next save reads the roles from here, and can come before the list is loaded again.
  on(userActions.UPDATE_RECRUIT, (state, { user }) =>
    state.update('connections', (current) =>
      current.map((one) =>
        one.profile?.id === user.id ? { ...one, profile: { ...one.profile, ...user } } : one,
      ),
    ),
  )
  on(userConnectionActions.REMOVE_CONNECTION, (state, { id }) =>
    state.update('connections', (current) => current.filter(({ sort }) => sort !== id)),
  )
})
