/*
 * Draws a magnifier: handle first, then a lens of radius 8.
 */
import { icon } from '#/design/icons/icon'

export const Search = icon('Search', 'm21 21-4.34-4.34M3 11a8 8 0 1 0 16 0 8 8 0 1 0-16 0')
