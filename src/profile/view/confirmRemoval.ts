/*
 * Asks the question that fits the connection's state and, once the user agrees, dispatches the
 * request that removes the connection.
 */
import type { Dispatch } from 'redux'
import { request } from '#/core/requests/request'
import { confirm } from '#/platform/confirm'
import type { User } from '#/profile/records'
import type { Connection, ConnectionType } from '#/recruiters/connections/records'
import { userConnectionActions } from '#/recruiters/connections/requests'

/**
 * Only states with an entry here can be ended. For any other state confirmRemoval returns without
 * asking.
 */
const questions: Partial<Record<ConnectionType, (name: string) => [title: string, text: string]>> =
  {
    CONNECTED: (name) => ['Remove Connection', `Remove ${name} from your connections?`],
    RECEIVED: (name) => ['Decline Connection', `Decline connection request from ${name}?`],
    SENT: (name) => ['Cancel Connection Request', `Cancel connection request to ${name}?`],
  }

interface Ending {
  user: User
  name: string
  connection: Connection | null | undefined
  state: ConnectionType | undefined
}

/** Removes a connection or a pending request after a confirmation. */
export async function confirmRemoval(
  dispatch: Dispatch,
  { user, name, connection, state }: Ending,
) {
  const question = state && questions[state]
  if (!question || !connection) return
  const [title, message] = question(name)
  if (!(await confirm({ title, message, no: 'Cancel', yes: 'OK' }))) return
  // The request names the connection by its sort, not its id. Both values come from the arguments
  // of the call, so a change in the store while the dialog is open does not alter them.
  const params = { connectionId: connection.sort, userId: user.id }
  dispatch(request(userConnectionActions.REMOVE_CONNECTION, params))
}
