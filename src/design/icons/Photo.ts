/*
 * Draws a framed picture with a sun and a mountain slope.
 */
import { icon } from '#/design/icons/icon'

export const Photo = icon(
  'Photo',
  'M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2m2 6a2 2 0 1 0 4 0 2 2 0 1 0-4 0m14 6-3.09-3.09a2 2 0 0 0-2.82 0L6 21',
)
