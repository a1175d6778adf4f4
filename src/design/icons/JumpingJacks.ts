/*
 * Layers a filled head, 3-wide spread limbs, and finer marks beside the hands and feet to suggest
 * movement.
 */
import { icon, line, solid } from '#/design/icons/icon'

export const JumpingJacks = icon(
  'JumpingJacks',
  [
    solid('M20.3 8a3.7 3.7 0 1 0 7.4 0 3.7 3.7 0 1 0-7.4 0'),
    line('M24 15v13m0-10.5L14 14 9.5 6M24 17.5 34 14l4.5-8M24 28l-8.5 15M24 28l8.5 15', {
      width: 3,
    }),
    line('M4.5 9.5A22 22 0 0 0 4 19m39.5-9.5A22 22 0 0 1 44 19M8 36l-2.5 5M40 36l2.5 5'),
  ],
  { grid: [48, 48] },
)
