import { View } from 'react-native'
import { styled } from '#/components/base/styled'
import { Spacing } from '#/design/tokens'

/** Pieces of the pages on which recruiters make a code, a form link or a drop-off. */

export const CustomApplicationPageTextContainer = styled(View, {
  alignItems: 'center',
  marginTop: Spacing.xl,
  marginHorizontal: Spacing.xxl,
  marginBottom: Spacing.m,
})

/** One line of a label and its value. */
export const CustomQRTextContainer = styled(View, {
  flexDirection: 'row',
  justifyContent: 'center',
})

export const ShareLinkContainer = styled(View, { flexDirection: 'row', alignItems: 'center' })
