/*
 * Draws a road narrowing towards the top, with three centre dashes.
 */
import { icon } from '#/design/icons/icon'

export const Road = icon(
  'Road',
  'M12 17v4m0-16V3m0 6v3m-9.92 6.45A2 2 0 0 0 4 21h16a2 2 0 0 0 1.92-2.55l-4-14A2 2 0 0 0 16 3H8a2 2 0 0 0-1.92 1.45z',
)
