/*
 * Ties seeded people together by walking one table in order. Pending rows go through askToConnect;
 * the others are connected at once and then marked as waiting or not. The accounts must be planted
 * first, since existing takes the asker from them.
 */
import { existing } from '../../backend/accounts.ts'
import { connect, connectionBetween, setWaiting } from '../../backend/connected.ts'
import { askToConnect } from '../../backend/connections.ts'
import { DAY } from '../dates.ts'

/** Who asked whom. `waiting` members belong to the recruiter who asked. */
const connections: [string, string, 'accepted' | 'pending' | 'waiting'][] = [
  ['user-recruiter', 'user-dep', 'waiting'],
  ['user-recruiter', 'user-lena', 'waiting'],
  ['user-general', 'user-recruiter', 'accepted'],
  ['user-samir', 'user-recruiter', 'pending'],
  ['user-recruiter', 'user-student', 'pending'],
  ['user-dep', 'user-grace', 'accepted'],
  ['user-lena', 'user-dep', 'pending'],
  ['user-manager', 'user-recruiter', 'accepted'],
  ['user-manager', 'user-instructor', 'accepted'],
  ['user-unit', 'user-manager', 'accepted'],
  ['user-admin', 'user-unit', 'pending'],
]

export function plant(): void {
  for (const [index, [from, to, state]] of connections.entries()) {
    // Each row gets its own day, oldest first: of the 11 rows, row 0 is 11 days old and row 10 is
    // one day old.
    const time = Date.now() - (connections.length - index) * DAY
    if (state === 'pending') {
      askToConnect(existing(from).user, to, time)
      continue
    }
    connect(from, to, 'accepted', time)
    // Waiting is a mark on an accepted connection, so the connection has to exist before it can be
    // set.
    const connection = connectionBetween(from, to)
    if (connection) setWaiting(connection, state === 'waiting')
  }
}
