/*
 * Draws a graduation cap: flat diamond top, tassel line, then the curved base.
 */
import { icon } from '#/design/icons/icon'

export const UtilityLearn = icon(
  'UtilityLearn',
  'M21.42 10.92a1 1 0 0 0-.02-1.84l-8.57-3.9a2 2 0 0 0-1.66 0L2.6 9.08a1 1 0 0 0 0 1.83l8.57 3.91a2 2 0 0 0 1.66 0z' +
    'M22 10v6M6 12.5V16a6 3 0 0 0 12 0v-3.5',
)
