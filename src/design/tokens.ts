/*
 * Collects the fixed sizes, spacings, font names and shadow presets that styles are built from.
 * The shadows take their colours straight from the two palettes when the module loads, so they
 * stay the same whichever palette is in force. Because textMid calls withOpacity at that moment,
 * the palettes module has to be evaluated first, and an import from there back to here would make
 * a cycle.
 */
import { DarkPalette, LightPalette, withOpacity } from '#/design/palettes'

export const Spacing = { xxs: 2, xs: 4, s: 8, m: 16, l: 24, xl: 32, xxl: 48, xxxl: 56 } as const

/**
 * A size times a factor from LineHeights gives a line height: m with body is 16 * 1.5 = 24.
 */
export const FontSizes = { xxs: 8, xs: 10, s: 12, m: 16, l: 20, xl: 24, xxl: 32 } as const

export const IconSizes = { xl: 40, l: 32, m: 24, s: 12 } as const

/** Factors of a font size. */
export const LineHeights = { body: 1.5, heading: 1 } as const

export const BorderRadius = 8

/** `activeOpacity`: how a touchable element looks while it is pressed. */
export const Behavior = { activeOpacity: 0.8 } as const

/** The smallest touch target. */
export const Accessibility = { minWidth: 40, minHeight: 40 } as const

/** Weight is expressed by family, never by a numeric weight. */
export const FontFamilies = {
  openSansRegular: 'open-sans-regular',
  openSansBold: 'open-sans-bold',
  stratum2Bold: 'stratum2-bold',
  stratum2Regular: 'stratum2-regular',
} as const

/**
 * Not exported by itself: other modules reach it only as theme.fontWeights.
 */
const FontWeights = { light: 300, regular: 400, medium: 600, bold: 700 } as const

/** Presets that styles spread into themselves. */
export const Shadows = {
  hardBlockDark: {
    shadowColor: DarkPalette.background.level1,
    shadowOpacity: 0.5,
    shadowOffset: { width: 0, height: 1 },
    shadowRadius: 1,
    elevation: 2,
  },
  blockMid: {
    shadowColor: DarkPalette.background.level0,
    shadowOpacity: 0.5,
    shadowOffset: { width: 0, height: 2 },
    shadowRadius: 4,
    elevation: 2,
  },
  icon: {
    shadowColor: DarkPalette.background.level0,
    shadowOpacity: 1,
    shadowOffset: { width: 0, height: 2 },
    shadowRadius: 2,
    elevation: 2,
  },
  textMid: {
    textShadowColor: withOpacity(DarkPalette.background.level0, 0.5),
    textShadowOffset: { width: 0, height: 2 },
    textShadowRadius: 6,
  },
  fitnessCard: {
    shadowColor: DarkPalette.background.level0,
    shadowOpacity: 0.25,
    shadowOffset: { width: 0, height: 1 },
    shadowRadius: 2,
    elevation: 2,
    backgroundColor: LightPalette.background.level0,
  },
} as const

/**
 * A separate, opaque set that becomes theme.colors and does not follow the palette in force. The
 * fainter text tones are LightPalette's ink already mixed with white: subtle in red is 27 * 0.65 +
 * 255 * 0.35, about 107. The numbers are written out, so a change to LightPalette does not reach
 * them.
 */
const ThemePalette = {
  text: {
    contrast: 'rgb(27, 38, 50)',
    white: 'rgb(255, 255, 255)',
    default: 'rgb(72, 81, 91)',
    subtle: 'rgb(107, 114, 122)',
    nonessential: 'rgb(141, 146, 153)',
  },
  background: {
    level0: 'rgb(255, 255, 255)',
    level1: 'rgb(232, 233, 234)',
    level2: 'rgb(209, 212, 214)',
    level3: 'rgb(153, 159, 164)',
  },
  brand: { brand: 'rgb(27, 38, 50)' },
  system: {
    action: 'rgb(10, 120, 180)',
    positive: 'rgb(12, 136, 74)',
    warning: 'rgb(138, 117, 15)',
    negative: 'rgb(206, 54, 23)',
  },
} as const

/** All tables in one record, for tools. Components read the single tables and the palette in force. */
export const theme = {
  accessibility: Accessibility,
  behavior: Behavior,
  borderRadius: BorderRadius,
  fontFamilies: FontFamilies,
  fontSizes: FontSizes,
  fontWeights: FontWeights,
  iconSizes: IconSizes,
  lineHeights: LineHeights,
  shadows: Shadows,
  spacing: Spacing,
  colors: ThemePalette,
} as const
