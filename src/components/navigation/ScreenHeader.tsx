import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { HeaderBackButton } from '#/components/navigation/HeaderBackButton'
import { HeaderTitle } from '#/components/navigation/HeaderTitle'
import { NAV_HEADER_HEIGHT } from '#/components/navigation/sizes'
import type { ScreenOptions } from '#/core/navigation/screen'
import { DarkPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'

type ScreenHeaderProps = { options: ScreenOptions; routeName: string }

/** The bar above a screen, as the screen's options want it. */
export function ScreenHeader({ options, routeName }: ScreenHeaderProps) {
  const {
    title = routeName,
    headerPalette: palette = DarkPalette,
    headerTransparent,
    headerLeft = () => <HeaderBackButton />,
    headerRight,
  } = options
  const { top } = useSafeAreaInsets()
  const place = { height: top + NAV_HEADER_HEIGHT, paddingTop: top }
  return (
    <ThemeProvider palette={palette}>
      <View
        pointerEvents="box-none"
        style={[
          styles.bar,
          place,
          headerTransparent ? undefined : { backgroundColor: palette.background.level1 },
        ]}
      >
        {headerTransparent ? null : (
          <View pointerEvents="none" style={[styles.title, place]}>
            <HeaderTitle>{title}</HeaderTitle>
          </View>
        )}
        {headerLeft()}
        <View pointerEvents="none" style={styles.between} />
        {headerRight?.()}
      </View>
    </ThemeProvider>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center' },
  // In the middle of the screen, whatever is beside it.
  title: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  between: { flex: 1 },
})
