import { icon } from '#/design/icons/icon'

export const ConnectionRequest = icon(
  'ConnectionRequest',
  'M19.99 21H20M20 17.5c.5-1 2-1 2-2.5a2 2 0 0 0-2-2 2.5 2.5 0 0 0-2 1M3 21a8 8 0 0 1 11.021-7.408M6 8a5 5 0 1 0 10 0 5 5 0 1 0 -10 0',
)
