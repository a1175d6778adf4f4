import { icon } from '#/design/icons/icon'

export const CWarning = icon(
  'CWarning',
  'M2 12a10 10 0 1 0 20 0 10 10 0 1 0 -20 0M12 8 12 12M12 16 12.01 16',
)
