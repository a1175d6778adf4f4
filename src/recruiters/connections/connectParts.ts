import { View } from 'react-native'
import { styled } from '#/components/base/styled'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'

/** A page that shows or takes a code. */
export const ConnectContainer = styled(View, {
  flexGrow: 1,
  backgroundColor: LightPalette.background.level0,
})

export const CenteredConnectContainer = styled(ConnectContainer, {
  alignItems: 'center',
  justifyContent: 'center',
})

/** The sentence at the top of such a page. */
export const ConnectCardDescriptionContainer = styled(View, {
  alignItems: 'center',
  marginTop: Spacing.xxl,
  paddingHorizontal: Spacing.l,
})
