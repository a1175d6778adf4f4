/*
 * Draws three people; the middle one is larger, with head radius 3 against 2.5.
 */
import { icon } from '#/design/icons/icon'

export const MenuGroup = icon(
  'MenuGroup',
  'M17 21a5 5 0 0 0-10 0m15-10.5a3.5 3.5 0 0 0-5.5-2.87m-9 0A3.5 3.5 0 0 0 2 10.5' +
    'M9 13a3 3 0 1 0 6 0 3 3 0 1 0-6 0m7-8.5a2.5 2.5 0 1 0 5 0 2.5 2.5 0 1 0-5 0m-13 0a2.5 2.5 0 1 0 5 0 2.5 2.5 0 1 0-5 0',
)
