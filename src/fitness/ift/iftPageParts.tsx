import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Button } from '#/components/base/Button'
import { PageScroll } from '#/components/layout/PageScroll'
import { ContentPanel } from '#/components/panels/ContentPanel'
import { selectIsSignedIn } from '#/core/auth/selectors'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenOptions } from '#/core/navigation/screen'
import { History } from '#/design/icons/History'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'

/** A swipe back would skip the questions about unsaved results. */
export const iftOptions = (title: string) =>
  ({ title, gestureEnabled: false, palette: LightPalette }) satisfies ScreenOptions

/** The light, scrolling page of the test, its button below. */
export const IftPanel = ({ button, children }: { button?: ReactNode; children: ReactNode }) => (
  <ContentPanel>
    <PageScroll style={styles.page} contentContainerStyle={styles.content}>
      {children}
    </PageScroll>
    {button}
  </ContentPanel>
)

/** For the header. Guests have no history. */
export function HistoryButton({ accessibilityLabel }: { accessibilityLabel: string }) {
  const dispatch = useDispatch()
  if (!useSelector(selectIsSignedIn)) return null
  return (
    <Button
      appearance="rectangle"
      variant="ghost"
      width={60}
      height={60}
      accessibilityLabel={accessibilityLabel}
      onPress={() => dispatch(navigate(NAV_ROUTES.IFT_HISTORY_PAGE))}
    >
      <History size={32} color={DarkPalette.text.default} />
    </Button>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // Gives `LoadState` the whole height, in which it centres its text.
  content: { flexGrow: 1, paddingBottom: Spacing.xl },
})
