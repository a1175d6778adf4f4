/*
 * Strokes a sharp-cornered camera body and a round lens in fixed grey.
 */
import { icon, line } from '#/design/icons/icon'

export const SimpleCamera = icon('SvgSimpleCamera', [
  line(
    'M2.75 7.25h4l2-3h6.5l2 3h4v12.5H2.75z' +
      'M8.25 13a3.75 3.75 0 1 0 7.5 0 3.75 3.75 0 1 0-7.5 0',
    { color: '#49515B', square: true },
  ),
])
