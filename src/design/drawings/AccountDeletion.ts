import { ground } from '#/design/icons/ground'
import { icon, line, solid } from '#/design/icons/icon'
import { LightPalette } from '#/design/palettes'

export const AccountDeletion = icon(
  'AccountDeletion',
  [
    ground(96),
    line('M39 34a9 9 0 1 0 18 0 9 9 0 1 0-18 0m-8 29a17 17 0 0 1 34 0', { width: 2.5 }),
    solid('M55 66a13 13 0 1 0 26 0 13 13 0 1 0-26 0', { color: LightPalette.background.negative }),
    line('m63 61 10 10m0-10L63 71', { color: LightPalette.text.utility, width: 2.5 }),
  ],
  { grid: [96, 96] },
)
