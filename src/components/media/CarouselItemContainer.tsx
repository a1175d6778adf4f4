import { View } from 'react-native'
import { part } from '#/components/base/part'
import { Spacing } from '#/design/tokens'

type PlaceProps = { width: number; autoSpacing: boolean; isFirst: boolean; isLast: boolean }

/** The page around an item of a carousel. */
export const CarouselItemContainer = part(
  View,
  (_, { width, autoSpacing, isFirst, isLast }: PlaceProps) => ({
    width,
    justifyContent: 'center',
    paddingVertical: Spacing.xs,
    paddingLeft: autoSpacing ? (isFirst ? Spacing.s : Spacing.xs) : 0,
    paddingRight: autoSpacing ? (isLast ? Spacing.s : Spacing.xs) : 0,
  }),
)
