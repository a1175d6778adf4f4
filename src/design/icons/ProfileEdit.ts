/*
 * Draws a person whose shoulder line stops early to leave room for a pencil.
 */
import { icon } from '#/design/icons/icon'

export const ProfileEdit = icon(
  'ProfileEdit',
  'M2 21a8 8 0 0 1 10.82-7.49m8.56 3.12a2.12 2.12 0 0 0-3-3l-4.02 4a2 2 0 0 0-.5.86l-.84 2.87a.5.5 0 0 0 .62.62l2.87-.84a2 2 0 0 0 .85-.5z' +
    'M5 8a5 5 0 1 0 10 0A5 5 0 1 0 5 8',
)
