/// <reference types="expo/types/metro-require" />
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import type { IconComponent } from '#/design/icons/icon'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { FontSizes, IconSizes, Spacing } from '#/design/tokens'

/**
 * Metro resolves this call while bundling, so its arguments must stay literals. The pattern takes
 * files directly inside a folder named icons or drawings whose names start with a capital, which
 * leaves out lowercase helpers such as `icon`.
 */
const modules = require.context('../../src/design', true, /(icons|drawings)\/[A-Z]\w*\.ts$/)
/**
 * Each module must export its component under the name of its file: a path ending in
 * `icons/Play.ts` becomes `Play`, which is then looked up among the exports. If the names differ,
 * `Icon` is undefined and React throws when it renders.
 */
const icons = modules.keys().map((file) => {
  const name = file.replace(/^.*\/|\.ts$/g, '')
  const Icon: IconComponent = modules(file)[name]
  return { name, Icon }
})

/**
 * Every icon that exists, large and at the size of list rows:
 * `npm run look -- icons.png --full --file e2e/gallery/icons.tsx`
 */
export function App() {
  // Draws the full set once for each palette. The names serve as keys within a grid, so the same
  // file name must not occur in both folders.
  return (
    <ScrollView>
      {[LightPalette, DarkPalette].map((palette) => (
        <ThemeProvider key={palette.id} palette={palette}>
          <View style={[styles.grid, { backgroundColor: palette.background.level0 }]}>
            {icons.map(({ name, Icon }) => (
              <View key={name} style={styles.cell}>
                <Icon />
                <Icon size={IconSizes.m} tone="action" />
                <Text style={[styles.name, { color: palette.text.default }]}>{name}</Text>
              </View>
            ))}
          </View>
        </ThemeProvider>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', padding: Spacing.s, gap: Spacing.s },
  cell: { alignItems: 'center', width: 108, gap: Spacing.xs },
  name: { maxWidth: '100%', textAlign: 'center', fontSize: FontSizes.xs },
})
