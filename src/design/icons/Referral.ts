/*
 * Draws a person with a right-pointing arrow at the lower right.
 */
import { icon } from '#/design/icons/icon'

export const Referral = icon(
  'Referral',
  'M2 21a8 8 0 0 1 12.5-6.6M5 8a5 5 0 1 0 10 0A5 5 0 1 0 5 8m10 11h7m-3-3 3 3-3 3',
)
