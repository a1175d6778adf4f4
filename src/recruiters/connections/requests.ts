/*
 * Ties each request name of the connections feature to the types of its parameters and its success
 * payload. Sagas receive the parameters and put the payload, which the reducer merges into the
 * list. OVERRIDE_CONNECTIONS is a plain action that goes straight to the reducer.
 */
import { actionType, requestType } from '#/core/requests/requestType'
import type { Connection, RelationshipType } from '#/recruiters/connections/records'

export const userConnectionActions = {
  INITIATE_CONNECTION: requestType<{ code: string }, { isAccepted: boolean }>(
    'INITIATE_CONNECTION',
  ),
  GET_CONNECTIONS: requestType<undefined, { connections: Connection[] }>('GET_CONNECTIONS'),
  INITIATE_GET_CONNECTIONS: requestType('INITIATE_GET_CONNECTIONS'),
  REMOVE_CONNECTION: requestType<{ connectionId: string }, { id: string }>('REMOVE_CONNECTION'),
  ACCEPT_CONNECTION: requestType<{ connectionId: string }, Connection>('ACCEPT_CONNECTION'),
  UPDATE_CONNECTION: requestType<
    {
      userId: string
      /**
       * For accepting and removing, this parameter is the record's sort; an update is called with
       * the other user's id.
       */
      connectionId: string
      relationshipType: RelationshipType
      awaitingTraining?: boolean
      showNotification?: boolean
    },
    { connection: Connection; isAwaitingTraining?: boolean }
  >('UPDATE_CONNECTION'),
  ATP_PROMPT: requestType<{ connection: Connection; isAwaitingTraining?: boolean }>('ATP_PROMPT'),
  /** Merges single records into the list, such as the one of a tapped notification. */
  OVERRIDE_CONNECTIONS: actionType<{ payload: Connection[] }>('OVERRIDE_CONNECTIONS'),
}
