/*
 * Draws three list lines, the lower two shortened for a play triangle.
 */
import { icon } from '#/design/icons/icon'

export const ContentVideoCollection = icon(
  'ContentVideoCollection',
  'M21 5H3m7 7H3m7 7H3m12-7a1 1 0 0 1 1.52-.86l5 3a1 1 0 0 1 0 1.72l-5 3A1 1 0 0 1 15 18z',
)
