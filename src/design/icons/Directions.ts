/*
 * Draws a diamond road sign holding an arrow that turns right.
 */
import { icon } from '#/design/icons/icon'

export const Directions = icon(
  'Directions',
  'M10.6 2.6a2 2 0 0 1 2.8 0l8 8a2 2 0 0 1 0 2.8l-8 8a2 2 0 0 1-2.8 0l-8-8a2 2 0 0 1 0-2.8z' +
    'M8.5 15v-2.5A1.5 1.5 0 0 1 10 11h5.5M13 8l3 3-3 3',
)
