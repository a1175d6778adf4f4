/*
 * Draws a person partly hidden behind a small clock, lower right.
 */
import { icon } from '#/design/icons/icon'

export const ConnectionPending = icon(
  'ConnectionPending',
  'M17 15.5v1.7l1 .63M2 21a8 8 0 0 1 6.9-7.92m.09-.18a5 5 0 1 1 6-4.68' +
    'M12 17a5 5 0 1 0 10 0 5 5 0 1 0-10 0',
)
