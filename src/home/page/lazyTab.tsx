import { type ComponentType, Suspense } from 'react'
import { StyleSheet, View } from 'react-native'
import { Spinner } from '#/components/base/Spinner'
import { ErrorBoundary } from '#/components/layout/ErrorBoundary'
import { lazyComponent } from '#/core/utils/lazyComponent'
import { useIsLongWait } from '#/core/utils/useIsLongWait'
import { LightPalette, type Palette } from '#/design/palettes'
import { ThemeProvider, useTheme } from '#/design/theme'
import { Spacing } from '#/design/tokens'

/** A tab whose code loads when it is first selected, and whose errors leave the others usable. */
export function lazyTab(load: () => Promise<ComponentType>, palette: Palette = LightPalette) {
  const Tab = lazyComponent(load)
  return () => (
    <ErrorBoundary>
      <Suspense
        fallback={
          <ThemeProvider palette={palette}>
            <Opening />
          </ThemeProvider>
        }
      >
        <Tab />
      </Suspense>
    </ErrorBoundary>
  )
}

/** Has the tab's background colour, so that nothing flashes once the tab has loaded. */
function Opening() {
  const { level0 } = useTheme().background
  return (
    <View style={[styles.opening, { backgroundColor: level0 }]}>
      {useIsLongWait() ? <Spinner size="large" /> : null}
    </View>
  )
}

const styles = StyleSheet.create({ opening: { flex: 1, paddingTop: Spacing.xxl } })
