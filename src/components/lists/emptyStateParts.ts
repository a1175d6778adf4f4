/*
 * Two centred texts in the theme's contrast colour that differ only in font size, `l` for the
 * header and `m` below.
 */
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { FontSizes } from '#/design/tokens'

export const EmptyStateHeader = styled(Text, (palette) => ({
  textAlign: 'center',
  color: palette.text.contrast,
  fontSize: FontSizes.l,
}))

export const EmptyStateSubHeader = styled(Text, (palette) => ({
  textAlign: 'center',
  color: palette.text.contrast,
  fontSize: FontSizes.m,
}))
