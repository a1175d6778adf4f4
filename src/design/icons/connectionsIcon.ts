import { ground } from '#/design/icons/ground'
import { icon, line, solid } from '#/design/icons/icon'
import { LightPalette } from '#/design/palettes'

/** Two people whom an arc joins, and below them how far they are. */
export const connectionsIcon = (displayName: string, sign: string) =>
  icon(
    displayName,
    [
      ground(96),
      solid('M7 44a19 19 0 1 0 38 0 19 19 0 1 0-38 0', { opacity: 0.08 }),
      solid('M51 44a19 19 0 1 0 38 0 19 19 0 1 0-38 0', { opacity: 0.08 }),
      line(
        'M20 36a6 6 0 1 0 12 0 6 6 0 1 0-12 0m-5 19a11 11 0 0 1 22 0m27-19a6 6 0 1 0 12 0 6 6 0 1 0-12 0m-5 19a11 11 0 0 1 22 0' +
          'M35 21.5a24 24 0 0 1 2-1.2m5-1.7a24 24 0 0 1 3-.5m6 0a24 24 0 0 1 3 .5m5 1.7a24 24 0 0 1 2 1.2',
        { width: 2.5 },
      ),
      solid('M36 69a12 12 0 1 0 24 0 12 12 0 1 0-24 0', { color: LightPalette.background.action }),
      line(sign, { color: LightPalette.text.utility, width: 2.5 }),
    ],
    { grid: [96, 96] },
  )
