import { View, type ViewStyle } from 'react-native'
import { styled } from '#/components/base/styled'
import { Spacing } from '#/design/tokens'

/** For the content of a landing page's `TrackedScrollView`. */
export const LandingPageStyle = { minHeight: '100%', paddingBottom: Spacing.l } satisfies ViewStyle

/** In the heading: an emblem or a picture, and the titles beside it. */
export const FlightHeader = styled(View, {
  flexDirection: 'row',
  alignItems: 'center',
  marginBottom: Spacing.s,
})

export const FlightHeaderTitle = styled(View, {
  flexGrow: 1,
  flexShrink: 0,
  flexBasis: 0,
  marginLeft: Spacing.s,
})

/** The line about the recruiter who is assigned to the user. */
export const RecruiterTextContainer = styled(View, {
  flexDirection: 'row',
  alignItems: 'center',
  height: Spacing.xl,
})
