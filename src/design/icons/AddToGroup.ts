import { icon } from '#/design/icons/icon'

export const AddToGroup = icon(
  'AddToGroup',
  'M16 21v-2a4 4 0 0 0-4-4H6a4 4 0 0 0-4 4v2' +
    'M5 7a4 4 0 1 0 8 0 4 4 0 1 0-8 0m11-3.87a4 4 0 0 1 0 7.75m3 2.62v6m-2.5-3H22',
)
