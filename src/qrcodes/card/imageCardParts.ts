/*
 * Layout pieces without behaviour, each spanning the full width so that they stack evenly.
 */
import { View } from 'react-native'
import { styled } from '#/components/base/styled'
import { Spacing } from '#/design/tokens'

/** Pieces of the picture that recruiters save of a code. */

export const CustomQRImageContainer = styled(View, {
  width: '100%',
  alignItems: 'center',
  marginTop: Spacing.m,
})

/**
 * An empty view whose bottom border is the line, coloured by the current theme.
 */
export const Divider = styled(View, (palette) => ({
  width: '100%',
  marginVertical: Spacing.s,
  borderBottomWidth: 1,
  borderBottomColor: palette.background.level1,
}))

export const CustomQRInfoContainer = styled(View, {
  flexDirection: 'row',
  alignItems: 'center',
  width: '100%',
})
