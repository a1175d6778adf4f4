import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { appStoreUrl, googlePlayStoreUrl } from '#/core/config/config'
import { handleOpenLinkInBrowser } from '#/core/links/links'
import { AppleStore } from '#/design/badges/AppleStore'
import { GooglePlay } from '#/design/badges/GooglePlay'
import { Valdren } from '#/design/icons/Valdren'
import { DarkPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Accessibility, Spacing } from '#/design/tokens'

/** Blocks the app when its version is too old. */
export function UpdateAppPage() {
  const insets = useSafeAreaInsets()
  return (
    <ThemeProvider palette={DarkPalette}>
      <ScrollView
        style={styles.page}
        contentContainerStyle={[
          styles.content,
          { paddingTop: insets.top + Spacing.l, paddingBottom: insets.bottom + Spacing.l },
        ]}
      >
        <View style={styles.body}>
          <Valdren size={200} aria-hidden />
          <Text accessibilityRole="header" scale="l" weight="heading" style={styles.title}>
            New Update Available
          </Text>
          <Text style={styles.text}>
            A new version of Vantor is now available. Please update your app.
          </Text>
        </View>
        <View style={styles.stores}>
          <StoreButton name="App Store" url={appStoreUrl}>
            <AppleStore aria-hidden />
          </StoreButton>
          <StoreButton name="Google Play" url={googlePlayStoreUrl}>
            <GooglePlay aria-hidden />
          </StoreButton>
        </View>
      </ScrollView>
    </ThemeProvider>
  )
}

type StoreButtonProps = { name: string; url: string; children: React.ReactNode }

const StoreButton = ({ name, url, children }: StoreButtonProps) => (
  <Touchable
    accessibilityRole="link"
    accessibilityLabel={name}
    style={styles.store}
    onPress={() => handleOpenLinkInBrowser(url)}
  >
    {children}
  </Touchable>
)

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: DarkPalette.background.level0 },
  content: { flexGrow: 1, paddingHorizontal: Spacing.l, gap: Spacing.l },
  body: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  title: { textAlign: 'center', textTransform: 'uppercase', marginTop: Spacing.l },
  text: { textAlign: 'center', marginTop: Spacing.s },
  stores: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: Spacing.m },
  store: { minHeight: Accessibility.minHeight, justifyContent: 'center' },
})
