/*
 * Shows the widget examples on pages chosen by the address. App reads the query and renders either
 * a page or the list of pages; Page narrows examples and palettes, and Shown draws each example
 * under its name. The choice lives only in the address, with no state to keep in step.
 */
import { useFonts } from 'expo-font'
import { ScrollView, StyleSheet, View } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Heading } from '#/components/base/Heading'
import { Text } from '#/components/base/Text'
import { ActionSheetHost } from '#/components/sheets/ActionSheetHost'
import { fonts } from '#/design/fonts'
import { DarkPalette, LightPalette, type Palette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Spacing } from '#/design/tokens'
import { type Examples, pages } from './examples.ts'

/**
 * Every widget in its states. The address chooses: `?page=base` one page, `&only=Text` one widget
 * of it, `&palette=dark` one palette instead of both.
 */
export function App() {
  const [ready] = useFonts(fonts)
  const asked = new URLSearchParams(globalThis.location?.search)
  const page = pages[asked.get('page') ?? '']
  // Nothing is drawn before the fonts are ready, so no example is seen in a substitute face.
  if (!ready) return null
  return (
    <GestureHandlerRootView style={styles.fill}>
      <SafeAreaProvider>
        {page ? <Page examples={page} asked={asked} /> : <Contents />}
        <ActionSheetHost />
      </SafeAreaProvider>
    </GestureHandlerRootView>
  )
}

/**
 * Pressing a name loads the document again with a new query, which App then reads afresh.
 */
function Contents() {
  return (
    <ThemeProvider palette={LightPalette}>
      <View style={styles.contents}>
        <Heading>Widgets</Heading>
        {Object.keys(pages).map((name) => (
          <Text
            key={name}
            tone="action"
            onPress={() => globalThis.location.assign(`?page=${name}`)}
          >
            {name}
          </Text>
        ))}
      </View>
    </ThemeProvider>
  )
}

/**
 * Repeats the chosen examples once per palette. A name in only must match in full; an unknown one
 * leaves the page empty.
 */
function Page({ examples, asked }: { examples: Examples; asked: URLSearchParams }) {
  const only = asked.get('only')
  const palette = asked.get('palette')
  const names = Object.keys(examples).filter((name) => !only || name === only)
  // Only the id is lowercased, so the address must be in lower case: palette=DARK would match
  // neither.
  const palettes = [LightPalette, DarkPalette].filter(
    ({ id }) => !palette || id.toLowerCase() === palette,
  )
  return (
    <ScrollView role="main" style={styles.fill}>
      {palettes.map((each) => (
        <ThemeProvider key={each.id} palette={each}>
          {names.map((name) => (
            <Shown key={name} name={name} palette={each} Example={examples[name]} />
          ))}
        </ThemeProvider>
      ))}
    </ScrollView>
  )
}

/**
 * Example may be undefined because it is looked up by a plain string.
 */
type ShownProps = { name: string; palette: Palette; Example: Examples[string] | undefined }

/**
 * The label carries the palette's id, which tells the two copies of an example apart.
 */
function Shown({ name, palette, Example }: ShownProps) {
  return (
    <View style={{ backgroundColor: palette.background.level0 }}>
      <Text scale="xs" tone="subtle" style={styles.name}>{`${name} (${palette.id})`}</Text>
      <View>{Example && <Example />}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  contents: { padding: Spacing.l, gap: Spacing.m, backgroundColor: LightPalette.background.level0 },
  name: { paddingHorizontal: Spacing.m, paddingTop: Spacing.s },
})
