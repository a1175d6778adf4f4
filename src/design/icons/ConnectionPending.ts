import { icon } from '#/design/icons/icon'

export const ConnectionPending = icon(
  'ConnectionPending',
  'M17 15.5v1.7l1 .625M2 21a8 8 0 0 1 6.898-7.924M8.987 12.897a5 5 0 1 1 6.008-4.673M12 17a5 5 0 1 0 10 0 5 5 0 1 0 -10 0',
)
