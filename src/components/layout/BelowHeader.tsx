import { View } from 'react-native'
import { styled } from '#/components/base/styled'
import { NAV_HEIGHT } from '#/components/navigation/sizes'
import { DarkPalette } from '#/design/palettes'

/** A page with a floating header, as long as it has no picture behind the header's white buttons. */
export const BelowHeader = styled(View, {
  flex: 1,
  paddingTop: NAV_HEIGHT,
  backgroundColor: DarkPalette.background.level1,
})
