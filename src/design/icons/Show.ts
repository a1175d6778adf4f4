/*
 * Strokes the same eye as Hide, moved up 3 units to suit the 18-unit height.
 */
import { icon, line } from '#/design/icons/icon'

export const Show = icon(
  'SvgShow',
  [
    line(
      'M1 9c2.4-5 6.4-8 11-8s8.6 3 11 8c-2.4 5-6.4 8-11 8S3.4 14 1 9m7.75 0a3.25 3.25 0 1 0 6.5 0 3.25 3.25 0 1 0-6.5 0',
      { width: 2 },
    ),
  ],
  { grid: [24, 18] },
)
