/*
 * Checks that the text colours meant for reading reach a contrast of 4.5 against their surfaces,
 * in both palettes and in toasts. Colour text is parsed into channels, translucent text is mixed
 * with its surface, and the two luminances give the ratio.
 */
import { DarkPalette, LightPalette, type Palette } from '#/design/palettes'

type Channels = [red: number, green: number, blue: number, alpha: number]

/**
 * Reads 'rgba(027, 038, 050, 1.00)' as [27, 38, 50, 1]: leading zeros stay decimal.
 */
const channels = (color: string) => (color.match(/[\d.]+/g) ?? []).map(Number) as Channels

/** Relative luminance of an opaque colour, as the accessibility guidelines define it. */
function luminance([red, green, blue]: Channels): number {
  const [r, g, b] = [red, green, blue].map((value) => {
    const share = value / 255
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4
  }) as Channels
  return 0.2126 * r + 0.7152 * g + 0.0722 * b
}

function contrast(text: string, surface: string): number {
  const [ground, ink] = [channels(surface), channels(text)]
  // Luminance ignores alpha, so the ink is first mixed into the ground: 27 at 0.80 on 255 is seen
  // as 255 - 228 * 0.8 = 72.6.
  const seen = ground.map((value, at) => value + ((ink[at] ?? 0) - value) * ink[3]) as Channels
  const [dark = 0, light = 0] = [luminance(ground), luminance(seen)].sort((a, b) => a - b)
  return (light + 0.05) / (dark + 0.05)
}

/** Text and the surface it stands on. Fainter tones than these are for what may be overlooked. */
const readable = ({ text, background, system, buttonText }: Palette) => [
  ...(['contrast', 'default', 'subtle', 'action', 'positive', 'warning', 'negative'] as const).map(
    (tone) => [text[tone], background.level0],
  ),
  ...Object.values(system).map((fill) => [buttonText.primary, fill]),
  [text.cui, background.cui],
]

test.each([
  ['the light palette', readable(LightPalette)],
  ['the dark palette', readable(DarkPalette)],
  [
    'toasts',
    (['action', 'positive', 'warning', 'negative'] as const).map((type) => [
      DarkPalette.text.contrast,
      LightPalette.background[type],
    ]),
  ],
])('text of %s can be read', (_, pairs) => {
  // Collecting the pairs that fall short makes a failed test print their colours.
  const faint = pairs.filter(([ink = '', surface = '']) => contrast(ink, surface) < 4.5)
  expect(faint).toEqual([])
})
