/*
 * Draws binoculars: two mirrored barrels joined by a short bridge, with a line across both and an
 * eyepiece on top of each.
 */
import { icon } from '#/design/icons/icon'

export const UtilityExplore = icon(
  'UtilityExplore',
  'M10 10h4m5-3V4a1 1 0 0 0-1-1h-2a1 1 0 0 0-1 1v3m5 14a2 2 0 0 0 2-2v-3.85c0-1.4-2-2.96-2-4.83V8a1 1 0 0 0-1-1h-4a1 1 0 0 0-1 1v11a2 2 0 0 0 2 2zm2-5H2m2 5a2 2 0 0 1-2-2v-3.85c0-1.4 2-2.96 2-4.83V8a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v11a2 2 0 0 1-2 2z' +
    'M9 7V4a1 1 0 0 0-1-1H6a1 1 0 0 0-1 1v3',
)
