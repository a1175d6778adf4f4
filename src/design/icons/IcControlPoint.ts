/*
 * Draws a circled plus whose arms span 8 units.
 */
import { icon } from '#/design/icons/icon'

export const IcControlPoint = icon(
  'IcControlPoint',
  'M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0m6 0h8m-4-4v8',
)
