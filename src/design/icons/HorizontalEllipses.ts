import { icon } from '#/design/icons/icon'

export const HorizontalEllipses = icon(
  'HorizontalEllipses',
  'M11 12a1 1 0 1 0 2 0 1 1 0 1 0 -2 0M18 12a1 1 0 1 0 2 0 1 1 0 1 0 -2 0M4 12a1 1 0 1 0 2 0 1 1 0 1 0 -2 0',
)
