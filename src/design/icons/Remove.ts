/*
 * Draws a circled cross whose diagonals span 6 units each way.
 */
import { icon } from '#/design/icons/icon'

export const Remove = icon('Remove', 'M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0m13-3-6 6m0-6 6 6')
