/*
 * Draws an envelope: the flap crease first, then the rounded body.
 */
import { icon } from '#/design/icons/icon'

export const Mail = icon(
  'Mail',
  'm22 7-9 5.73a2 2 0 0 1-2 0L2 7m2-3h16a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2',
)
