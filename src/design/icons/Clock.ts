/*
 * Draws a clock face whose two hands meet at (12, 12).
 */
import { icon } from '#/design/icons/icon'

export const Clock = icon('Clock', 'M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0m10-6v6l4 2')
