/*
 * Swaps its children for a page with a retry button when drawing them throws. React first derives
 * hasFailed from the error, then calls componentDidCatch, which reports it; the button resets the
 * flag. Errors in event handlers or promises don't come through here.
 */
import { Component, type ErrorInfo, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '#/components/base/Button'
import { Heading } from '#/components/base/Heading'
import { Text } from '#/components/base/Text'
import { reporter } from '#/core/reporting/reporter'
import { DarkPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'

/** Reports what fails while it is drawn, and offers to draw it anew in place of an empty screen. */
export class ErrorBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false }

  static getDerivedStateFromError() {
    return { hasFailed: true }
  }

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    reporter.captureException(error, { componentStack: componentStack ?? undefined })
  }

  override render() {
    // The failed children are unmounted, so a retry mounts them with fresh state. If they throw
    // again, the page returns.
    if (!this.state.hasFailed) return this.props.children
    return (
      <View role="alert" style={styles.page}>
        <Heading>Something went wrong</Heading>
        <Text>Trying again often helps.</Text>
        <Button onPress={() => this.setState({ hasFailed: false })}>Try Again</Button>
      </View>
    )
  }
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
