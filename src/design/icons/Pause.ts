/*
 * Draws two rounded bars of equal size, the right one first.
 */
import { icon } from '#/design/icons/icon'

export const Pause = icon(
  'Pause',
  'M15 3h3a1 1 0 0 1 1 1v16a1 1 0 0 1-1 1h-3a1 1 0 0 1-1-1V4a1 1 0 0 1 1-1' +
    'M6 3h3a1 1 0 0 1 1 1v16a1 1 0 0 1-1 1H6a1 1 0 0 1-1-1V4a1 1 0 0 1 1-1',
)
