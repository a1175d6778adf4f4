/*
 * Strokes a calendar whose frame stops short of the clock at its lower right corner.
 */
import { icon } from '#/design/icons/icon'

export const UtilityTime = icon(
  'UtilityTime',
  'M16 2v3m1 10.5v1.7l1 .63m3-8.9V5a2 2 0 0 0-2-2H5a2 2 0 0 0-2 2v14a2 2 0 0 0 2 2h3.94' +
    'M3 9h9.87M8 2v3m4 12a5 5 0 1 0 10 0 5 5 0 1 0-10 0',
)
