import { icon } from '#/design/icons/icon'

export const MenuConnections = icon(
  'MenuConnections',
  'M20.453 8.911a9 9 0 0 0-6.696-5.738M21 22a4 4 0 0 0-8 0M3 12a4 4 0 0 1 7.963-.543M3.889 15.9a9 9 0 0 0 5.247 4.632M14 15a3 3 0 1 0 6 0 3 3 0 1 0 -6 0M4 5a3 3 0 1 0 6 0 3 3 0 1 0 -6 0',
)
