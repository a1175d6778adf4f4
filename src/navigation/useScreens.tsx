import { createContext, useContext, useEffect, useState, useSyncExternalStore } from 'react'
import { LoadingView } from '#/components/base/LoadingView'
import { ErrorBoundary } from '#/components/layout/ErrorBoundary'
import { FailedScreen } from '#/components/layout/FailedScreen'
import type { ScreenLayout } from '#/components/navigation/createStack'
import { SetAppStatusBar } from '#/components/navigation/statusBar'
import type { ScreenNavigation, ScreenOptions, ScreenProps } from '#/core/navigation/screen'
import { reporter } from '#/core/reporting/reporter'
import { useIsLongWait } from '#/core/utils/useIsLongWait'
import { DarkPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import type { ScreenRoute, ScreenSource } from '#/navigation/ScreenSource'

export const ScreenSourceContext = createContext<ScreenSource | undefined>(undefined)

export function useScreenSource() {
  const source = useContext(ScreenSourceContext)
  if (!source) throw new Error('There are no screens outside the AppNavigator')
  return source
}

const opening: ScreenOptions = { headerShown: false, isOpening: true }

const wayBack = (navigation: ScreenNavigation) =>
  navigation.canGoBack() ? () => navigation.goBack() : undefined

/** Each screen has its own error boundary, and the palette and status bar that its options name. */
const layout: ScreenLayout = ({ navigation, options, children }) => (
  <ErrorBoundary onLeave={wayBack(navigation)}>
    <ThemeProvider palette={options.palette ?? DarkPalette}>
      {options.darkStatusBarContent ? <SetAppStatusBar theme="DARK" /> : null}
      {children}
    </ThemeProvider>
  </ErrorBoundary>
)

/** Returns the props of a stack's screen by its name, and rerenders when a screen's code has loaded. */
export function useScreens() {
  const source = useScreenSource()
  const ready = useSyncExternalStore(source.watch, source.getReady)
  return (name: ScreenRoute) => {
    const screen = ready.get(name)
    return {
      name,
      component: screen ?? Opening,
      layout,
      options: screen ? screen.navigationOptions : opening,
      getId: screen?.getId,
    }
  }
}

/** Placeholder until the screen's code has loaded. */
function Opening({ route: { name }, navigation }: ScreenProps) {
  const source = useScreenSource()
  const [hasFailed, setHasFailed] = useState(false)
  const isLongWait = useIsLongWait()

  useEffect(() => {
    if (hasFailed) return
    source.fetch(name).catch((error) => {
      reporter.captureException(error)
      navigation.setOptions({ isOpening: false })
      setHasFailed(true)
    })
  }, [source, name, navigation, hasFailed])

  if (!hasFailed) return isLongWait ? <LoadingView accessibilityLabel="Opening" /> : null
  return <FailedScreen onRetry={() => setHasFailed(false)} onLeave={wayBack(navigation)} />
}
