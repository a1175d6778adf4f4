/*
 * Draws a warning triangle and, over it, an exclamation mark. Both colours are fixed, so `color`
 * and `tone` change nothing.
 */
import { icon, line, solid } from '#/design/icons/icon'
import { DarkPalette } from '#/design/palettes'

export const WarningYellow = icon('WarningYellow', [
  solid(
    'm13.95 3.15 8.6 15.2a2.25 2.25 0 0 1-1.95 3.4H3.4a2.25 2.25 0 0 1-1.95-3.4l8.6-15.2a2.25 2.25 0 0 1 3.9 0',
    { color: DarkPalette.text.warning },
  ),
  line('M12 8.5v5m0 3.75z', { color: DarkPalette.brand.brand, width: 2 }),
])
