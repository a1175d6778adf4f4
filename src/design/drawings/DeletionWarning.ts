import { ground } from '#/design/icons/ground'
import { icon, line, solid } from '#/design/icons/icon'
import { LightPalette } from '#/design/palettes'

export const DeletionWarning = icon(
  'DeletionWarning',
  [
    ground(96),
    solid('m52.3 22.5 25 43.5a5 5 0 0 1-4.3 7.5H23a5 5 0 0 1-4.3-7.5l25-43.5a5 5 0 0 1 8.6 0', {
      color: LightPalette.background.negative,
    }),
    line('M48 38v15m0 10z', { color: LightPalette.text.utility, width: 4.5 }),
  ],
  { grid: [96, 96] },
)
