import { icon } from '#/design/icons/icon'

export const VerticalEllipses = icon(
  'VerticalEllipses',
  'M11 12a1 1 0 1 0 2 0 1 1 0 1 0-2 0m0-7a1 1 0 1 0 2 0 1 1 0 1 0-2 0m0 14a1 1 0 1 0 2 0 1 1 0 1 0-2 0',
)
