/*
 * Strokes a map pin with a round hole, standing on an open sheet, in the common line weight.
 */
import { icon } from '#/design/icons/icon'

export const UtilityLocation = icon(
  'UtilityLocation',
  'M18 8c0 3.61-3.87 7.43-5.4 8.8a1 1 0 0 1-1.2 0C9.86 15.43 6 11.6 6 8a6 6 0 0 1 12 0' +
    'M4.47 15h-.2a1 1 0 0 0-.96.75L2.2 20.1A1.5 1.5 0 0 0 3.66 22h16.68a1.5 1.5 0 0 0 1.45-1.9l-1.1-4.35a1 1 0 0 0-.97-.75h-.2' +
    'M10 8a2 2 0 1 0 4 0 2 2 0 1 0-4 0',
)
