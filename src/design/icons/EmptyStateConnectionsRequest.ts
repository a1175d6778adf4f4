/*
 * Passes connectionsIcon a plus centred on (48, 69), where the pending hands meet.
 */
import { connectionsIcon } from '#/design/icons/connectionsIcon'

export const EmptyStateConnectionsRequest = connectionsIcon(
  'EmptyStateConnectionsRequest',
  'M48 63.5v11M42.5 69h11',
)
