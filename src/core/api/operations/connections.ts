import { get, post, put, remove } from '#/core/api/backend'
import { trainingFields } from '#/core/api/operations/training'
import { userFields } from '#/core/api/user'
import { acceptStatus } from '#/core/http/acceptStatus'
import {
  all,
  listOf,
  nothing,
  nullable,
  oneOf,
  recordOf,
  type Schema,
  text,
  textOrNumber,
} from '#/core/http/schemas'
import { encoded } from '#/core/http/url'

/** Null as an empty text: somebody without the field is left out of the lists. */
const name: Schema<string> = (data) => (data === null ? '' : text(data))

/** One item of a user's list of connections. */
export const connection = recordOf(
  {
    /** Whose list holds it. */
    id: text,
    /** Unique in that list. */
    sort: text,
  },
  {
    /** The id of the user who requested the connection. */
    userId: text,
    /** Who is to approve it. */
    connectToUserId: text,
    ...all(text, 'status', 'firstName', 'lastName'),
    relationshipType: oneOf('GENERAL', 'RECRUITER_TO_DEP', 'DEP_TO_RECRUITER'),
    /** The other person. */
    profile: recordOf(
      { id: text },
      {
        ...userFields,
        ...all(name, 'firstName', 'lastName'),
        ...all(textOrNumber, 'bmtStartDate', 'availabilityDate'),
        training: nullable(recordOf({}, trainingFields)),
      },
    ),
    updatedAt: textOrNumber,
  },
)

export const connections = {
  getConnections: (userId: string) =>
    get(listOf(connection), encoded`/user/users/${userId}/connections`),
  initiateConnection: (userId: string, connectionCode: string, relationshipType: string) =>
    post(recordOf({}, { status: text }), encoded`/user/users/${userId}/connections`, {
      connectionCode,
      relationshipType,
    }),
  acceptConnection: (userId: string, connectionId: string) =>
    put(connection, encoded`/user/users/${userId}/connections/${connectionId}/accept`),
  updateConnection: (userId: string, connectionId: string, relationshipType: string) =>
    put(connection, encoded`/user/users/${userId}/connections/${connectionId}/update`, {
      relationshipType,
    }),
  removeConnection: (userId: string, connectionId: string) =>
    acceptStatus(404, remove(nothing, encoded`/user/users/${userId}/connections/${connectionId}`)),
}
