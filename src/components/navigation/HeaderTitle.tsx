import { Dimensions, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { Heading } from '#/components/base/Heading'
import { BACK_BUTTON_WIDTH, LARGEST_IN_BARS } from '#/components/navigation/sizes'
import { FontSizes, Spacing } from '#/design/tokens'

type HeaderTitleProps = { children?: string; style?: StyleProp<TextStyle> }

/** Both lines are one heading to screen readers. */
const line = {
  numberOfLines: 1,
  maxFontSizeMultiplier: LARGEST_IN_BARS,
  accessibilityRole: 'text',
} as const

/** The title of a screen, with what follows " | " on a second line. */
export function HeaderTitle({ children = '', style }: HeaderTitleProps) {
  if (!children.trim()) return null
  const [title, subtitle] = children.split(' | ')
  return (
    <View accessible accessibilityRole="header" style={styles.center}>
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
  title: {
    fontSize: FontSizes.m,
    // Between a button on each side.
    maxWidth: Dimensions.get('window').width - 2 * BACK_BUTTON_WIDTH,
  },
  subtitle: { paddingBottom: Spacing.xs },
})
