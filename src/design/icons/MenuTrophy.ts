/*
 * Draws a trophy in pieces: stem halves with the right handle, base line, then cup with left
 * handle.
 */
import { icon } from '#/design/icons/icon'

export const MenuTrophy = icon(
  'MenuTrophy',
  'M10 14.66V17a1 1 0 0 1-1 1 2 2 0 0 0-2 2v2m7-7.34V17a1 1 0 0 0 1 1 2 2 0 0 1 2 2v2m.92-12h1.58A2.5 2.5 0 0 0 22 7.5V5a1 1 0 0 0-1-1h-3' +
    'M4 22h16' +
    'M6 9a6 6 0 0 0 12 0V3a1 1 0 0 0-1-1H7a1 1 0 0 0-1 1zm.08 1H4.5A2.5 2.5 0 0 1 2 7.5V5a1 1 0 0 1 1-1h3',
)
