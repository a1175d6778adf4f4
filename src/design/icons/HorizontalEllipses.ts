/*
 * Fills three dots of radius 1.75, centred at x = 5, 12 and 19.
 */
import { icon, solid } from '#/design/icons/icon'

export const HorizontalEllipses = icon('HorizontalEllipses', [
  solid(
    'M3.25 12a1.75 1.75 0 1 0 3.5 0 1.75 1.75 0 1 0-3.5 0m7 0a1.75 1.75 0 1 0 3.5 0 1.75 1.75 0 1 0-3.5 0m7 0a1.75 1.75 0 1 0 3.5 0 1.75 1.75 0 1 0-3.5 0',
  ),
])
