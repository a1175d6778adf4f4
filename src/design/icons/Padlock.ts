/*
 * Draws a padlock: rounded body, then a shackle of radius 5.
 */
import { icon } from '#/design/icons/icon'

export const Padlock = icon(
  'Padlock',
  'M5 11h14a2 2 0 0 1 2 2v7a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2v-7a2 2 0 0 1 2-2m2 0V7a5 5 0 0 1 10 0v4',
)
