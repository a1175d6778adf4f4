import { icon, line, solid } from '#/design/icons/icon'
import { LightPalette } from '#/design/palettes'

export const TestPassed = icon('TestPassed', [
  solid('M1.25 12a10.75 10.75 0 1 0 21.5 0 10.75 10.75 0 1 0-21.5 0', {
    color: LightPalette.text.positive,
  }),
  line('m7 12.5 3.3 3.3L17 9', { color: LightPalette.text.utility, width: 2.2 }),
])
