/*
 * Draws a map pin, left open at the lower right for a tick.
 */
import { icon } from '#/design/icons/icon'

export const MenuCheckIn = icon(
  'MenuCheckIn',
  'M19.43 12.94A9 9 0 0 0 20 10a8 8 0 0 0-16 0c0 5 5.54 10.2 7.4 11.8a1 1 0 0 0 1.2 0l.81-.73' +
    'M9 10a3 3 0 1 0 6 0 3 3 0 1 0-6 0m7 8 2 2 4-4',
)
