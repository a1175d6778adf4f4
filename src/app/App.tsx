/*
 * Draws the root of the app, from the first wait to the open navigator. The import of early comes
 * before all others so that its loading starts before their code runs. App then waits for ready
 * and puts the navigator into Frame; until then Starting stands in, itself empty unless the wait
 * grows long.
 */
import '#/app/early'
import { type ReactNode, useEffect, useState } from 'react'
import { Dimensions, StyleSheet } from 'react-native'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { ready, source, startTasks, store } from '#/app/start'
import { LoadingView } from '#/components/base/LoadingView'
import { Spinner } from '#/components/base/Spinner'
import { ErrorBoundary } from '#/components/layout/ErrorBoundary'
import { ActionSheets } from '#/components/sheets/ActionSheets'
import { useIsLongWait } from '#/core/utils/useIsLongWait'
import { DarkPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { AppNavigator } from '#/navigation/AppNavigator'
import { useDeepLinksAndPushTaps } from '#/navigation/useDeepLinksAndPushTaps'
import { GestureRoot } from '#/platform/GestureRoot'

/** Browsers measure them only after the first render, which would otherwise wait for them. */
const metrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
}

/**
 * Renders the screens once the stored state, the fonts and the first screen are loaded. Before that it
 * renders nothing, which would only delay the first screen.
 */
export function App() {
  const [isReady, setIsReady] = useState(false)
  // The void makes the effect return nothing; React would take a returned promise for a clean-up
  // function.
  useEffect(() => void ready.then(() => setIsReady(true)), [])
  // Called in App itself and not below Frame, so it stays mounted when a screen fails and is drawn
  // again.
  useDeepLinksAndPushTaps(store, isReady)
  return isReady ? (
    <Frame>
      <AppNavigator source={source} onOpen={startTasks} />
    </Frame>
  ) : (
    <Starting />
  )
}

function Starting() {
  // The spinner gets a Frame of its own, which is replaced with Starting once the app is ready.
  return useIsLongWait() ? (
    <Frame>
      <LoadingView accessibilityLabel="App Loading" style={styles.loading}>
        <Spinner size="large" accessibilityLabel="Activity Indicator" />
      </LoadingView>
    </Frame>
  ) : null
}

/** The providers of every screen. */
function Frame({ children }: { children: ReactNode }) {
  // The boundary sits inside the theme and the store, so what it shows in place of a failed screen
  // can use both. The sheets are within it and their errors are caught too, but errors of the
  // providers around it are not.
  return (
    <GestureRoot style={styles.fill}>
      <SafeAreaProvider initialMetrics={metrics}>
        <ThemeProvider palette={DarkPalette}>
          <Provider store={store}>
            <ErrorBoundary>
              {children}
              <ActionSheets />
            </ErrorBoundary>
          </Provider>
        </ThemeProvider>
      </SafeAreaProvider>
    </GestureRoot>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1, backgroundColor: DarkPalette.background.level0 },
  loading: { backgroundColor: DarkPalette.background.level0 },
})
