import { ScrollView } from 'react-native'
import { SetAppStatusBar } from '#/components/navigation/statusBar'
import { ButtonSection } from '#/design/library/ButtonSection'
import { ColorSwatchSection } from '#/design/library/ColorSwatchSection'
import { IconSection } from '#/design/library/IconSection'
import { NotificationSection } from '#/design/library/NotificationSection'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'

/** Everything that screens are made of, for developers. */
export function ComponentLibraryPage() {
  return (
    <ThemeProvider palette={LightPalette}>
      <SetAppStatusBar theme="LIGHT" />
      <ScrollView style={{ backgroundColor: LightPalette.background.level0 }}>
        <IconSection />
        <ButtonSection />
        <ColorSwatchSection />
        <NotificationSection />
      </ScrollView>
    </ThemeProvider>
  )
}

ComponentLibraryPage.navigationOptions = { title: 'Component Library' }
