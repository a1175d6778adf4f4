import { part } from '#/components/base/part'
import { Text } from '#/components/base/Text'
import { FontSizes } from '#/design/tokens'

export const EmptyStateHeader = part(Text, (palette) => ({
  textAlign: 'center',
  color: palette.text.contrast,
  fontSize: FontSizes.l,
}))

export const EmptyStateSubHeader = part(Text, (palette) => ({
  textAlign: 'center',
  color: palette.text.contrast,
  fontSize: FontSizes.m,
}))
