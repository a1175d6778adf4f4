import { View } from 'react-native'
import { Button } from '#/components/base/Button'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { type BackgroundName, colorOf, DarkPalette, withOpacity } from '#/design/palettes'
import { FontFamilies, FontSizes, Spacing } from '#/design/tokens'
import { MovingView } from '#/platform/motion'

/** Dims what lies below a dialog; `bottomAligned` puts the content at the bottom. */
export const ModalContainer = styled(View, (_, { bottomAligned }: { bottomAligned?: boolean }) => ({
  flex: 1,
  justifyContent: bottomAligned ? 'flex-end' : 'flex-start',
  backgroundColor: withOpacity(DarkPalette.background.level0, 0.8),
}))

type SectionLook = { background?: BackgroundName; padded?: boolean }

/** A block of a dialog's content. */
export const ModalSection = styled(
  View,
  (palette, { background = 'level0', padded }: SectionLook) => ({
    backgroundColor: colorOf(palette.background, background),
    padding: padded ? Spacing.l : undefined,
  }),
)

/** A block with a line below, for blocks below each other. */
export const PaginatedModalSection = styled(ModalSection, (palette) => ({
  borderBottomWidth: 1,
  borderBottomColor: palette.background.level2,
}))

export const PaginatedModalTitle = styled(Text, {
  textAlign: 'center',
  textTransform: 'uppercase',
  fontFamily: FontFamilies.stratum2Bold,
  fontSize: FontSizes.xl,
})

export const PaginatedModalPageInfo = styled(Text, { textAlign: 'center', marginTop: Spacing.m })

export const PrimaryActionButton = styled(Button, { marginTop: Spacing.xs })

/** Holds a sheet's close button in its top right corner. */
export const NonDismissibleCloseWrapper = styled(View, {
  position: 'absolute',
  top: 0,
  right: 0,
  zIndex: 10,
})

/** Lies over a whole page, for a modal that the page shows over itself. */
export const FloatingModalContainer = styled(View, { position: 'absolute', inset: 0, zIndex: 10 })

/** Fills the screen, and can be moved while it comes into view. */
export const FullScreenModalContainer = styled(MovingView, (palette) => ({
  flex: 1,
  backgroundColor: palette.background.level0,
}))
