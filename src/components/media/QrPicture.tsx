import encodeQR from 'qr'
import { LightPalette } from '#/design/palettes'
import { Path, Svg } from '#/platform/svg'

type QrPictureProps = {
  /** What a camera reads. */
  value: string
  /** Width and height. */
  size: number
  color?: string
  accessibilityLabel?: string
}

/** A text or an address for the cameras of others. */
export function QrPicture({
  value,
  size,
  color = LightPalette.text.contrast,
  accessibilityLabel = 'QR Code',
}: QrPictureProps) {
  // The page around it makes up for most of the clear edge that cameras need.
  const rows = encodeQR(value, 'raw', { border: 1 })
  const dots = rows.map((row, y) =>
    row.map((dark, x) => (dark ? `M${x} ${y}h1v1h-1z` : '')).join(''),
  )
  return (
    <Svg
      width={size}
      height={size}
      viewBox={`0 0 ${rows.length} ${rows.length}`}
      accessibilityRole="image"
      accessibilityLabel={accessibilityLabel}
    >
      <Path d={dots.join('')} fill={color} />
    </Svg>
  )
}
