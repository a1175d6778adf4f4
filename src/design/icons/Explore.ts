/*
 * Draws a compass: a circle around a slanted, four-pointed needle.
 */
import { icon } from '#/design/icons/icon'

export const Explore = icon(
  'Explore',
  'M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0m14.24-4.24-1.8 5.41a2 2 0 0 1-1.27 1.27l-5.41 1.8 1.8-5.41a2 2 0 0 1 1.27-1.27z',
)
