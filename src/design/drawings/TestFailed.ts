import { icon, line, solid } from '#/design/icons/icon'
import { LightPalette } from '#/design/palettes'

export const TestFailed = icon('TestFailed', [
  solid('M1.25 12a10.75 10.75 0 1 0 21.5 0 10.75 10.75 0 1 0-21.5 0', {
    color: LightPalette.text.negative,
  }),
  line('m8 8 8 8m0-8-8 8', { color: LightPalette.text.utility, width: 2.2 }),
])
