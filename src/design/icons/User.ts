/*
 * Draws a head above a shoulder arc left open at the bottom.
 */
import { icon } from '#/design/icons/icon'

export const User = icon('User', 'M7 8a5 5 0 1 0 10 0A5 5 0 1 0 7 8m13 13a8 8 0 0 0-16 0')
