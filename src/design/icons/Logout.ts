/*
 * Draws a right arrow leaving a box through its open side.
 */
import { icon } from '#/design/icons/icon'

export const Logout = icon(
  'Logout',
  'M11 12h10m-4 4 4-4-4-4m4-1.67V5a2 2 0 0 0-2-2H5a2 2 0 0 0-2 2v14a2 2 0 0 0 2 2h14a2 2 0 0 0 2-2v-1.33',
)
