import { icon } from '#/design/icons/icon'

export const MenuGroup = icon(
  'MenuGroup',
  'M17 21a5 5 0 0 0-10 0M22 10.5a3.5 3.5 0 0 0-5.507-2.868M7.507 7.632A3.5 3.5 0 0 0 2 10.5M9 13a3 3 0 1 0 6 0 3 3 0 1 0 -6 0M16 4.5a2.5 2.5 0 1 0 5 0 2.5 2.5 0 1 0 -5 0M3 4.5a2.5 2.5 0 1 0 5 0 2.5 2.5 0 1 0 -5 0',
)
