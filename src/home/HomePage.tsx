import { StyleSheet, View } from 'react-native'
import { Heading } from '#/components/base/Heading'
import { Text } from '#/components/base/Text'
import { lightNoHeaderNavigationOptions } from '#/components/navigation/options'
import { DarkPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { DepLetterOffer } from '#/profile/depLetter/DepLetterOffer'

/** Of the home page there is only the letter yet. */
export function HomePage() {
  return (
    <View style={styles.page}>
      <Heading>Home</Heading>
      <Text tone="subtle">This page is on its way.</Text>
      <DepLetterOffer />
    </View>
  )
}

HomePage.navigationOptions = lightNoHeaderNavigationOptions

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.m,
    padding: Spacing.l,
    backgroundColor: DarkPalette.background.level0,
  },
})
