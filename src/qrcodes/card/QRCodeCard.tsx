/*
 * Draws a link's QR code under an optional heading and description, on a card that stays light in
 * either theme. The header reports its width on layout, measure turns that into a code size and
 * puts it in the store, and the selector brings it back for the next render. Because the size is
 * shared through the store, a later card can draw its code before its own layout has run.
 */
import { type ImageSourcePropType, type LayoutChangeEvent, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { QrPicture } from '#/components/media/QrPicture'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { BorderRadius, Spacing } from '#/design/tokens'
import { qrCodeActions, selectQRCodeSize } from '#/qrcodes/slice'

/**
 * The dark palette gives contrast on a light ground, so whatever draws a code in this colour must
 * keep the ground behind it light.
 */
export const QR_CODE_COLOR = DarkPalette.background.level1

type QRCodeCardProps = {
  /** The link that the code holds. */
  url: string | undefined
  header?: string
  headerBackgroundColor?: string
  headerTextColor?: string
  description?: string
  /** The side of the code. Without it the code is as wide as the card that was measured last. */
  fixedQrSize?: number
  /** A picture for the centre of the code. */
  logo?: ImageSourcePropType
}

/** A white card with the code of a link under a heading. */
export function QRCodeCard({
  url,
  header,
  headerBackgroundColor,
  headerTextColor,
  description,
  fixedQrSize,
  logo,
}: QRCodeCardProps) {
  const dispatch = useDispatch()
  const measuredSize = useSelector(selectQRCodeSize)
  // A fixed size of 0 counts as none and falls back to the measured size. While that is 0 too, the
  // block around the code is left out.
  const size = fixedQrSize || measuredSize

  function measure({ nativeEvent }: LayoutChangeEvent) {
    // The header spans the card, so its width less the container's padding on both sides is the
    // room for the code. This must change together with paddingHorizontal in
    // CustomQRCodeContainer.
    const qrCodeSize = nativeEvent.layout.width - 2 * Spacing.l
    dispatch({ type: qrCodeActions.SET_QR_CODE_SIZE, qrCodeSize })
  }

  return (
    <QRCodeCardContainer testID="qrCodeCard">
      <QRCodeCardHeader onLayout={measure} style={{ backgroundColor: headerBackgroundColor }}>
        {header ? (
          <CenteredText
            accessibilityLabel="Header"
            weight="heading"
            scale="l"
            style={{ color: headerTextColor }}
          >
            {header}
          </CenteredText>
        ) : null}
        {description ? (
          <CenteredText
            accessibilityLabel="Description"
            weight="subheading"
            style={{ color: headerTextColor, marginTop: Spacing.m }}
          >
            {description}
          </CenteredText>
        ) : null}
      </QRCodeCardHeader>
      {size > 0 ? (
        <CustomQRCodeContainer>
          <QRCodeContainer role="group" accessibilityLabel="QRCode" style={{ minHeight: size }}>
            {url ? <QrPicture value={url} size={size} color={QR_CODE_COLOR} logo={logo} /> : null}
          </QRCodeContainer>
        </CustomQRCodeContainer>
      ) : null}
    </QRCodeCardContainer>
  )
}

/**
 * Hidden overflow clips the header's coloured background to the rounded corners.
 */
const QRCodeCardContainer = styled(View, {
  margin: Spacing.s,
  backgroundColor: LightPalette.background.level0,
  borderRadius: BorderRadius,
  overflow: 'hidden',
})

const QRCodeCardHeader = styled(View, { padding: Spacing.xxs, alignItems: 'center' })

const CustomQRCodeContainer = styled(View, {
  paddingHorizontal: Spacing.l,
  paddingTop: Spacing.l,
  paddingBottom: Spacing.m,
})

const QRCodeContainer = styled(View, { alignItems: 'center', overflow: 'hidden' })

const CenteredText = styled(Text, { textAlign: 'center' })
