/*
 * Strokes a sheet with a question mark, whose dot is a zero-length subpath with round ends.
 */
import { icon } from '#/design/icons/icon'

export const UtilityTest = icon(
  'UtilityTest',
  'M6 22a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2h8a2.4 2.4 0 0 1 1.7.7l3.6 3.6A2.4 2.4 0 0 1 20 8v12a2 2 0 0 1-2 2z' +
    'M9 9.5a3 2.5 0 0 1 6 0c0 2-2 2-3 3.5m0 4z',
)
