import { icon } from '#/design/icons/icon'

export const VerticalEllipses = icon(
  'VerticalEllipses',
  'M11 12a1 1 0 1 0 2 0 1 1 0 1 0 -2 0M11 5a1 1 0 1 0 2 0 1 1 0 1 0 -2 0M11 19a1 1 0 1 0 2 0 1 1 0 1 0 -2 0',
)
