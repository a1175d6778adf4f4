/*
 * Layers a filled head, 3-wide reclining limbs, a ground line and a double-headed vertical arrow.
 */
import { icon, line, solid } from '#/design/icons/icon'

export const FlutterKick = icon(
  'FlutterKick',
  [
    solid('M3.8 32.5a3.7 3.7 0 1 0 7.4 0 3.7 3.7 0 1 0-7.4 0'),
    line('M13 36.5h13m0 0L42.5 21M26 36.5l18-3m-29.5 3 5 3.5', { width: 3 }),
    line('M4 43h40M36 20V6m-4 4 4-4 4 4m-8 6 4 4 4-4'),
  ],
  { grid: [48, 48] },
)
