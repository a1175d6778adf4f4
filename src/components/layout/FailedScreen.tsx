import { StyleSheet, View } from 'react-native'
import { Button } from '#/components/base/Button'
import { Heading } from '#/components/base/Heading'
import { Text } from '#/components/base/Text'
import { DarkPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Spacing } from '#/design/tokens'

interface FailedScreenProps {
  onRetry: () => void
  /** Where there is a screen to go back to. */
  onLeave?: () => void
}

/** Replaces a screen that failed to render. */
export function FailedScreen({ onRetry, onLeave }: FailedScreenProps) {
  return (
    <ThemeProvider palette={DarkPalette}>
      <View role="alert" style={styles.page}>
        <Heading>Something went wrong</Heading>
        <Text>Trying again often helps.</Text>
        <Button onPress={onRetry}>Try Again</Button>
        {onLeave ? (
          <Button variant="ghost" onPress={onLeave}>
            Go Back
          </Button>
        ) : null}
      </View>
    </ThemeProvider>
  )
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    gap: Spacing.l,
    padding: Spacing.xl,
    backgroundColor: DarkPalette.background.level0,
  },
})
