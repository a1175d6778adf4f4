import { type StyleProp, StyleSheet, type TextStyle, useWindowDimensions, View } from 'react-native'
import { Heading } from '#/components/base/Heading'
import { BACK_BUTTON_WIDTH, LARGEST_IN_BARS } from '#/components/navigation/sizes'
import { FontSizes, Spacing } from '#/design/tokens'

type HeaderTitleProps = { children?: string; style?: StyleProp<TextStyle> }

/** How far a title that stands alone follows a large font of the device: two lines fill the bar. */
const MAX_FONT_SCALE = 1.5

/** The width of the smallest phones, which cut off longer titles. */
const NARROW = 340

/** The title of a screen, with what follows " | " on a second line. */
export function HeaderTitle({ children = '', style }: HeaderTitleProps) {
  const { fontScale, width } = useWindowDimensions()
  if (!children.trim()) return null
  const [title, subtitle] = children.split(' | ')
  const line = {
    numberOfLines: (fontScale > 1 || width < NARROW) && !subtitle ? 2 : 1,
    maxFontSizeMultiplier: subtitle ? LARGEST_IN_BARS : MAX_FONT_SCALE,
    // Both lines are one heading to screen readers.
    accessibilityRole: 'text',
  } as const
  return (
    <View
      accessible
      accessibilityRole="header"
      // Between a button on each side.
      style={[styles.center, { maxWidth: width - 2 * BACK_BUTTON_WIDTH }]}
    >
      {title ? (
        <Heading {...line} style={[styles.title, style]}>
          {title}
        </Heading>
      ) : null}
      {subtitle ? (
        <Heading type="secondary" {...line} style={styles.subtitle}>
          {subtitle}
        </Heading>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  center: { alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: FontSizes.m, lineHeight: 1.2 * FontSizes.m, textAlign: 'center' },
  subtitle: { paddingBottom: Spacing.xs },
})
