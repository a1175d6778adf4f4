/*
 * Lays a subtitle and, below it, a larger title over a picture of fixed height, and leaves the
 * press and the spoken label to the card container.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '#/components/base/Text'
import { CardContainer, CardImageBackground } from '#/components/cards/cardParts'
import { Overspread } from '#/components/cards/Overspread'
import type { PaneProps } from '#/components/cards/Pane'
import { DarkPalette } from '#/design/palettes'
import { BorderRadius, Shadows, Spacing } from '#/design/tokens'

/**
 * Props other than the four below go on to `CardContainer`, such as `onPress` from the point page.
 * `children` is left out because the card fills itself.
 */
type OverlayCardProps = Omit<PaneProps, 'children'> & {
  /**
   * Chosen with `||`, so an empty string falls back to `imageSrc` too, which `??` would not do.
   */
  image?: string
  /** A picture of the app's own, used when `image` is empty. */
  imageSrc?: number
  /**
   * Displayed in capitals by the style alone; the string itself stays as given.
   */
  title?: string
  subTitle?: string
}

/** A picture with its title in the lower left corner. */
export const OverlayCard = ({ image, imageSrc, title, subTitle, ...rest }: OverlayCardProps) => (
  <CardContainer {...rest}>
    <View style={styles.picture}>
      <CardImageBackground source={image || imageSrc} />
      <Overspread isGradient style={styles.texts}>
        <Text scale="s" weight="subheading" style={styles.text}>
          {subTitle}
        </Text>
        <Text scale="l" weight="heading" style={styles.text}>
          {title}
        </Text>
      </Overspread>
    </View>
  </CardContainer>
)

const styles = StyleSheet.create({
  picture: {
    height: 140,
    overflow: 'hidden',
    borderRadius: BorderRadius,
    backgroundColor: DarkPalette.background.level1,
  },
  texts: { alignItems: 'flex-start', justifyContent: 'flex-end', padding: Spacing.s },
  text: {
    ...Shadows.textMid,
    color: DarkPalette.text.contrast,
    textTransform: 'uppercase',
  },
})
