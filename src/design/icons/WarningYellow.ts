import { icon, line, solid } from '#/design/icons/icon'
import { DarkPalette } from '#/design/palettes'

export const WarningYellow = icon('WarningYellow', [
  solid(
    'M13.95 3.15l8.6 15.2A2.25 2.25 0 0 1 20.6 21.75H3.4a2.25 2.25 0 0 1-1.95-3.4l8.6-15.2a2.25 2.25 0 0 1 3.9 0z',
    DarkPalette.text.warning,
  ),
  line('M12 8.5v5M12 17.25h.01', DarkPalette.brand.brand, 2),
])
