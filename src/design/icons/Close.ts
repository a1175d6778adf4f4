/*
 * Draws a cross from two diagonals that meet at (12, 12).
 */
import { icon } from '#/design/icons/icon'

export const Close = icon('Close', 'M18 6 6 18M6 6l12 12')
