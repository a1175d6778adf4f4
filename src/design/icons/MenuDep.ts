/*
 * Draws an hourglass from two mirrored bulbs that meet at (12, 12).
 */
import { icon } from '#/design/icons/icon'

export const MenuDep = icon(
  'MenuDep',
  'M5 22h14M5 2h14m-2 20v-4.17a2 2 0 0 0-.59-1.42L12 12l-4.41 4.41A2 2 0 0 0 7 17.83V22' +
    'M7 2v4.17a2 2 0 0 0 .59 1.42L12 12l4.41-4.41A2 2 0 0 0 17 6.17V2',
)
