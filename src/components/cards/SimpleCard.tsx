/*
 * Puts a title and subtitle over a picture, and descriptions in a footer below. The picture fills
 * its box absolutely, while the texts stay in the flow and give the box its height. Pane supplies
 * the light theme and the press handling; the parts over the picture take their colours from the
 * dark palette instead.
 */
import type { ImageSource } from 'expo-image'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLineLimit } from '#/components/base/fontScale'
import { Heading } from '#/components/base/Heading'
import {
  CardImageBackground,
  CardOverspread,
  CardSubhead,
  CardTitle,
  IconView,
} from '#/components/cards/cardParts'
import { Pane, type PaneProps } from '#/components/cards/Pane'
import type { IconComponent } from '#/design/icons/icon'
import { DarkPalette, withOpacity } from '#/design/palettes'
import { Shadows, Spacing } from '#/design/tokens'

type SimpleCardProps = Omit<PaneProps, 'children'> & {
  /**
   * An empty string counts as no picture, since `||` and not `??` picks between this and
   * `imageSrc`.
   */
  image?: string
  /** A picture of the app's own, used when `image` is empty. */
  imageSrc?: ImageSource | number
  title?: string
  /** Shown above the title. */
  subtitle?: string
  /** Backs the texts over the picture with a dark band. */
  hasBackgroundGradient?: boolean
  /** In the top left corner. */
  Icon?: IconComponent
  /**
   * Also the padding above the texts when there is an `Icon`. The icon ends at Spacing.s +
   * iconSize, which is just where the texts begin.
   */
  iconSize?: number
  /** Left in the footer. */
  description?: string
  /** Right in the footer. */
  meta?: string
  /**
   * Comes first in the footer's row, before `description`, and is enough by itself to bring the
   * footer up.
   */
  descriptionComponent?: ReactNode
}

/** A picture with a title, and a footer when there is something to say. */
export function SimpleCard({
  image,
  imageSrc,
  title,
  subtitle,
  hasBackgroundGradient = false,
  Icon,
  iconSize = Spacing.xl,
  description,
  meta,
  descriptionComponent,
  onPress = () => undefined,
  style,
  ...rest
}: SimpleCardProps) {
  // At a font scale of 1.3 the title may take 2 * ceil(1.3) = 4 lines; at 1 it keeps 2.
  const lineLimit = useLineLimit()
  // Decides the corners too: without a footer the picture is the card's lower edge and must round
  // its own bottom.
  const hasFooter = Boolean(description || meta || descriptionComponent)
  // As `onPress` defaults to a function, Pane draws a Touchable even if the caller leaves it out.
  return (
    <Pane {...rest} onPress={onPress} style={[styles.card, style]}>
      <View style={[styles.picture, !hasFooter && styles.roundBottom]}>
        <CardImageBackground source={image || imageSrc} style={StyleSheet.absoluteFill} />
        <CardOverspread style={[styles.overspread, Icon && { paddingTop: iconSize }]}>
          <View style={styles.titles}>
            {hasBackgroundGradient && <View style={[styles.backing, styles.roundBottom]} />}
            <CardSubhead type="secondary">{subtitle}</CardSubhead>
            <CardTitle scale="l" numberOfLines={lineLimit(2)}>
              {title}
            </CardTitle>
          </View>
        </CardOverspread>
        {Icon && (
          <IconView>
            <Icon size={iconSize} color={DarkPalette.text.contrast} />
          </IconView>
        )}
      </View>
      {hasFooter && (
        <View style={styles.footer}>
          {descriptionComponent}
          {description ? (
            <Heading type="secondary" numberOfLines={2} style={styles.description}>
              {description}
            </Heading>
          ) : null}
          {meta ? (
            <Heading type="secondary" numberOfLines={2} style={styles.meta}>
              {meta}
            </Heading>
          ) : null}
        </View>
      )}
    </Pane>
  )
}

/**
 * Shared by card and picture, so that the clipped picture follows the card's outline; it replaces
 * Pane's own `BorderRadius`.
 */
const CORNERS = Spacing.xs

/**
 * `backing` is the first child of `titles`, so it is drawn behind the texts and fills their box
 * however many lines they take. `padding: 0` in `overspread` undoes that of CardOverspread, as
 * `titles` brings its own.
 */
const styles = StyleSheet.create({
  card: { ...Shadows.hardBlockDark, borderRadius: CORNERS },
  picture: {
    width: '100%',
    overflow: 'hidden',
    borderTopLeftRadius: CORNERS,
    borderTopRightRadius: CORNERS,
    backgroundColor: DarkPalette.background.level1,
  },
  roundBottom: { borderBottomLeftRadius: CORNERS, borderBottomRightRadius: CORNERS },
  // In the flow: in a large font the texts heighten the picture, and don't cover the icon.
  overspread: { position: 'relative', minHeight: 140, padding: 0 },
  titles: { width: '100%', padding: Spacing.s },
  backing: {
    position: 'absolute',
    inset: 0,
    backgroundColor: withOpacity(DarkPalette.background.level0, 0.9),
  },
  footer: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: Spacing.s,
    padding: Spacing.s,
  },
  description: { flexShrink: 1 },
  meta: { flexShrink: 1, textAlign: 'right' },
})
