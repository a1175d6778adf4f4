/*
 * Fills an upward-pointing triangle whose three corners are rounded by arcs.
 */
import { icon, solid } from '#/design/icons/icon'

export const Triangle = icon('Triangle', [
  solid(
    'M12 4.5a1.5 1.5 0 0 1 1.25.67l8 12A1.5 1.5 0 0 1 20 19.5H4a1.5 1.5 0 0 1-1.25-2.33l8-12A1.5 1.5 0 0 1 12 4.5',
  ),
])
