import { View } from 'react-native'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { NAV_HEIGHT } from '#/components/navigation/sizes'
import { DarkPalette, withOpacity } from '#/design/palettes'
import { Spacing } from '#/design/tokens'

/** The outer pictures end where the texts around the grid do. */
export const BaseGallery = styled(View, {
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignSelf: 'stretch',
  marginHorizontal: -Spacing.xs,
})

/** A square that takes its share of a row, a hair less, so that rounding breaks no row. */
export const BaseGalleryItem = styled(Touchable, (_, { columns }: { columns: number }) => ({
  flexBasis: `${100 / columns - 0.01}%`,
  flexGrow: 0,
  aspectRatio: 1,
  padding: Spacing.xs,
}))

export const GalleryButtonBarContainer = styled(View, {
  position: 'absolute',
  top: 0,
  zIndex: 100,
  justifyContent: 'flex-end',
  width: '100%',
  height: NAV_HEIGHT,
  backgroundColor: withOpacity(DarkPalette.background.level0, 0.8),
})

export const GalleryButtonBar = styled(View, {
  flexDirection: 'row',
  justifyContent: 'space-between',
})

export const GalleryPhotoMessageParentContainer = styled(
  View,
  (_, { aboveCaption }: { aboveCaption: boolean }) => ({
    position: 'absolute',
    bottom: aboveCaption ? 2 * Spacing.xl : Spacing.xl,
    alignItems: 'center',
    width: '100%',
  }),
)

export const GalleryPhotoMessageBackgroundContainer = styled(View, {
  alignItems: 'center',
  minWidth: '80%',
  maxWidth: '90%',
  borderRadius: Spacing.xxl,
  // As the accent looks on the dark ground, and as clear upon a picture.
  backgroundColor: DarkPalette.background.level2,
})

export const GalleryPhotoMessageText = styled(Text, {
  maxWidth: '80%',
  margin: Spacing.s,
  textAlign: 'center',
  color: DarkPalette.text.contrast,
})
