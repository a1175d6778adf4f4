/*
 * Draws a play triangle with a vertical bar on its left.
 */
import { icon } from '#/design/icons/icon'

export const Resume = icon(
  'Resume',
  'M10.03 4.29A2 2 0 0 0 7 6v12a2 2 0 0 0 3.03 1.72l10-6a2 2 0 0 0 0-3.44zM3 4v16',
)
