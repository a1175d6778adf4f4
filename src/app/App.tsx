import { QueryClientProvider } from '@tanstack/react-query'
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { ErrorBoundary } from '#/app/ErrorBoundary'
import { screens } from '#/app/screens'
import { ready, store } from '#/app/start'
import { LoadingView } from '#/components/base/LoadingView'
import { Spinner } from '#/components/base/Spinner'
import { ActionSheetHost } from '#/components/lists/ActionSheetHost'
import { queryClient } from '#/core/queries/queryClient'
import { DarkPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { AppNavigator } from '#/navigation/AppNavigator'

export function App() {
  return (
    <GestureHandlerRootView style={styles.fill}>
      <SafeAreaProvider>
        <ThemeProvider palette={DarkPalette}>
          <QueryClientProvider client={queryClient}>
            <Provider store={store}>
              <ErrorBoundary>
                <Start />
                <ActionSheetHost />
              </ErrorBoundary>
            </Provider>
          </QueryClientProvider>
        </ThemeProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  )
}

/** The screens, once the stored state and the fonts are there. */
function Start() {
  const [isReady, setIsReady] = useState(false)
  useEffect(() => void ready.then(() => setIsReady(true)), [])
  if (isReady) return <AppNavigator screens={screens} />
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
