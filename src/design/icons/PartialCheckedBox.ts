/*
 * Draws a rounded box with a centred dash, 8 units long.
 */
import { icon } from '#/design/icons/icon'

export const PartialCheckedBox = icon(
  'PartialCheckedBox',
  'M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2m3 9h8',
)
