import { icon } from '#/design/icons/icon'

export const HorizontalEllipses = icon(
  'HorizontalEllipses',
  'M11 12a1 1 0 1 0 2 0 1 1 0 1 0-2 0m7 0a1 1 0 1 0 2 0 1 1 0 1 0-2 0' +
    'M4 12a1 1 0 1 0 2 0 1 1 0 1 0-2 0',
)
