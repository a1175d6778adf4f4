import { type ScrollViewProps, StyleSheet } from 'react-native'
import Animated, {
  interpolate,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated'
import { Heading } from '#/components/base/Heading'
import {
  BACK_BUTTON_WIDTH,
  LARGEST_IN_BARS,
  NAV_HEADER_HEIGHT,
  NAV_HEIGHT,
} from '#/components/navigation/sizes'
import { DarkPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'

type TrackedScrollViewProps = ScrollViewProps & { title?: string }

/** How far a page is scrolled when its bar is there in full. */
const FADE_LENGTH = 200

/**
 * A page that scrolls beneath a floating header, behind which a bar with the title fades in. A
 * caller's own `onScroll` takes the place of the bar's.
 */
export function TrackedScrollView({ title, children, ...rest }: TrackedScrollViewProps) {
  const offset = useSharedValue(0)
  const follow = useAnimatedScrollHandler(({ contentOffset, layoutMeasurement }) => {
    // Browsers send the last event late: for a page that another has covered by then, it holds zeros.
    if (layoutMeasurement.height) offset.set(contentOffset.y)
  })
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [0, FADE_LENGTH], [0, 1], 'clamp'),
  }))
  return (
    <>
      <Animated.ScrollView
        // A page of texts alone is scrolled by keyboard too.
        tabIndex={0}
        scrollEventThrottle={16}
        onScroll={follow}
        {...rest}
      >
        {children}
      </Animated.ScrollView>
      <Animated.View aria-hidden pointerEvents="none" style={[styles.bar, fade]}>
        <ThemeProvider palette={DarkPalette}>
          <Heading scale="m" numberOfLines={1} maxFontSizeMultiplier={LARGEST_IN_BARS}>
            {title}
          </Heading>
        </ThemeProvider>
      </Animated.View>
    </>
  )
}

const styles = StyleSheet.create({
  // Without a zIndex, which would lift it over the header's buttons on phones.
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    height: NAV_HEIGHT,
    paddingTop: NAV_HEIGHT - NAV_HEADER_HEIGHT,
    // Between the buttons of the floating header.
    paddingHorizontal: BACK_BUTTON_WIDTH,
    backgroundColor: DarkPalette.background.level1,
  },
})
