/**
 * Holds the light and dark colour tables, the types that describe them and two helpers for colour
 * text. Both tables are checked against Palette, which demands the shared names and lets a palette
 * leave out the optional ones. Code that knows a name only at run time goes through colorOf, and
 * withOpacity derives translucent variants from rgb or rgba text. The ids tell palettes apart
 * where objects are not compared, as in the style cache of themedStyles.
 */
export const PALETTE_IDS = { LIGHT: 'LIGHT', DARK: 'DARK' } as const

/** Named colours. A name that the group lacks gives no colour, and the reader's fallback applies. */
export type Colors = Readonly<Record<string, string | undefined>>

/**
 * Name lists what a palette must define, Extra what it may leave out. With Extra left at never,
 * the optional part adds no keys.
 */
type Group<Name extends string, Extra extends string = never> = Readonly<
  Record<Name, string> & Partial<Record<Extra, string>>
>

/** The colours in force for a part of the screen. Optional names exist in one palette only. */
export type Palette = {
  /**
   * themedStyles caches by this id alone, so two palettes with different colours must not share
   * one: the second would get the styles of the first.
   */
  readonly id: string
  readonly text: Group<
    | 'contrast'
    | 'utility'
    | 'default'
    | 'subtle'
    | 'nonessential'
    | 'placeholder'
    | 'action'
    | 'positive'
    | 'warning'
    | 'negative'
    | 'cui',
    'ghost' | 'menu'
  >
  /**
   * level0 is the ground and higher levels move away from it: darker in LightPalette (255, 232,
   * 209, 153 in red), lighter in DarkPalette (27, 38, 50, 60). Of the optional names, LightPalette
   * has highlight, actionLight and actionBright, DarkPalette overlay and tabBar.
   */
  readonly background: Group<
    | 'level0'
    | 'level1'
    | 'level2'
    | 'level3'
    | 'cover'
    | 'action'
    | 'positive'
    | 'warning'
    | 'negative'
    | 'accent'
    | 'cui',
    'highlight' | 'actionLight' | 'actionBright' | 'overlay' | 'tabBar'
  >
  readonly brand: Group<'brand'>
  readonly canvas: Group<'primary' | 'secondary' | 'tertiary'>
  readonly content: Group<'contrast' | 'default' | 'subtle' | 'nonessential'>
  /**
   * This group says error where text and background say negative, so a name taken from those
   * groups may be missing here.
   */
  readonly system: Group<'action' | 'positive' | 'warning' | 'error'>
  readonly buttonText: Group<
    'primary' | 'secondary' | 'tertiary' | 'contrast' | 'default' | 'subtle' | 'nonessential'
  >
}

/**
 * Includes the optional ghost and menu, so palette.text[tone] can be undefined even for a valid
 * TextTone.
 */
export type TextTone = keyof Palette['text']
export type BackgroundName = keyof Palette['background']
export type ButtonTone = keyof Palette['buttonText']

/** The colour of a name that is only known at run time, or nothing: `colorOf(palette.text, tone)`. */
export function colorOf(group: Colors, name: string | null | undefined): string | undefined {
  // hasOwn keeps inherited members out: without it the name 'toString' would return a function
  // instead of undefined.
  return name != null && Object.hasOwn(group, name) ? group[name] : undefined
}

/** The same colour with its opacity replaced, not multiplied. What is no rgb text comes back as it is. */
export function withOpacity(color: string, opacity: number): string
/**
 * A colour that is surely a string gives a string, so only callers with a possibly undefined
 * colour have to handle undefined.
 */
export function withOpacity(color: string | undefined, opacity: number): string | undefined
export function withOpacity(color: string | undefined, opacity: number): string | undefined {
  // The opacity is written as given, without clamping it to the range 0 to 1.
  return color?.replace(RGB, `rgba($1, ${opacity})`)
}

/**
 * Captures the three channels with their spacing and lets the tail swallow the old alpha and the
 * bracket, so the replacement covers the whole text: 'rgba(84,199,252, 1.00)' at 0 becomes
 * 'rgba(84,199,252, 0)'. The third channel stops at a comma or a bracket, which lets rgb and rgba
 * share one pattern. Channels parted by spaces alone do not match.
 */
const RGB = /^rgba?\(([^,]+,[^,]+,[^,)]+).*$/

/** The banner that marks controlled information looks the same everywhere. */
const controlMarkingColors = {
  cui: { text: 'rgba(255, 255, 255, 1.00)', background: 'rgba(80, 43, 133, 1.00)' },
} as const

/**
 * satisfies checks the table but keeps its own type, so reading a name it lacks, such as
 * text.ghost, is a compile error here, while on a Palette it is merely optional. Text with an
 * alpha below 1 lets the surface show through, so the same tone has less contrast on level3 than
 * on level0.
 */
export const LightPalette = {
  id: PALETTE_IDS.LIGHT,
  text: {
    contrast: 'rgba(027, 038, 050, 1.00)',
    utility: 'rgba(255, 255, 255, 1.00)',
    default: 'rgba(027, 038, 050, 0.80)',
    subtle: 'rgba(027, 038, 050, 0.65)',
    nonessential: 'rgba(027, 038, 050, 0.50)',
    placeholder: 'rgba(027, 038, 050, 0.45)',
    action: 'rgba(10, 120, 180, 1.00)',
    positive: 'rgba(012, 136, 074, 1.00)',
    warning: 'rgba(138, 117, 015, 1.00)',
    negative: 'rgba(206, 054, 023, 1.00)',
    cui: controlMarkingColors.cui.text,
  },
  background: {
    level0: 'rgba(255, 255, 255, 1.00)',
    highlight: 'rgba(244, 244, 244, 1.00)',
    level1: 'rgba(232, 233, 234, 1.00)',
    level2: 'rgba(209,212, 214, 1.00)',
    level3: 'rgba(153, 159, 164, 1.00)',
    cover: 'rgba(255, 255, 255, 0.90)',
    action: 'rgba(10, 120, 180, 1.00)',
    actionLight: 'rgba(009, 123, 179, 0.20)',
    actionBright: 'rgba(84,199,252, 1.00)',
    positive: 'rgba(012, 136, 074, 1.00)',
    warning: 'rgba(138, 117, 015, 1.00)',
    negative: 'rgba(206, 054, 023, 1.00)',
    accent: 'rgba(027, 038, 050, 0.10)',
    cui: controlMarkingColors.cui.background,
  },
  brand: {
    brand: 'rgba(027, 038, 050, 1.00)',
  },
  canvas: {
    primary: 'rgba(255, 255, 255, 1.00)',
    secondary: 'rgba(235, 235, 235, 1.00)',
    tertiary: 'rgba(200, 200, 200, 1.00)',
  },
  content: {
    contrast: 'rgba(27, 38, 50, 1.00)',
    default: 'rgba(27, 38, 50, 0.80)',
    subtle: 'rgba(27, 38, 50, 0.65)',
    nonessential: 'rgba(27, 38, 50, 0.5)',
  },
  system: {
    action: 'rgba(10, 120, 180, 1.00)',
    positive: 'rgba(0, 134, 69, 1.00)',
    warning: 'rgba(124, 109, 39, 1.00)',
    error: 'rgba(206, 54, 23, 1.00)',
  },
  buttonText: {
    primary: 'rgba(255, 255, 255, 1.00)',
    secondary: 'rgba(10, 120, 180, 1.00)',
    tertiary: 'rgba(10, 120, 180, 1.00)',
    contrast: 'rgba(27, 38, 50, 1.00)',
    default: 'rgba(27, 38, 50, 0.80)',
    subtle: 'rgba(27, 38, 50, 0.65)',
    nonessential: 'rgba(27, 38, 50, 0.5)',
  },
} satisfies Palette

/**
 * Also the default of the palette context, so what is drawn outside a provider uses it. Its system
 * fills are bright, which is why buttonText.primary is dark here and white in LightPalette.
 */
export const DarkPalette = {
  id: PALETTE_IDS.DARK,
  text: {
    contrast: 'rgba(255, 255, 255, 1.00)',
    utility: 'rgba(255, 255, 255, 1.00)',
    default: 'rgba(238, 242, 247, 0.80)',
    subtle: 'rgba(238, 242, 247, 0.65)',
    nonessential: 'rgba(238, 242, 247, 0.40)',
    ghost: 'rgba(238, 242, 247, 0.10)',
    placeholder: 'rgba(027, 038, 050, 0.45)',
    action: 'rgba(015, 175, 250, 1.00)',
    positive: 'rgba(019, 210, 115, 1.00)',
    warning: 'rgba(230, 192, 000, 1.00)',
    negative: 'rgba(234, 099, 072, 1.00)',
    menu: 'rgba(070, 080, 090, 1)',
    cui: controlMarkingColors.cui.text,
  },
  background: {
    level0: 'rgba(027, 038, 050, 1.00)',
    level1: 'rgba(038, 049, 060, 1.00)',
    level2: 'rgba(050, 060, 070, 1.00)',
    level3: 'rgba(060, 070, 080, 1.00)',
    cover: 'rgba(027, 038, 050, 0.90)',
    action: 'rgba(015, 175, 250, 1.00)',
    positive: 'rgba(019, 210, 115, 1.00)',
    warning: 'rgba(230, 192, 000, 1.00)',
    negative: 'rgba(234, 099, 072, 1.00)',
    accent: 'rgba(238, 242, 247, 0.10)',
    overlay: 'rgba(0, 0, 0, 0.75)',
    tabBar: 'rgba(200, 200, 200, 1.00)',
    cui: controlMarkingColors.cui.background,
  },
  brand: {
    brand: 'rgba(027, 038, 050, 1.00)',
  },
  canvas: {
    primary: 'rgba(255, 255, 255, 1.00)',
    secondary: 'rgba(90, 100, 110, 1.00)',
    tertiary: 'rgba(70, 80, 90, 1.00)',
  },
  content: {
    contrast: 'rgba(255, 255, 255, 1.00)',
    default: 'rgba(255, 255, 255, 0.80)',
    subtle: 'rgba(255, 255, 255, 0.65)',
    nonessential: 'rgba(255, 255, 255, 0.5)',
  },
  system: {
    action: 'rgba(015, 175, 250, 1.00)',
    positive: 'rgba(020, 210, 110, 1.00)',
    warning: 'rgba(225, 190, 0, 1.00)',
    error: 'rgba(216, 110, 71, 1.00)',
  },
  buttonText: {
    primary: 'rgba(027, 038, 050, 1.00)',
    secondary: 'rgba(255, 255, 255, 0.8)',
    tertiary: 'rgba(255, 255, 255, 0.8)',
    contrast: 'rgba(255, 255, 255, 1.00)',
    default: 'rgba(255, 255, 255, 0.80)',
    subtle: 'rgba(255, 255, 255, 0.65)',
    nonessential: 'rgba(255, 255, 255, 0.5)',
  },
} satisfies Palette
