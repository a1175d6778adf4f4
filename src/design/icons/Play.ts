/*
 * Draws a right-pointing play triangle with rounded corners, as one outline.
 */
import { icon } from '#/design/icons/icon'

export const Play = icon(
  'Play',
  'M5 5a2 2 0 0 1 3-1.73l12 7a2 2 0 0 1 0 3.46l-12 7A2 2 0 0 1 5 19z',
)
