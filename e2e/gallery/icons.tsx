/// <reference types="expo/types/metro-require" />
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import type { IconComponent } from '#/design/icons/icon'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { FontSizes, IconSizes, Spacing } from '#/design/tokens'

const modules = require.context('../../src/design', true, /(icons|drawings)\/[A-Z]\w*\.ts$/)
const icons = modules.keys().map((file) => {
  const name = file.replace(/^.*\/|\.ts$/g, '')
  const Icon: IconComponent = modules(file)[name]
  return { name, Icon }
})

/**
 * Every icon that exists, large and at the size of list rows: `?palette=dark`, `?from=A&to=C` for a
 * part of the alphabet.
 */
export function App() {
  const asked = new URLSearchParams(globalThis.location?.search)
  const palette = asked.get('palette') === 'dark' ? DarkPalette : LightPalette
  const [from, to] = [asked.get('from') ?? 'A', asked.get('to') ?? 'Z']
  return (
    <ThemeProvider palette={palette}>
      <ScrollView style={{ backgroundColor: palette.background.level0 }}>
        <View style={styles.grid}>
          {icons
            .filter(({ name }) => name >= from && name.charAt(0) <= to)
            .map(({ name, Icon }) => (
              <View key={name} style={styles.cell}>
                <Icon />
                <Icon size={IconSizes.m} tone="action" />
                <Text style={[styles.name, { color: palette.text.default }]}>{name}</Text>
              </View>
            ))}
        </View>
      </ScrollView>
    </ThemeProvider>
  )
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', padding: Spacing.s, gap: Spacing.s },
  cell: { alignItems: 'center', width: 108, gap: Spacing.xs },
  name: { maxWidth: '100%', textAlign: 'center', fontSize: FontSizes.xs },
})
