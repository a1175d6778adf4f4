/*
 * Draws a phone whose outline breaks at the upper right for a speech bubble.
 */
import { icon } from '#/design/icons/icon'

export const MobileChat = icon(
  'MobileChat',
  'M13 2H6a2 2 0 0 0-2 2v16a2 2 0 0 0 2 2h9a2 2 0 0 0 2-2v-5m-6.5 3z' +
    'M12 6.5A1.5 1.5 0 0 1 13.5 5h6A1.5 1.5 0 0 1 21 6.5v4a1.5 1.5 0 0 1-1.5 1.5H16l-2.5 2.2a.9.9 0 0 1-1.5-.7z',
)
