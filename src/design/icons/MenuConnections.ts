/*
 * Draws two people at opposite corners, linked by two arcs around the centre.
 */
import { icon } from '#/design/icons/icon'

export const MenuConnections = icon(
  'MenuConnections',
  'M20.45 8.91a9 9 0 0 0-6.7-5.74M21 22a4 4 0 0 0-8 0M3 12a4 4 0 0 1 7.96-.54' +
    'M3.9 15.9a9 9 0 0 0 5.25 4.63M14 15a3 3 0 1 0 6 0 3 3 0 1 0-6 0' +
    'M4 5a3 3 0 1 0 6 0 3 3 0 1 0-6 0',
)
