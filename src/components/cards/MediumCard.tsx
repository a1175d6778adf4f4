import { useWindowDimensions } from 'react-native'
import { Card, type CardProps } from '#/components/cards/Card'
import { BorderRadius, Spacing } from '#/design/tokens'

/** A card of one size, for rows of them; higher in a large font, or its texts would cover the icon. */
export function MediumCard(props: CardProps) {
  const { fontScale } = useWindowDimensions()
  return <Card iconSize={100} styles={fontScale > 1 ? higher : styles} {...props} />
}

const styles = {
  cardContainer: { width: 150, borderRadius: BorderRadius },
  imageContainer: { height: 200, borderRadius: BorderRadius },
  iconView: { topSpacing: 10, leftSpacing: 25 - Spacing.s },
}
const higher = { ...styles, imageContainer: { ...styles.imageContainer, height: 250 } }
