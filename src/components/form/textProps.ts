import { firstDigits } from '#/components/form/digits'
import { MAX_LENGTH } from '#/components/form/limits'

/** For the name of a person, which iPhones would correct when its field loses the focus. */
export const NAME = { autoCorrect: false, maxLength: MAX_LENGTH.STANDARD } as const

/** For other people's data: phones would offer the owner's own name, number and address. */
export const OF_ANOTHER_PERSON = { autoComplete: 'off', textContentType: 'none' } as const

export const ZIP_CODE = { parse: firstDigits(5) } as const
