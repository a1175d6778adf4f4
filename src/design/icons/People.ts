/*
 * Draws a person with part of a second one behind, right.
 */
import { icon } from '#/design/icons/icon'

export const People = icon(
  'People',
  'M16 21v-2a4 4 0 0 0-4-4H6a4 4 0 0 0-4 4v2M16 3.13a4 4 0 0 1 0 7.74' +
    'M22 21v-2a4 4 0 0 0-3-3.87M5 7a4 4 0 1 0 8 0 4 4 0 1 0-8 0',
)
