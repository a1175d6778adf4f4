import { View } from 'react-native'
import { styled } from '#/components/base/styled'
import { UnreadIndicator as UnreadDot } from '#/components/lists/listParts'
import { Spacing } from '#/design/tokens'

/** Holds the icon of a bottom tab; a floating one reaches up to the edge. */
export const TabsNavigatorButton = styled(View, (_, { floating }: { floating?: boolean }) => ({
  alignItems: 'center',
  justifyContent: 'flex-end',
  paddingTop: floating ? 0 : Spacing.s,
}))

/** The dot on an icon behind which something is new. */
export const UnreadIndicator = styled(UnreadDot, { position: 'absolute', top: 5, right: 0 })
