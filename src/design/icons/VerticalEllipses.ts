/*
 * Fills three dots of radius 1.75, centred at x 12 and y 5, 12 and 19.
 */
import { icon, solid } from '#/design/icons/icon'

export const VerticalEllipses = icon('VerticalEllipses', [
  solid(
    'M10.25 5a1.75 1.75 0 1 0 3.5 0 1.75 1.75 0 1 0-3.5 0m0 7a1.75 1.75 0 1 0 3.5 0 1.75 1.75 0 1 0-3.5 0m0 7a1.75 1.75 0 1 0 3.5 0 1.75 1.75 0 1 0-3.5 0',
  ),
])
