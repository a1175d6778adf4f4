/*
 * Draws a clipboard and tick; the board outline breaks behind the clip.
 */
import { icon } from '#/design/icons/icon'

export const ClipboardChecked = icon(
  'ClipboardChecked',
  'M9 2h6a1 1 0 0 1 1 1v2a1 1 0 0 1-1 1H9a1 1 0 0 1-1-1V3a1 1 0 0 1 1-1m7 2h2a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2h2m1 10 2 2 4-4',
)
