import { icon } from '#/design/icons/icon'

export const IcControlPoint = icon(
  'IcControlPoint',
  'M2 12a10 10 0 1 0 20 0 10 10 0 1 0 -20 0M8 12h8M12 8v8',
)
