import { icon, line, solid } from '#/design/icons/icon'
import { LightPalette } from '#/design/palettes'

export const DeletionWarning = icon(
  'DeletionWarning',
  [
    solid('M2 48a46 46 0 1 0 92 0 46 46 0 1 0-92 0', { opacity: 0.08 }),
    solid('m52.3 22.5 25 43.5a5 5 0 0 1-4.3 7.5H23a5 5 0 0 1-4.3-7.5l25-43.5a5 5 0 0 1 8.6 0', {
      color: LightPalette.background.negative,
    }),
    line('M48 38v15m0 10z', { color: LightPalette.text.utility, width: 4.5 }),
  ],
  { grid: [96, 96] },
)
