import { icon } from '#/design/icons/icon'

export const AddToGroup = icon(
  'AddToGroup',
  'M2 21v-2a4 4 0 0 1 4-4h5.5M5 7a4 4 0 1 0 8 0 4 4 0 1 0-8 0' +
    'M16 3.13a4 4 0 0 1 0 7.74M19 15v6m3-3h-6',
)
