import { View } from 'react-native'
import { styled } from '#/components/base/styled'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'

/** Holds a card in a list of cards. */
export const MainTabCard = styled(View, {
  marginBottom: Spacing.s,
  marginHorizontal: Spacing.s,
})

/** Between two parts of such a list. */
export const SectionDivider = styled(View, {
  height: Spacing.s,
  backgroundColor: LightPalette.background.level2,
})
