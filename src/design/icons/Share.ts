/*
 * Draws three circles, with two lines linking the left one to the others.
 */
import { icon } from '#/design/icons/icon'

export const Share = icon(
  'Share',
  'M15 5a3 3 0 1 0 6 0 3 3 0 1 0-6 0' +
    'M3 12a3 3 0 1 0 6 0 3 3 0 1 0-6 0m12 7a3 3 0 1 0 6 0 3 3 0 1 0-6 0m-6.41-5.49 6.83 3.98m-.01-10.98-6.82 3.98',
)
