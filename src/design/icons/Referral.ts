import { icon } from '#/design/icons/icon'

export const Referral = icon(
  'Referral',
  'M19 16l-3 3M2 21a8 8 0 0 1 12.664-6.5M22 19h-6l3 3M5 8a5 5 0 1 0 10 0 5 5 0 1 0 -10 0',
)
