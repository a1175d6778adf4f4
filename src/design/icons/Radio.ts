/*
 * Draws a ring with a 20% opaque dot in its centre.
 */
import { icon, line, solid } from '#/design/icons/icon'

export const Radio = icon('Radio', [
  line('M3 12a9 9 0 1 0 18 0 9 9 0 1 0-18 0'),
  solid('M8 12a4 4 0 1 0 8 0 4 4 0 1 0-8 0', { opacity: 0.2 }),
])
