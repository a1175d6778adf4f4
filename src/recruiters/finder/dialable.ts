import { cleanPhoneNumber } from '#/core/utils/format'

/** A number as phones dial it. Without its plus, a number from overseas would be a wrong one. */
export const dialable = (number: string) =>
  (/^\D*\+/.test(number) ? '+' : '') + cleanPhoneNumber(number)
