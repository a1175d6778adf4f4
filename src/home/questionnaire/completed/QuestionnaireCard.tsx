/*
 * Draws a next step as a card of fixed height: the picture fills it, and a strip along the bottom
 * carries the title and subtitle. The pane around them takes the press and a spoken label joined
 * from both texts.
 */
import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'
import { Heading } from '#/components/base/Heading'
import { Overspread } from '#/components/cards/Overspread'
import { Pane } from '#/components/cards/Pane'
import { DarkPalette, withOpacity } from '#/design/palettes'
import { Shadows, Spacing } from '#/design/tokens'

interface QuestionnaireCardProps {
  title: string
  subTitle: string
  /** A picture of the app's own. */
  imageSrc: number
  onPress?: () => void
}

/** A next step. */
export function QuestionnaireCard({ title, subTitle, imageSrc, onPress }: QuestionnaireCardProps) {
  // `cover` scales the picture until it fills the card. Where it is too tall, the bottom position
  // makes the excess fall away at the top.
  return (
    <Pane accessibilityLabel={`${title}, ${subTitle}`} style={styles.card} onPress={onPress}>
      <Image
        source={imageSrc}
        accessibilityLabel=""
        contentFit="cover"
        contentPosition="bottom"
        style={styles.picture}
      />
      <Overspread isGradient style={styles.cover}>
        <View style={styles.strip}>
          <Heading scale="l" style={styles.title}>
            {title}
          </Heading>
          <Heading type="secondary" style={styles.subtitle}>
            {subTitle}
          </Heading>
        </View>
      </Overspread>
    </Pane>
  )
}

/**
 * Read from the palette itself and not from the theme, so the card stays dark inside the
 * questionnaire's light theme.
 */
const { background, text } = DarkPalette

/**
 * `overflow` clips the picture to the rounded corners, and the strip's opacity of 0.9 lets a
 * little of it show through behind the texts.
 */
const styles = StyleSheet.create({
  card: {
    ...Shadows.hardBlockDark,
    height: 200,
    overflow: 'hidden',
    borderRadius: Spacing.xs,
    backgroundColor: background.level0,
  },
  picture: { width: '100%', height: '100%' },
  cover: { justifyContent: 'flex-end' },
  strip: {
    width: '100%',
    padding: Spacing.s,
    backgroundColor: withOpacity(background.level0, 0.9),
  },
  title: { ...Shadows.textMid, color: text.contrast },
  subtitle: { color: text.default },
})
