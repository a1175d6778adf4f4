/*
 * Draws a picture with sun and slope, plus the visible edge of one behind it.
 */
import { icon } from '#/design/icons/icon'

export const MenuPhoto = icon(
  'MenuPhoto',
  'm22 11-1.3-1.3a2.4 2.4 0 0 0-3.4 0L11 16' +
    'M4 8a2 2 0 0 0-2 2v10a2 2 0 0 0 2 2h10a2 2 0 0 0 2-2' +
    'M12 7a1 1 0 1 0 2 0 1 1 0 1 0-2 0m-2-5h10a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H10a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2',
)
