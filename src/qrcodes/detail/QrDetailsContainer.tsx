/*
 * Supplies the scrolling ground and section spacing of the details page, and the edit button for
 * its header.
 */
import { View } from 'react-native'
import { Button } from '#/components/base/Button'
import { styled } from '#/components/base/styled'
import { PageScroll } from '#/components/layout/PageScroll'
import { Edit } from '#/design/icons/Edit'
import { DarkPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'

/**
 * Fills the space left over, so a button placed after it stays below the scrolling part.
 */
export const QrDetailsContainer = styled(PageScroll, (palette) => ({
  flex: 1,
  backgroundColor: palette.background.level0,
}))

/**
 * The vertical margin separates the sections as a group from what surrounds them.
 */
export const QrDetailsSections = styled(View, { marginVertical: Spacing.m })

/** Shown in the header. */
export const EditQrCodeButton = ({ onPress }: { onPress: () => void }) => (
  <Button
    appearance="rectangle"
    variant="ghost"
    width={60}
    height={60}
    accessibilityLabel="Edit QR Code Button"
    onPress={onPress}
  >
    <Edit size={20} color={DarkPalette.text.default} />
  </Button>
)
