import { View } from 'react-native'
import { part } from '#/components/base/part'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'

/** Around each card of the home page's main tab and of the profile. */
export const MainTabCard = part(View, {
  marginBottom: Spacing.s,
  marginHorizontal: Spacing.s,
})

/** Separates the sections of those tabs. */
export const SectionDivider = part(View, {
  height: Spacing.s,
  backgroundColor: LightPalette.background.level2,
})
