import { Card, type CardProps } from '#/components/cards/Card'
import { BorderRadius, Spacing } from '#/design/tokens'

/** A card of one size, for rows of them. */
export function MediumCard(props: CardProps) {
  return <Card iconSize={100} styles={styles} {...props} />
}

const styles = {
  cardContainer: { width: 150, borderRadius: BorderRadius },
  imageContainer: { height: 200, borderRadius: BorderRadius },
  iconView: { topSpacing: 10, leftSpacing: 25 - Spacing.s },
}
