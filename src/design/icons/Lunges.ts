/*
 * Layers a filled head, 3-wide limbs in a lunge, and a ground line.
 */
import { icon, line, solid } from '#/design/icons/icon'

export const Lunges = icon(
  'Lunges',
  [
    solid('M19.3 7a3.7 3.7 0 1 0 7.4 0 3.7 3.7 0 1 0-7.4 0'),
    line('M23 14v14m0 0 12 1.5V40h4.5M23 28l-6.5 9L7 39.5m16-23-5 5 4 4.5', { width: 3 }),
    line('M4 43h40'),
  ],
  { grid: [48, 48] },
)
