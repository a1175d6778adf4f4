import { View } from 'react-native'
import { styled } from '#/components/base/styled'
import { Spacing } from '#/design/tokens'

type PlaceProps = { width: number; autoSpacing: boolean; isFirst: boolean; isLast: boolean }

/** The page around an item of a carousel. */
export const CarouselItemContainer = styled(
  View,
  (_, { width, autoSpacing, isFirst, isLast }: PlaceProps) => ({
    width,
    justifyContent: 'center',
    paddingVertical: Spacing.xs,
    paddingLeft: autoSpacing ? (isFirst ? Spacing.s : Spacing.xs) : 0,
    paddingRight: autoSpacing ? (isLast ? Spacing.s : Spacing.xs) : 0,
  }),
)
