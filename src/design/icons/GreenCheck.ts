/*
 * Draws a tick over a filled disc. Both colours are read from LightPalette as the module loads.
 */
import { icon, line, solid } from '#/design/icons/icon'
import { LightPalette } from '#/design/palettes'

export const GreenCheck = icon('GreenCheck', [
  solid('M12 1.25a10.75 10.75 0 1 0 0 21.5 10.75 10.75 0 0 0 0-21.5', {
    color: LightPalette.text.positive,
  }),
  line('m7.5 12 3 3 6-6', { color: LightPalette.text.utility, width: 2 }),
])
