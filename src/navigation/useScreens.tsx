import { createContext, useContext, useEffect, useState, useSyncExternalStore } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '#/components/base/Button'
import { Text } from '#/components/base/Text'
import type { ScreenOptions, ScreenProps } from '#/core/navigation/screen'
import { reporter } from '#/core/reporting/reporter'
import { Spacing } from '#/design/tokens'
import type { ScreenRoute, ScreenSource } from '#/navigation/ScreenSource'

export const ScreenSourceContext = createContext<ScreenSource | undefined>(undefined)

export function useScreenSource() {
  const source = useContext(ScreenSourceContext)
  if (!source) throw new Error('There are no screens outside the AppNavigator')
  return source
}

const opening: ScreenOptions = { headerShown: false, isOpening: true }

/** Gives what a stack has to know of a screen, now and again when its code has come. */
export function useScreens() {
  const source = useScreenSource()
  const ready = useSyncExternalStore(source.watch, source.getReady)
  return (name: ScreenRoute) => {
    const screen = ready.get(name)
    return {
      name,
      component: screen ?? Opening,
      options: screen ? screen.navigationOptions : opening,
    }
  }
}

/** Stands for a screen until its code is there. */
function Opening({ route: { name }, navigation }: ScreenProps) {
  const source = useScreenSource()
  const [hasFailed, setHasFailed] = useState(false)

  useEffect(() => {
    if (hasFailed) return
    source.fetch(name).catch((error) => {
      reporter.captureException(error)
      navigation.setOptions({ isOpening: false })
      setHasFailed(true)
    })
  }, [source, name, navigation, hasFailed])

  if (!hasFailed) return null
  return (
    <View style={styles.failure}>
      <Text>This screen could not be loaded.</Text>
      <Button onPress={() => setHasFailed(false)}>Try Again</Button>
      <Button variant="ghost" onPress={() => navigation.goBack()}>
        Go Back
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({
  failure: { flex: 1, justifyContent: 'center', padding: Spacing.l, gap: Spacing.m },
})
