/*
 * Draws a rounded square frame around a play triangle with softened corners.
 */
import { icon } from '#/design/icons/icon'

export const ContentVideo = icon(
  'ContentVideo',
  'M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2m4 6a1 1 0 0 1 1.52-.86l5 3a1 1 0 0 1 0 1.72l-5 3A1 1 0 0 1 9 15z',
)
