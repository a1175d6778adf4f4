/*
 * Layers a filled head, 3-wide squatting limbs, a ground line and a down arrow.
 */
import { icon, line, solid } from '#/design/icons/icon'

export const Squats = icon(
  'Squats',
  [
    solid('M22.3 9a3.7 3.7 0 1 0 7.4 0 3.7 3.7 0 1 0-7.4 0'),
    line('m23 16-6.5 12m0 0 13 .5L27 40h5m-9-24.5 13.5 1', { width: 3 }),
    line('M8 43h32M8 17v11m-3-3 3 3 3-3'),
  ],
  { grid: [48, 48] },
)
