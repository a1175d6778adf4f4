/*
 * Strokes an eye, then adds the slash as a filled bar with rounded ends.
 */
import { icon, line, solid } from '#/design/icons/icon'

export const Hide = icon('SvgHide', [
  line(
    'M1 12c2.4-5 6.4-8 11-8s8.6 3 11 8c-2.4 5-6.4 8-11 8s-8.6-3-11-8m7.75 0a3.25 3.25 0 1 0 6.5 0 3.25 3.25 0 1 0-6.5 0',
    { width: 2 },
  ),
  solid('m3.2 1.8 19 19a1 1 0 0 1-1.4 1.4l-19-19a1 1 0 0 1 1.4-1.4'),
])
