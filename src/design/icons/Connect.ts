/*
 * Draws a person's head and shoulders with a plus beside them.
 */
import { icon } from '#/design/icons/icon'

export const Connect = icon(
  'Connect',
  'M2 21a8 8 0 0 1 13.3-6M5 8a5 5 0 1 0 10 0A5 5 0 1 0 5 8m14 8v6m3-3h-6',
)
