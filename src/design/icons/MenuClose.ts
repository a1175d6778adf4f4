/*
 * Draws a cross from two diagonals spanning 4.5 to 19.5.
 */
import { icon } from '#/design/icons/icon'

export const MenuClose = icon('MenuClose', 'm4.5 4.5 15 15m0-15-15 15')
