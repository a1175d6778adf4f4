import { StyleSheet, View, type ViewProps } from 'react-native'
import { Shield } from '#/components/base/Shield'
import { Spinner } from '#/components/base/Spinner'
import { useIsLongWait } from '#/core/utils/useIsLongWait'
import { DarkPalette } from '#/design/palettes'

/**
 * Dims its container and keeps touches off it while something is busy. Draw it last, and only as
 * long as the wait lasts; `accessibilityLabel` says what is waited for.
 */
export function LoadingView({ children, style, ...rest }: ViewProps) {
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="Loading"
      accessibilityLiveRegion="polite"
      {...rest}
      style={[styles.cover, style]}
    >
      {children ?? <Spinner size="large" color={DarkPalette.text.contrast} aria-hidden />}
    </View>
  )
}

/** For a request that the user waits for. In a short wait, dimming and spinner would only flicker. */
export const DelayedLoadingView = () =>
  useIsLongWait() ? (
    <LoadingView accessibilityLabel="Navigating" />
  ) : (
    <Shield accessibilityLabel="Navigating" style={StyleSheet.absoluteFill} />
  )

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
})
