import type { ImageSource } from 'expo-image'
import { Text } from '#/components/base/Text'
import {
  CardContainer,
  CardContent,
  CardImageBackground,
  CardOverspread,
  CardSubhead,
  CardTitle,
  type IconPlace,
  IconView,
  ImageContainer,
  TintView,
} from '#/components/cards/cardParts'
import type { PaneProps } from '#/components/cards/Pane'
import type { IconComponent } from '#/design/icons/icon'
import { DarkPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'

export type CardProps = Omit<PaneProps, 'children'> & {
  /** An address, or the number of a picture of the app's own. */
  image?: string | number
  /** Used when `image` is empty. */
  imageSrc?: ImageSource | number
  /** Shown above the title. */
  subhead?: string
  title?: string
  numberOfLinesTitle?: number
  isTitleCentered?: boolean
  /** Tints the picture and its texts. */
  tintColor?: string
  Icon?: IconComponent
  iconSize?: number
  /** The lines under the picture. */
  details?: string
  secondaryDetails?: string
  styles?: {
    cardContainer?: PaneProps['style']
    imageContainer?: PaneProps['style']
    iconView?: IconPlace
  }
}

/** How far the texts of a card follow a large font of the device before they would cover its icon. */
const MAX_FONT_SCALE = 1.3

/** A title over a picture, with an icon and a tint for what is chosen. */
export function Card({
  image,
  imageSrc,
  subhead,
  title,
  numberOfLinesTitle,
  isTitleCentered,
  tintColor,
  Icon,
  iconSize = Spacing.xl,
  details,
  secondaryDetails,
  styles = {},
  ...rest
}: CardProps) {
  const largest = Icon && MAX_FONT_SCALE
  return (
    <CardContainer {...rest} style={styles.cardContainer}>
      <ImageContainer style={styles.imageContainer}>
        <CardImageBackground source={image || imageSrc} />
        <CardOverspread isTitleCentered={isTitleCentered}>
          <CardSubhead type="secondary" maxFontSizeMultiplier={largest}>
            {subhead}
          </CardSubhead>
          <CardTitle
            maxFontSizeMultiplier={largest}
            scale="l"
            numberOfLines={numberOfLinesTitle}
            style={isTitleCentered && { textAlign: 'center' }}
          >
            {title}
          </CardTitle>
        </CardOverspread>
        {tintColor && <TintView tintColor={tintColor} />}
        {Icon && (
          <IconView {...styles.iconView}>
            <Icon size={iconSize} color={DarkPalette.text.contrast} />
          </IconView>
        )}
      </ImageContainer>
      {details || secondaryDetails ? (
        <CardContent>
          {details ? <Text>{details}</Text> : null}
          {secondaryDetails ? <Text tone="subtle">{secondaryDetails}</Text> : null}
        </CardContent>
      ) : null}
    </CardContainer>
  )
}
