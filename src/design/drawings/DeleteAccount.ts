import { icon } from '#/design/icons/icon'

export const DeleteAccount = icon(
  'DeleteAccount',
  'm16.5 16.5 5 5M2 21a8 8 0 0 1 11.53-7.18m7.97 2.68-5 5' + 'M5 8a5 5 0 1 0 10 0A5 5 0 1 0 5 8',
)
