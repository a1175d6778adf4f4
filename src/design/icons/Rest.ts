/*
 * Layers a filled head, 3-wide seated limbs, a ground line and two Z shapes.
 */
import { icon, line, solid } from '#/design/icons/icon'

export const Rest = icon(
  'Rest',
  [
    solid('M11.3 13.5a3.7 3.7 0 1 0 7.4 0 3.7 3.7 0 1 0-7.4 0'),
    line('m16 20.5 4 15m0 0L31 25l7.5 14.5H43m-27-18L8.5 39', { width: 3 }),
    line('M4 43h40M27 13h5l-5 6h5m4-14h6l-6 7.5h6'),
  ],
  { grid: [48, 48] },
)
