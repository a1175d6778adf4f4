import { Image } from 'expo-image'
import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { Heading } from '#/components/base/Heading'
import { part } from '#/components/base/part'
import { iconShadow } from '#/components/cards/iconShadow'
import { Overspread } from '#/components/cards/Overspread'
import { Pane } from '#/components/cards/Pane'
import { DarkPalette, LightPalette, withOpacity } from '#/design/palettes'
import { Shadows, Spacing } from '#/design/tokens'

/** How much text a card has under its picture. */
export const DetailLevels = {
  PRIMARY_AND_SECONDARY: 'primary_and_secondary',
  PRIMARY: 'primary',
  NONE: 'none',
  JOB: 'job',
} as const

export const CardContainer = part(Pane, Shadows.hardBlockDark)

export const ImageContainer = part(View, {
  width: '100%',
  overflow: 'hidden',
  backgroundColor: LightPalette.background.level1,
})

/** The card's picture, which says nothing that its texts don't. */
export function CardImageBackground(props: ComponentProps<typeof Image>) {
  return (
    <Image
      accessibilityLabel=""
      contentFit="cover"
      {...props}
      style={[{ width: '100%', height: '100%' }, props.style]}
    />
  )
}

/** Texts at the bottom of the picture. */
export const CardOverspread = part(
  (props: ComponentProps<typeof Overspread>) => <Overspread isGradient {...props} />,
  (_, { isTitleCentered }: { isTitleCentered?: boolean }) => ({
    justifyContent: 'flex-end',
    alignItems: isTitleCentered ? 'center' : 'flex-start',
    padding: Spacing.s,
  }),
)

export const CardTitle = part(Heading, {
  ...Shadows.textMid,
  color: DarkPalette.text.contrast,
})

export const CardSubhead = part(Heading, {
  ...Shadows.textMid,
  color: DarkPalette.text.default,
})

/** Tints the whole picture. */
export const TintView = part(View, (_, { tintColor }: { tintColor: string }) => ({
  position: 'absolute',
  inset: 0,
  backgroundColor: withOpacity(tintColor, 0.7),
}))

export type IconPlace = { topSpacing?: number; leftSpacing?: number }

/** Holds an icon over the picture. */
export const IconView = part(View, (_, { topSpacing = 0, leftSpacing = 0 }: IconPlace) => ({
  ...iconShadow,
  position: 'absolute',
  top: topSpacing,
  left: leftSpacing,
  padding: Spacing.s,
}))

/** The texts under the picture. */
export const CardContent = part(View, { padding: Spacing.s })

export const ImageCardCaptionContainer = part(View, {
  position: 'absolute',
  bottom: 0,
  zIndex: 1,
  width: '100%',
  padding: Spacing.s,
  backgroundColor: 'rgba(0, 0, 0, 0.4)',
})

export const BaseImageCardCaption = part(Heading, { ...Shadows.textMid, textAlign: 'center' })
