import { icon } from '#/design/icons/icon'

export const AddToGroup = icon(
  'AddToGroup',
  'M17 21v-1a2 2 0 0 0-2-2H9a2 2 0 0 0-2 2v1M19 10h1a2 2 0 0 1 2 2v1M5 10H4a2 2 0 0 0-2 2v1M9 11a3 3 0 1 0 6 0 3 3 0 1 0 -6 0M16 4a2 2 0 1 0 4 0 2 2 0 1 0 -4 0M4 4a2 2 0 1 0 4 0 2 2 0 1 0 -4 0',
)
