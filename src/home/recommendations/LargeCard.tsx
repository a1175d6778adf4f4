import { StyleSheet } from 'react-native'
import { Card, type CardProps } from '#/components/cards/Card'
import { BorderRadius } from '#/design/tokens'

export const LARGE_CARD_HEIGHT = 323

/** A card with a high picture; without details the picture fills it. */
export function LargeCard(props: CardProps) {
  return <Card {...props} styles={props.details ? withDetails : withoutDetails} />
}

const styles = StyleSheet.create({
  card: { height: LARGE_CARD_HEIGHT, overflow: 'hidden' },
  picture: { flex: 1 },
  roundTop: { borderTopLeftRadius: BorderRadius, borderTopRightRadius: BorderRadius },
  square: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  round: { borderRadius: BorderRadius },
})

const withDetails: CardProps['styles'] = {
  cardContainer: [styles.card, styles.roundTop, styles.square],
  imageContainer: [styles.picture, styles.roundTop],
}
const withoutDetails: CardProps['styles'] = {
  cardContainer: [styles.card, styles.round],
  imageContainer: [styles.picture, styles.round],
}
