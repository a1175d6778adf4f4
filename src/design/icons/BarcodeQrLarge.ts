/*
 * Draws a dense QR symbol as one filled shape.
 */
import { icon, solid } from '#/design/icons/icon'

/**
 * Inner squares wind against the outer ones, so a 7-unit square with a 4-unit hole leaves a
 * 1.5-unit frame around its core.
 */
export const BarcodeQrLarge = icon('BarcodeQrLarge', [
  solid(
    'M3 3h7v7H3zm1.5 1.5v4h4v-4zm1.2 1.2h1.6v1.6H5.7z' +
      'M14 3h7v7h-7zm1.5 1.5v4h4v-4zm1.2 1.2h1.6v1.6h-1.6z' +
      'M3 14h7v7H3zm1.5 1.5v4h4v-4zm1.2 1.2h1.6v1.6H5.7z' +
      'M11.3 3h1.4v1.4h-1.4zm0 2.8h1.4v1.4h-1.4zm0 2.8h1.4V10h-1.4z' +
      'M3 11.3h1.4v1.4H3zm2.8 0h1.4v1.4H5.8zm5.5 0h1.4v1.4h-1.4zm2.7 1.3h1.4V14H14zm2.8-1.3h1.4v1.4h-1.4zm2.8 1.3H21V14h-1.4zm-8.3 1.6h1.4v1.4h-1.4z' +
      'M14 16h1.4v1.4H14zm-2.7 1h1.4v1.4h-1.4zm5.5-2.8h1.4v1.4h-1.4zm2.8 1.8H21v1.4h-1.4zm-8.3 3.6h1.4V21h-1.4zm2.7 0h1.4V21H14zm2.8-1.6h1.4v1.4h-1.4zm2.8 1.6H21V21h-1.4z',
  ),
])
