/*
 * Draws a map pin with a small person's head and shoulders inside.
 */
import { icon } from '#/design/icons/icon'

export const PinUser = icon(
  'PinUser',
  'M20 10c0 5-5.5 10.2-7.4 11.8a1 1 0 0 1-1.2 0C9.5 20.2 4 15 4 10a8 8 0 0 1 16 0' +
    'M9.75 8a2.25 2.25 0 1 0 4.5 0 2.25 2.25 0 1 0-4.5 0M8 14.5a4 4 0 0 1 8 0',
)
