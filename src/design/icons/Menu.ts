/*
 * Draws three equal horizontal bars, spaced 7 units apart.
 */
import { icon } from '#/design/icons/icon'

export const Menu = icon('Menu', 'M4 5h16M4 12h16M4 19h16')
