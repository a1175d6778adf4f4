/*
 * Lets users ask for a connection by code, accept it, mark it as a training relationship and end
 * it. A connection is stored in the lists of both people under one sort key, so a change has to
 * reach both copies. Handlers find the caller's copy first, write through the shared functions and
 * then read the record again for the answer. How much of the other person's profile goes out
 * depends on the status and relationship in the copy being read.
 */
import { fields, nothing, oneOf, text } from '../server/check.ts'
import { get, post, put, remove } from '../server/endpoint.ts'
import { HttpError } from '../server/HttpError.ts'
import { type Keyed, records } from '../store/records.ts'
import { accounts, existing, type User } from './accounts.ts'
import { self, withRole } from './callers.ts'
import {
  CONNECTION,
  type Connection,
  change,
  connect,
  connectionBetween,
  otherIn,
  setWaiting,
} from './connected.ts'
import { readGroup } from './groups.ts'
import { notify } from './notifications.ts'

export const connectionEndpoints = [
  get('/user/users/:id/connections', self, ({ path }) =>
    records.list<Connection>(path.id, CONNECTION).map(withProfile),
  ),

  post(
    '/user/users/:id/connections',
    self,
    fields({ connectionCode: text(), relationshipType: oneOf('GENERAL') }),
    ({ caller, body }) => {
      const other = accounts.withConnectionCode(body.connectionCode)
      if (!other) throw new HttpError(404, 'Invalid connection code')
      if (other.id === caller.id) throw new HttpError(400, 'This is your own connection code')
      // Both people hold the record, so this also finds a request that came from the other side,
      // pending or accepted.
      if (connectionBetween(caller.id, other.id)) {
        throw new HttpError(409, 'Connection already requested')
      }
      return withProfile(own(caller.id, askToConnect(caller.user, other.id)))
    },
  ),

  put('/user/users/:id/connections/:sort/accept', self, nothing, ({ caller, path }) => {
    const connection = own(path.id, path.sort)
    // The requester holds the same record under the same key, and could otherwise accept their own
    // request.
    if (connection.connectToUserId !== caller.id) {
      throw new HttpError(403, 'Only the recipient of the request can accept it')
    }
    change(connection, { status: 'accepted' })
    const message = `${nameOf(caller.user)} accepted your request`
    // The key is valid in the requester's list too, so the notification can point to their copy.
    tell(connection.userId, path.sort, 'connectionApproved', message)
    // The connection read above still has the old status, hence the second read.
    return withProfile(own(path.id, path.sort))
  }),

  // Named by the other person's id or by the connection's own key.
  put(
    '/user/users/:id/connections/:other/update',
    (visit) => {
      // Both conditions must hold. The first is called only for its refusal, the second also
      // supplies the caller.
      self(visit)
      return withRole('recruiter')(visit)
    },
    fields({ relationshipType: oneOf('GENERAL', 'RECRUITER_TO_DEP') }),
    ({ path, body }) => {
      // A person's id is tried first; if it matches nobody, own takes the value as a key or
      // answers 404.
      const connection = connectionBetween(path.id, path.other) ?? own(path.id, path.other)
      if (connection.status !== 'accepted') throw new HttpError(409, 'You are not connected yet')
      setWaiting(connection, body.relationshipType === 'RECRUITER_TO_DEP')
      // The path may have named a person, so the key has to come from the connection found.
      return withProfile(own(path.id, connection.sort))
    },
  ),

  remove('/user/users/:id/connections/:sort', self, ({ path }) => {
    // Read before removal, because the record tells whose list holds the second copy.
    const connection = own(path.id, path.sort)
    records.remove(connection.id, connection.sort)
    records.remove(otherIn(connection), connection.sort)
  }),
]

const nameOf = ({ firstName, lastName }: User) => `${firstName} ${lastName}`

function own(owner: string, sort: string): Keyed<Connection> {
  // The key comes from the path. The prefix test keeps it from naming a record of another kind
  // under the same owner, which would then be treated or removed as a connection.
  const connection = sort.startsWith(CONNECTION) ? records.get<Connection>(owner, sort) : null
  if (!connection) throw new HttpError(404, 'There is no such connection')
  return connection
}

/** What the two may see of each other; training data only a recruiter of the member. */
function withProfile(connection: Keyed<Connection>) {
  const { user } = existing(otherIn(connection))
  const { id, firstName, lastName, roles, avatar, connectionCode } = user
  const profile = { id, firstName, lastName, roles, avatar, connectionCode }
  // While the request is pending, the phone number, squadron and flight stay out.
  if (connection.status !== 'accepted') return { ...connection, profile }
  const { phoneNumber, squadronName, flightName } = user
  const known = { ...profile, phoneNumber, squadronName, flightName }
  // The two copies differ here: the recruiter's says RECRUITER_TO_DEP and the member's
  // DEP_TO_RECRUITER, so the member gets no training data about the recruiter.
  if (connection.relationshipType !== 'RECRUITER_TO_DEP') return { ...connection, profile: known }
  // A member without a training record gives an empty object and a null bmtStartDate.
  const training: { trainingStartDate?: number } = readGroup(id, 'training') ?? {}
  const bmtStartDate = training.trainingStartDate ?? null
  return { ...connection, profile: { ...known, bmtStartDate, training } }
}

/**
 * One time goes to both the connection and its notification, so they carry the same moment.
 */
export function askToConnect(from: User, to: string, at = Date.now()): string {
  const sort = connect(from.id, to, 'pending', at)
  tell(to, sort, 'connectionRequest', `${nameOf(from)} wants to connect with you`, at)
  return sort
}

function tell(userId: string, sort: string, setting: string, message: string, at?: number): void {
  // The key names the copy in the recipient's own list, not the sender's.
  const data = { notificationType: 'Connection', connectionKey: { id: userId, sort } }
  notify(userId, setting, { title: 'Connections', message, data }, at)
}
