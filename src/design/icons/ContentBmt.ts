/*
 * Draws a backpack: rounded body, front pocket, two cross seams, top handle.
 */
import { icon } from '#/design/icons/icon'

export const ContentBmt = icon(
  'ContentBmt',
  'M4 10a4 4 0 0 1 4-4h8a4 4 0 0 1 4 4v10a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2zm4 0h8m-8 8h8m-8 4v-6a2 2 0 0 1 2-2h4a2 2 0 0 1 2 2v6' +
    'M9 6V4a2 2 0 0 1 2-2h2a2 2 0 0 1 2 2v2',
)
