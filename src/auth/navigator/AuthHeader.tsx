import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Text } from '#/components/base/Text'
import { useIsKeyboardVisible } from '#/core/device/useIsKeyboardVisible'
import { DarkPalette } from '#/design/palettes'
import { Shadows } from '#/design/tokens'
import { MovingView, transition } from '#/platform/motion'

const HEIGHT = 100

/** Less than this above a screen's content leaves no room for the title. */
const LEAST_SPACE = 50

/** The product's name, in the middle of the space that the current screen leaves free. */
export function AuthHeader({ space }: { space: number }) {
  const { top } = useSafeAreaInsets()
  const isKeyboardVisible = useIsKeyboardVisible()
  const isVisible = space > LEAST_SPACE && !isKeyboardVisible
  const translateY = Math.max(Math.ceil(space / 2) - HEIGHT, -HEIGHT / 2) + top
  return (
    <MovingView
      pointerEvents="none"
      style={[styles.header, { opacity: isVisible ? 1 : 0, transform: [{ translateY }] }]}
    >
      <Text
        accessibilityRole="header"
        allowFontScaling={false}
        weight="heading"
        style={styles.title}
      >
        Vantor
      </Text>
    </MovingView>
  )
}

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    width: '100%',
    height: HEIGHT,
    alignItems: 'center',
    ...transition({ duration: 300, curve: [0.42, 0, 1, 1] }),
  },
  title: {
    ...Shadows.textMid,
    position: 'absolute',
    top: '55%',
    fontSize: 50,
    letterSpacing: 0,
    color: DarkPalette.content.default,
  },
})
