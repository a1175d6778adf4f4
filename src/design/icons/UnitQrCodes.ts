/*
 * Splits a QR symbol into three layers so the left squares carry their own unless colours.
 * Reversed inner squares leave 3-unit frames.
 */
import { icon, solid } from '#/design/icons/icon'

export const UnitQrCodes = icon(
  'SvgUnitQrCodes',
  [
    solid('M2 2h12v12H2zm3 3v6h6V5z', { unless: '#C64B4B' }),
    solid('M2 20h12v12H2zm3 3v6h6v-6z', { unless: '#B3B3B3' }),
    solid(
      'M20 2h12v12H20zm3 3v6h6V5zm-3 15h3v3h-3zm6 0h3v3h-3zm-3 3h3v3h-3zm6 0h3v3h-3zm-9 3h3v3h-3zm6 0h3v3h-3zm-3 3h3v3h-3zm6 0h3v3h-3z',
      { unless: '#212121' },
    ),
  ],
  { grid: [34, 34] },
)
