/*
 * Supplies the pieces that cards with a picture are assembled from. `styled` counts the parameters
 * of a look: one with two runs on each render with the piece's props. So the unused `_` has to
 * stay, and a default value for the whole second parameter would make the look count as one that
 * needs the palette alone.
 */
import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { Heading } from '#/components/base/Heading'
import { styled } from '#/components/base/styled'
import { iconShadow } from '#/components/cards/iconShadow'
import { Overspread } from '#/components/cards/Overspread'
import { Pane } from '#/components/cards/Pane'
import { RemoteImage } from '#/components/media/RemoteImage'
import { DarkPalette, LightPalette, withOpacity } from '#/design/palettes'
import { Shadows, Spacing } from '#/design/tokens'

export const CardContainer = styled(Pane, Shadows.hardBlockDark)

/**
 * Clips what lies over the picture to the corners that the caller sets. Its height comes from the
 * caller or from children in the flow.
 */
export const ImageContainer = styled(View, {
  width: '100%',
  overflow: 'hidden',
  backgroundColor: LightPalette.background.level1,
})

/** The card's picture, which says nothing that its texts don't. */
export function CardImageBackground(props: ComponentProps<typeof RemoteImage>) {
  // The caller's props follow the defaults and replace them, but `style` is merged, so the full
  // size holds unless it is overridden.
  return (
    <RemoteImage
      accessibilityLabel=""
      contentFit="cover"
      {...props}
      style={[{ width: '100%', height: '100%' }, props.style]}
    />
  )
}

/** Texts at the bottom of the picture. */
export const CardOverspread = styled(
  (props: ComponentProps<typeof Overspread>) => <Overspread isGradient {...props} />,
  (_, { isTitleCentered }: { isTitleCentered?: boolean }) => ({
    justifyContent: 'flex-end',
    alignItems: isTitleCentered ? 'center' : 'flex-start',
    padding: Spacing.s,
  }),
)

/**
 * Pane sets the light palette around these texts, so the colour for a dark ground is named here.
 */
export const CardTitle = styled(Heading, {
  ...Shadows.textMid,
  color: DarkPalette.text.contrast,
})

export const CardSubhead = styled(Heading, {
  ...Shadows.textMid,
  color: DarkPalette.text.default,
})

/** Tints the whole picture. */
export const TintView = styled(View, (_, { tintColor }: { tintColor: string }) => ({
  position: 'absolute',
  inset: 0,
  backgroundColor: withOpacity(tintColor, 0.7),
}))

/**
 * Measured to the edge of the holder, whose padding comes on top: MediumCard passes 25 - Spacing.s
 * to set the icon 25 from the left.
 */
export type IconPlace = { topSpacing?: number; leftSpacing?: number }

/** Holds an icon over the picture. */
export const IconView = styled(View, (_, { topSpacing = 0, leftSpacing = 0 }: IconPlace) => ({
  ...iconShadow,
  position: 'absolute',
  top: topSpacing,
  left: leftSpacing,
  padding: Spacing.s,
}))

/** The texts under the picture. */
export const CardContent = styled(View, { padding: Spacing.s })

/**
 * `zIndex` keeps the caption in front of plain siblings rendered after it.
 */
export const ImageCardCaptionContainer = styled(View, {
  position: 'absolute',
  bottom: 0,
  zIndex: 1,
  width: '100%',
  padding: Spacing.s,
  backgroundColor: 'rgba(0, 0, 0, 0.4)',
})

export const BaseImageCardCaption = styled(Heading, { ...Shadows.textMid, textAlign: 'center' })
