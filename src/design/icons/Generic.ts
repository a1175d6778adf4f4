/*
 * Draws a page with a folded corner and two unequal text lines.
 */
import { icon } from '#/design/icons/icon'

export const Generic = icon(
  'Generic',
  'M6 22a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2h8a2.4 2.4 0 0 1 1.7.7l3.6 3.6A2.4 2.4 0 0 1 20 8v12a2 2 0 0 1-2 2zm8-20v5a1 1 0 0 0 1 1h5' +
    'M8 13h8m-8 4h5',
)
