import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Button } from '#/components/base/Button'
import { SubmitButton } from '#/components/base/SubmitButton'
import { Text } from '#/components/base/Text'
import { request } from '#/core/requests/request'
import type { RootState } from '#/core/store/state'
import { useNow } from '#/core/useNow'
import { Confirm } from '#/design/icons/Confirm'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Spacing } from '#/design/tokens'
import { hasPassed } from '#/home/events/dates'
import type { EventRecord } from '#/home/events/requests'
import { userActions } from '#/profile/requests'
import { hasUserCheckedInSelector } from '#/profile/selectors'

/** Says that the user is going to the event, or takes it back. */
export function GoingButton({ event }: { event: EventRecord }) {
  const dispatch = useDispatch()
  const isGoing = useSelector((state: RootState) => hasUserCheckedInSelector(state, event))
  const now = useNow()
  if (hasPassed(event, now)) return null
  return (
    <ThemeProvider palette={LightPalette}>
      {isGoing ? (
        <Button
          appearance="rectangle"
          variant="positive"
          accessibilityLabel="Going"
          accessibilityHint="Double tap to check out of this event"
          onPress={() => dispatch(request(userActions.UNCHECK_USER_INTO_EVENT, { event }))}
        >
          <View style={styles.going}>
            <Text weight="heading" tone="utility" style={styles.label}>
              GOING
            </Text>
            <Confirm size={20} tone="utility" />
          </View>
        </Button>
      ) : (
        <SubmitButton
          accessibilityHint="Double tap to check into this event"
          onPress={() => dispatch(request(userActions.CHECK_USER_INTO_EVENT, { event }))}
        >
          Going?
        </SubmitButton>
      )}
    </ThemeProvider>
  )
}

const styles = StyleSheet.create({
  going: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.s,
  },
  // The line height of the larger "Going?", so that the bar keeps its height when it is pressed.
  label: { letterSpacing: 2, lineHeight: 32 },
})
