/*
 * Fixes the length and the dash positions of a connection code, with a check that looks at length
 * alone and a grouped form for display.
 */
import type { DigitPattern } from '#/components/form/digits'

export const CONNECTION_CODE: DigitPattern = { length: 12, dashes: [4, 8] }

const { length } = CONNECTION_CODE

export const isCompleteCode = (code: string | null | undefined): code is string =>
  code?.length === length

/** 3100-4420-0103; anything but a complete code stays as it is. */
export const formatConnectCode = (code: string | null | undefined) =>
  isCompleteCode(code) ? `${code.slice(0, 4)}-${code.slice(4, 8)}-${code.slice(8)}` : (code ?? '')
