import { Suspense, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { lightNoHeaderNavigationOptions } from '#/components/navigation/options'
import { afterPainting } from '#/core/utils/afterPainting'
import { lazyComponent } from '#/core/utils/lazyComponent'
import { DarkPalette } from '#/design/palettes'
import { HomeFrame } from '#/home/page/HomeFrame'
import { useHomeStart } from '#/home/page/useHomeStart'

// Loads after the first paint: the search and the tabs would delay the app's first screen.
const HomeContent = lazyComponent(async () => {
  await afterPainting()
  return (await import('#/home/page/HomeContent')).HomeContent
})

/** The search, and below it the tabs with all that there is to find. */
export function HomePage() {
  const appState = useHomeStart()
  const { top } = useSafeAreaInsets()
  const [firstTab, setFirstTab] = useState<string>()
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <Suspense fallback={<HomeFrame selected={firstTab} onSelect={setFirstTab} />}>
        <HomeContent firstTab={firstTab} appState={appState} />
      </Suspense>
    </View>
  )
}

HomePage.navigationOptions = lightNoHeaderNavigationOptions

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: DarkPalette.background.level0 },
})
