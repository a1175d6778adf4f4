import {
  Text as PlainText,
  type TextProps as PlainTextProps,
  Platform,
  StyleSheet,
} from 'react-native'
import type { TextTone } from '#/design/palettes'
import { themedStyles, useTheme } from '#/design/theme'
import { FontFamilies, FontSizes } from '#/design/tokens'

export type FontScale = keyof typeof FontSizes
type FontWeight = 'heading' | 'subheading' | 'bold' | 'regular'

export type TextProps = PlainTextProps & {
  /** A text colour of the palette in force. */
  tone?: TextTone
  scale?: FontScale
  weight?: FontWeight
}

/**
 * The one text of the app: colour, size and font by name, from the palette in force. With an
 * `onPress` it is an inline link, which a caller's own role replaces.
 */
export function Text({
  tone = 'default',
  scale = 'm',
  weight = 'regular',
  style,
  ...rest
}: TextProps) {
  const tones = inTones(useTheme())
  const asLink = rest.onPress && !rest.accessibilityRole ? link(rest.onPress) : undefined
  return (
    <PlainText
      {...asLink}
      {...rest}
      {...nameWithText(rest)}
      style={[
        faces[weight],
        sizes[scale],
        // The faintest tone has enough contrast for icons, but not for text.
        tones[tone === 'nonessential' ? 'subtle' : tone],
        asLink && styles.link,
        style,
      ]}
    />
  )
}

/**
 * On phones an accessibility label replaces the text. Android reads a value behind it, but iOS reads
 * no values of texts.
 */
function nameWithText({ accessibilityLabel: name, accessibilityValue, children }: PlainTextProps) {
  const text = accessibilityValue?.text ?? children
  if (!name || typeof text !== 'string') return undefined
  if (name.toLowerCase().includes(text.toLowerCase())) return undefined
  return Platform.OS === 'ios'
    ? { accessibilityLabel: `${name}, ${text}` }
    : { accessibilityValue: { text } }
}

/** A browser gives a link that has no address no key of its own. */
function link(onPress: NonNullable<PlainTextProps['onPress']>) {
  return {
    accessibilityRole: 'link',
    onKeyDown: (event: { key?: string } & Parameters<typeof onPress>[0]) => {
      if (event.key === 'Enter') onPress(event)
    },
  } as const
}

const inTones = themedStyles(({ text }) =>
  Object.fromEntries(Object.entries(text).map(([tone, color]) => [tone, { color }])),
)

const faces = StyleSheet.create({
  heading: { fontFamily: FontFamilies.stratum2Bold },
  subheading: { fontFamily: FontFamilies.stratum2Regular },
  bold: { fontFamily: FontFamilies.openSansBold },
  regular: { fontFamily: FontFamilies.openSansRegular },
})

const sizes = StyleSheet.create({
  xxs: { fontSize: FontSizes.xxs },
  xs: { fontSize: FontSizes.xs },
  s: { fontSize: FontSizes.s },
  m: { fontSize: FontSizes.m },
  l: { fontSize: FontSizes.l },
  xl: { fontSize: FontSizes.xl },
  xxl: { fontSize: FontSizes.xxl },
})

// Not everybody sees its colour.
const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } })
