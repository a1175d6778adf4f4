/*
 * Draws one button whose label, colours and action follow from whether the flight is in the
 * followed list of the store. A press only dispatches a request; the button changes once the store
 * does.
 */
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { SubmitButton } from '#/components/base/SubmitButton'
import { Text } from '#/components/base/Text'
import { request } from '#/core/requests/request'
import { Confirm } from '#/design/icons/Confirm'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { BorderRadius, Spacing } from '#/design/tokens'
import type { Flight } from '#/flights/records'
import { flightActions } from '#/flights/requests'
import { selectCmsFollowedFlights } from '#/flights/selectors'
import { loggedInUserSelector } from '#/profile/selectors'

/** Follows a flight, or stops following it. Guests who press it are invited to sign in. */
export function FollowControl({ flight }: { flight: Flight }) {
  const dispatch = useDispatch()
  const isSignedIn = useSelector(loggedInUserSelector) !== null
  const followed = useSelector(selectCmsFollowedFlights)
  // False for guests even if the store still holds a list, and undefined for signed-in users while
  // there is no list. Both count as not followed, and the value is made a real boolean for
  // aria-pressed.
  const isFollowed = isSignedIn && followed?.some(({ id }) => id === flight.id)
  const { FOLLOW_FLIGHT, UNFOLLOW_FLIGHT } = flightActions
  // White would hardly be read on the grey of a followed flight.
  const color = isFollowed ? LightPalette.text.contrast : DarkPalette.text.utility
  // Serves as both the visible text and the accessibility label, so the two cannot differ.
  const label = `${isFollowed ? 'FOLLOWING' : 'FOLLOW'} FLIGHT ${flight.name}`
  return (
    <SubmitButton
      accessibilityLabel={label}
      aria-pressed={Boolean(isFollowed)}
      style={[styles.button, isFollowed && styles.followed]}
      onPress={() => dispatch(request(isFollowed ? UNFOLLOW_FLIGHT : FOLLOW_FLIGHT, { flight }))}
    >
      <View style={styles.content}>
        {isFollowed ? <Confirm size={20} color={color} /> : null}
        <Text weight="heading" style={{ color }}>
          {label}
        </Text>
      </View>
    </SubmitButton>
  )
}

/**
 * The followed style comes second in the button's list, so its background wins.
 */
const styles = StyleSheet.create({
  button: { borderRadius: BorderRadius },
  followed: { backgroundColor: LightPalette.background.level3 },
  content: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s },
})
