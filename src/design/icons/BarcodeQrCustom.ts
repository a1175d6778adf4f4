/*
 * Draws a QR symbol with three rounded 6-unit squares and a few marks, leaving the bottom-right
 * corner to a pencil.
 */
import { icon } from '#/design/icons/icon'

export const BarcodeQrCustom = icon(
  'BarcodeQrCustom',
  'M4 3h4a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1V4a1 1 0 0 1 1-1m12 0h4a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1h-4a1 1 0 0 1-1-1V4a1 1 0 0 1 1-1' +
    'M4 15h4a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1v-4a1 1 0 0 1 1-1m8-12v5m-9 4h5m4 0z' +
    'M12 21v-.01m6.4-8.39a2.12 2.12 0 0 1 3 3L16 21l-4 1 1-4z',
)
