/*
 * Draws a map pin, its outline cut short for a magnifier, lower right.
 */
import { icon } from '#/design/icons/icon'

export const MenuFindRecruiter = icon(
  'MenuFindRecruiter',
  'M12.25 21.97a1 1 0 0 1-.85-.17C9.54 20.2 4 15 4 10a8 8 0 0 1 16 0q0 .63-.11 1.26' +
    'M22 22l-1.88-1.88M9 10a3 3 0 1 0 6 0 3 3 0 1 0-6 0m6 8a3 3 0 1 0 6 0 3 3 0 1 0-6 0',
)
