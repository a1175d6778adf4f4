/*
 * Passes connectionsIcon a pair of clock hands meeting at (48, 69).
 */
import { connectionsIcon } from '#/design/icons/connectionsIcon'

export const EmptyStateConnectionsPending = connectionsIcon(
  'EmptyStateConnectionsPending',
  'M48 62.5V69l4.5 2.5',
)
