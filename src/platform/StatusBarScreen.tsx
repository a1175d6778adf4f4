import { type ReactNode, useSyncExternalStore } from 'react'
import { Platform, StyleSheet } from 'react-native'
import { Screen, ScreenContainer } from 'react-native-screens'

type Content = 'dark' | 'light'

let shown: Content = 'light'
const watchers = new Set<() => void>()

const readShown = () => shown
const watchShown = (watcher: () => void) => {
  watchers.add(watcher)
  return () => void watchers.delete(watcher)
}

export function showOnScreen(content: Content) {
  shown = content
  for (const watcher of watchers) watcher()
}

/**
 * Lies around all navigators. iOS takes the look of the status bar from their screens and not from React
 * Native's `StatusBar`. They set none themselves, which leaves it to this one.
 */
export function StatusBarScreen({ children }: { children: ReactNode }) {
  const content = useSyncExternalStore(watchShown, readShown)
  if (Platform.OS !== 'ios') return children
  return (
    <ScreenContainer style={styles.fill}>
      <Screen activityState={2} statusBarStyle={content} style={StyleSheet.absoluteFill}>
        {children}
      </Screen>
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
