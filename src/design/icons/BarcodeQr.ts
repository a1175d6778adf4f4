/*
 * Draws a QR symbol from three rounded corner squares plus loose marks; its zero-length segments
 * show as dots under round caps.
 */
import { icon } from '#/design/icons/icon'

export const BarcodeQr = icon(
  'BarcodeQr',
  'M4 3h3a1 1 0 0 1 1 1v3a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1V4a1 1 0 0 1 1-1m13 0h3a1 1 0 0 1 1 1v3a1 1 0 0 1-1 1h-3a1 1 0 0 1-1-1V4a1 1 0 0 1 1-1' +
    'M4 16h3a1 1 0 0 1 1 1v3a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1v-3a1 1 0 0 1 1-1m17 0h-3a2 2 0 0 0-2 2v3m5 0v.01' +
    'M12 7v3a2 2 0 0 1-2 2H7m-4 0zM12 3zM12 16v.01M16 12h1m4 0zM12 21v-1',
)
