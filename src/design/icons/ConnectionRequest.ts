/*
 * Draws a person with a question mark at the lower right.
 */
import { icon } from '#/design/icons/icon'

export const ConnectionRequest = icon(
  'ConnectionRequest',
  'M19.99 21H20m0-3.5c.5-1 2-1 2-2.5a2 2 0 0 0-2-2 2.5 2.5 0 0 0-2 1' +
    'M3 21a8 8 0 0 1 11.02-7.4M6 8a5 5 0 1 0 10 0A5 5 0 1 0 6 8',
)
