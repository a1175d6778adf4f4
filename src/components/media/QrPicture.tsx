import encodeQR from 'qr'
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { Path, Svg } from '#/platform/svg'

const QR_CODE_LOGO_SIZE = 26
const QR_CODE_LOGO_MARGIN = Spacing.s
const QR_CODE_LOGO_BORDER_RADIUS = Spacing.xs

type QrPictureProps = {
  /** What a camera reads. */
  value: string
  /** Width and height. */
  size: number
  color?: string
  /** A picture for the centre, on a square of the code's colour. */
  logo?: ImageSourcePropType
  accessibilityLabel?: string
}

/** A text or an address for the cameras of others. */
export function QrPicture({
  value,
  size,
  color = LightPalette.text.contrast,
  logo,
  accessibilityLabel = 'QR Code',
}: QrPictureProps) {
  // The page around it makes up for most of the clear edge that cameras need. A logo covers dots that
  // a higher error correction restores.
  const rows = encodeQR(value, 'raw', { border: 1, ecc: logo ? 'quartile' : 'medium' })
  const dots = rows.map((row, y) =>
    row.map((dark, x) => (dark ? `M${x} ${y}h1v1h-1z` : '')).join(''),
  )
  return (
    <View style={{ width: size, height: size }}>
      <Svg
        width={size}
        height={size}
        viewBox={`0 0 ${rows.length} ${rows.length}`}
        accessibilityRole="image"
        accessibilityLabel={accessibilityLabel}
      >
        <Path d={dots.join('')} fill={color} />
      </Svg>
      {logo ? (
        <View style={styles.center}>
          <View style={styles.clearing}>
            <View style={[styles.ground, { backgroundColor: color }]}>
              <Image source={logo} style={styles.logo} resizeMode="contain" />
            </View>
          </View>
        </View>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  center: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  clearing: { padding: QR_CODE_LOGO_MARGIN / 2, backgroundColor: LightPalette.background.level0 },
  ground: { padding: QR_CODE_LOGO_MARGIN / 2, borderRadius: QR_CODE_LOGO_BORDER_RADIUS },
  logo: { width: QR_CODE_LOGO_SIZE, height: QR_CODE_LOGO_SIZE },
})
