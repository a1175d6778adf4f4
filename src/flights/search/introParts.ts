import { View } from 'react-native'
import { Heading } from '#/components/base/Heading'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { Spacing } from '#/design/tokens'

// What the pages about basic training are laid out with.

export const BMTOverviewContainer = styled(View, (palette) => ({
  backgroundColor: palette.background.level0,
}))

/** The box of a video over the whole width. */
export const BMTIntroVideo = styled(View, { width: '100%', aspectRatio: 375 / 211 })

/** The texts below the video. */
export const BMTIntro = styled(View, { padding: Spacing.m, gap: Spacing.m })

export const BMTIntroText = styled(Text, { lineHeight: 24 })

export const FlightSearchBoxContainer = styled(View, (palette) => ({
  gap: Spacing.s,
  padding: Spacing.m,
  backgroundColor: palette.background.level1,
}))

export const FlightSectionHeader = styled(Heading, (palette) => ({
  width: '100%',
  paddingTop: Spacing.l,
  paddingBottom: Spacing.s,
  paddingHorizontal: Spacing.m,
  backgroundColor: palette.background.level0,
}))

export const NoFlightsContainer = styled(View, { alignItems: 'center', padding: Spacing.xl })

/** Heads a group of entries. */
export const GroupHeading = styled(Text, { padding: Spacing.m })
