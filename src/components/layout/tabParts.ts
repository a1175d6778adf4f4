import { View } from 'react-native'
import { styled } from '#/components/base/styled'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'

/** Around each card of the home page's main tab and of the profile. */
export const MainTabCard = styled(View, {
  marginBottom: Spacing.s,
  marginHorizontal: Spacing.s,
})

/** Separates the sections of those tabs. */
export const SectionDivider = styled(View, {
  height: Spacing.s,
  backgroundColor: LightPalette.background.level2,
})
