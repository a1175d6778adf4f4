/*
 * Draws a person with a minus sign at the lower right.
 */
import { icon } from '#/design/icons/icon'

export const RemoveFromGroup = icon(
  'RemoveFromGroup',
  'M2 21a8 8 0 0 1 13.3-6M5 8a5 5 0 1 0 10 0A5 5 0 1 0 5 8m17 11h-6',
)
