/*
 * Draws a tent with crossed poles, a door flap and ground.
 */
import { icon } from '#/design/icons/icon'

export const MilitaryCamp = icon(
  'MilitaryCamp',
  'M3.5 21 14 3m6.5 18L10 3m5.5 18L12 15l-3.5 6M2 21h20',
)
