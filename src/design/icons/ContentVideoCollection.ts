import { icon } from '#/design/icons/icon'

export const ContentVideoCollection = icon(
  'ContentVideoCollection',
  'M21 5H3M10 12H3M10 19H3M15 12.003a1 1 0 0 1 1.517-.859l4.997 2.997a1 1 0 0 1 0 1.718l-4.997 2.997a1 1 0 0 1-1.517-.86z',
)
