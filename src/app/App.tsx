import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { firstScreens, otherScreens } from '#/app/firstScreens'
import { beginWork, ready, store } from '#/app/start'
import { LoadingView } from '#/components/base/LoadingView'
import { Spinner } from '#/components/base/Spinner'
import { ErrorBoundary } from '#/components/layout/ErrorBoundary'
import { ActionSheets } from '#/components/lists/ActionSheets'
import { DarkPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { AppNavigator } from '#/navigation/AppNavigator'
import { ScreenSource } from '#/navigation/ScreenSource'
import { GestureRoot } from '#/platform/GestureRoot'

const source = new ScreenSource(firstScreens, otherScreens)

export function App() {
  return (
    <GestureRoot style={styles.fill}>
      <SafeAreaProvider>
        <ThemeProvider palette={DarkPalette}>
          <Provider store={store}>
            <ErrorBoundary>
              <Start />
              <ActionSheets />
            </ErrorBoundary>
          </Provider>
        </ThemeProvider>
      </SafeAreaProvider>
    </GestureRoot>
  )
}

/** The screens, once the stored state and the fonts are there. */
function Start() {
  const [isReady, setIsReady] = useState(false)
  useEffect(() => void ready.then(() => setIsReady(true)), [])
  if (isReady) return <AppNavigator source={source} onOpen={beginWork} />
  return (
    <LoadingView accessibilityLabel="App Loading" style={styles.loading}>
      <Spinner size="large" accessibilityLabel="Activity Indicator" />
    </LoadingView>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  loading: { backgroundColor: DarkPalette.background.level0 },
})
