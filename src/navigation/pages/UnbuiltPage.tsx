/*
 * Stands in for a screen by showing a heading made from its route name, so one component can serve
 * many routes. The page and its header title both go through titleOf and therefore agree.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '#/components/base/Button'
import { Heading } from '#/components/base/Heading'
import { Text } from '#/components/base/Text'
import type { ScreenProps } from '#/core/navigation/screen'
import { DarkPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'

/** "CareerGuidePage" is the career guide. */
const titleOf = (name: string) =>
  name
    .replace(/(Page|Modal)$/, '')
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .replace(/^./, (letter) => letter.toUpperCase())

/** Placeholder for a screen that is not built yet. */
export function UnbuiltPage({ route: { name }, navigation }: ScreenProps) {
  // The button appears just when there is a screen to return to, as going back from the first one
  // would lead nowhere.
  return (
    <View style={styles.page}>
      <Heading style={styles.title}>{titleOf(name)}</Heading>
      <Text tone="subtle">This page is on its way.</Text>
      {navigation.canGoBack() ? (
        <Button variant="secondary" onPress={() => navigation.goBack()}>
          Go Back
        </Button>
      ) : null}
    </View>
  )
}

// A route named "unitDetailModal" loses its suffix, is split into "unit Detail" and ends up as
// "Unit Detail".
UnbuiltPage.navigationOptions = ({ route }: ScreenProps) => ({ title: titleOf(route.name) })

const styles = StyleSheet.create({
  title: { textAlign: 'center' },
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.m,
    padding: Spacing.l,
    backgroundColor: DarkPalette.background.level0,
  },
})
