import { icon } from '#/design/icons/icon'

export const MilitaryCamp = icon(
  'MilitaryCamp',
  'M3.5 21 14 3M20.5 21 10 3M15.5 21 12 15l-3.5 6M2 21h20',
)
