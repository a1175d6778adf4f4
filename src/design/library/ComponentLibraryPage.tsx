/*
 * Stacks the four sections of the component library in one scrolling page on the light background.
 */
import { ScrollView } from 'react-native'
import { ButtonSection } from '#/design/library/ButtonSection'
import { ColorSwatchSection } from '#/design/library/ColorSwatchSection'
import { IconSection } from '#/design/library/IconSection'
import { NotificationSection } from '#/design/library/NotificationSection'
import { LightPalette } from '#/design/palettes'

/** Everything that screens are made of, for developers. */
export function ComponentLibraryPage() {
  // The icons must stay first, since the page test closes the first section it finds and expects
  // their drawings to vanish.
  return (
    <ScrollView style={{ backgroundColor: LightPalette.background.level0 }}>
      <IconSection />
      <ButtonSection />
      <ColorSwatchSection />
      <NotificationSection />
    </ScrollView>
  )
}

// The options hang on the component itself, so whoever imports the page gets its title and palette
// along with it.
ComponentLibraryPage.navigationOptions = { title: 'Component Library', palette: LightPalette }
