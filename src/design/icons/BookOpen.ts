/*
 * Draws an open book: a spine at x = 12 between mirrored pages.
 */
import { icon } from '#/design/icons/icon'

export const BookOpen = icon(
  'BookOpen',
  'M12 5v16m8-2a2 2 0 0 0 2-2V5a2 2 0 0 0-2-2h-4a5 5 0 0 0-4 2 5 5 0 0 0-4-2H4a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2h4a5 5 0 0 1 4 2 5 5 0 0 1 4-2z',
)
