/*
 * Draws a circled person whose shoulder line ends on the rim.
 */
import { icon } from '#/design/icons/icon'

export const MenuProfile = icon(
  'MenuProfile',
  'M17.93 20.06a6 6 0 0 0-11.86 0' +
    'M8 11a4 4 0 1 0 8 0 4 4 0 1 0-8 0m-6 1a10 10 0 1 0 20 0 10 10 0 1 0-20 0',
)
