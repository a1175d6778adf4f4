/*
 * Layers a filled head, a 3-wide body with one arm arched overhead, a ground line and a short
 * curve.
 */
import { icon, line, solid } from '#/design/icons/icon'

export const Stretch = icon(
  'Stretch',
  [
    solid('M27.8 14.8a3.7 3.7 0 1 0 7.4 0 3.7 3.7 0 1 0-7.4 0'),
    line(
      'M22 28.5c-.3-4.5.5-7.5 3-10.5m0 0C22 9 30 3.5 41.5 7.5' +
        'M24.5 19l-7 2.5 2 6m2.5 1L15 40m7-11.5L30 40',
      { width: 3 },
    ),
    line('M8 43h30m.5-25.5a12 12 0 0 0 4-4'),
  ],
  { grid: [48, 48] },
)
