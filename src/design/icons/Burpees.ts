/*
 * Layers a filled head, 3-wide limbs, a ground line and an up arrow.
 */
import { icon, line, solid } from '#/design/icons/icon'

export const Burpees = icon(
  'Burpees',
  [
    solid('M37.3 21.5a3.7 3.7 0 1 0 7.4 0 3.7 3.7 0 1 0-7.4 0'),
    line('m36 26-16 5.5L6.5 40M36 26v14', { width: 3 }),
    line('M4 43h40M16 22V6m-5.5 5.5L16 6l5.5 5.5'),
  ],
  { grid: [48, 48] },
)
