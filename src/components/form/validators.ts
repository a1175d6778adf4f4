import { getIn } from 'final-form'
import {
  BUSINESS_PAGE_PREFIXES,
  type FieldError,
  VALIDATION_TYPES,
  type ValidationError,
  type ValidationType,
} from '#/components/form/errors'
import { now } from '#/core/time'

/** Says what is wrong with a field's value, given the values of the whole form; nothing when valid. */
export type Validator<Value = unknown, Values = object> = (
  value: Value,
  values: Values,
) => FieldError | undefined

type Text = string | null | undefined
type TextValidator = (value: Text) => ValidationError | undefined

/** A rule on texts that accepts an empty one, which is up to `required`. */
const rule = (type: ValidationType, passes: (text: string) => boolean): TextValidator => {
  const error = { type }
  return (value) => (value && !passes(value) ? error : undefined)
}

/** A rule that an empty field breaks too. */
const strictRule = (type: ValidationType, passes: (text: string) => boolean): TextValidator => {
  const error = { type }
  return (value) => (passes(value ?? '') ? undefined : error)
}

const REQUIRED: ValidationError = { type: VALIDATION_TYPES.REQUIRED }

export const required = (value: unknown): ValidationError | undefined => {
  const given = typeof value === 'string' ? value.trim() !== '' : value != null
  return given && !Number.isNaN(value) ? undefined : REQUIRED
}

/** For boxes that must be ticked. */
export const requiredTrue = (value: unknown): ValidationError | undefined =>
  value ? undefined : REQUIRED

const isEmail = (text: string) => /^[a-z0-9._%+-]+@[a-z0-9.-]+\.[a-z]{2,4}$/i.test(text)
export const email = strictRule(VALIDATION_TYPES.EMAIL, isEmail)
export const optionalEmail = rule(VALIDATION_TYPES.EMAIL, isEmail)

export const website = rule(VALIDATION_TYPES.WEBSITE, (text) => {
  const [, address = ''] = /^https?:\/\/(.+)$/.exec(text) ?? []
  const wellFormed = /^(?:[\w().!~*';/?:@&=+$,-]|%[0-9a-f]{2})+$/i.test(address)
  return wellFormed && /.\.[a-z]/i.test(address)
})

export const googleBusinessPageUrlValidator = rule(
  VALIDATION_TYPES.GOOGLE_BUSINESS_PAGE,
  (text) => {
    const address = text.toLowerCase()
    return BUSINESS_PAGE_PREFIXES.some((prefix) => address.startsWith(`https://${prefix}`))
  },
)

/** Optional is its second half: the four digits behind the first five. */
export const optionalZipCode = strictRule(VALIDATION_TYPES.ZIP_CODE, (text) =>
  /^\d{5}(?:[-\s]\d{4})?$/.test(text),
)

export const password = rule(VALIDATION_TYPES.PASSWORD, (text) =>
  [/[a-z]/, /[A-Z]/, /\d/, /[!@#$%^]/].every((part) => part.test(text)),
)
export const lowercaseCharacter = rule(VALIDATION_TYPES.LOWERCASE_CHARACTER, (text) =>
  /[a-z]/.test(text),
)
export const uppercaseCharacter = rule(VALIDATION_TYPES.UPPERCASE_CHARACTER, (text) =>
  /[A-Z]/.test(text),
)
export const specialCharacter = rule(VALIDATION_TYPES.SPECIAL_CHARACTER, (text) =>
  /[!-/:-@[-`{-~]/.test(text),
)
export const numeric = rule(VALIDATION_TYPES.NUMERIC, (text) => /\d/.test(text))
export const numericOnly = rule(VALIDATION_TYPES.NUMERIC_ONLY, (text) => /^\d+$/.test(text))
export const positiveNumber = rule(VALIDATION_TYPES.POSITIVE_NUMBER, (text) => !(Number(text) < 1))
export const alphanumeric = rule(VALIDATION_TYPES.ALPHANUMERIC, (text) => /^\w+$/.test(text))
export const billetCode = rule(VALIDATION_TYPES.BILLET_CODE, (text) =>
  /^.{1,25}$/u.test(text.trim()),
)
export const phoneNumber = rule(VALIDATION_TYPES.PHONE_NUMBER, (text) => /^\d{10}$/.test(text))

/** Whole years since a date, the same in every time zone. A date that is still to come gives 0. */
export function calculateAge(date: Date | string | number, time: number): number {
  const span = new Date(time - new Date(date).getTime())
  return Math.max(0, span.getUTCFullYear() - 1970)
}

export const minAge16 = rule(
  VALIDATION_TYPES.MINIMUM_AGE,
  (text) => !(calculateAge(text, now()) < 16),
)

export const minLength = (least: number): TextValidator => {
  const error = { type: VALIDATION_TYPES.MIN_LENGTH, value: least }
  return (value) => (value && value.length < least ? error : undefined)
}

const noLongerThan = (type: ValidationType, most: number): TextValidator => {
  const error = { type, value: most }
  return (value) => (value && value.length > most ? error : undefined)
}
export const maxLength = (most: number) => noLongerThan(VALIDATION_TYPES.MAX_LENGTH, most)
export const maxCharacterLimit = (most: number) =>
  noLongerThan(VALIDATION_TYPES.OVER_CHARACTER_LIMIT, most)

export const matches =
  (source: unknown) =>
  (value: unknown): ValidationError | undefined =>
    value && value === source
      ? undefined
      : { type: VALIDATION_TYPES.MATCHES, value: { source, value } }

export const notMatches =
  (source: unknown) =>
  (value: unknown): ValidationError | undefined =>
    value && value !== source
      ? undefined
      : { type: VALIDATION_TYPES.NOT_MATCHES, value: { source, value } }

export const fromArray =
  (list: readonly unknown[]) =>
  (value: unknown): ValidationError | undefined =>
    !value || list.includes(value) ? undefined : { type: VALIDATION_TYPES.FROM_ARRAY, value }

/** No two entries of the form's list may agree in this field; every entry then shows the error. */
export const uniqueWithinFieldArray =
  (list: string, key: string) =>
  (_: unknown, values: object): ValidationError | undefined => {
    const entries: readonly (Record<string, unknown> | undefined)[] = getIn(values, list) ?? []
    const different = new Set(entries.map((entry) => entry?.[key]))
    return different.size < entries.length ? { type: VALIDATION_TYPES.UNIQUE } : undefined
  }

/** Runs the validators in order and returns the first error. */
export const composeValidators =
  <Value, Values = object>(...validators: Validator<Value, Values>[]): Validator<Value, Values> =>
  (value, values) => {
    for (const validate of validators) {
      const error = validate(value, values)
      if (error) return error
    }
  }

const passwordRules = [
  minLength(8),
  lowercaseCharacter,
  uppercaseCharacter,
  specialCharacter,
  numeric,
]

/** The rules of a new password, all that fail: the password box shows a marker for each. */
export const createAccountPassword = (value: Text): ValidationError[] | undefined => {
  const errors = passwordRules.flatMap((validate) => validate(value) ?? [])
  return errors.length ? errors : undefined
}

/** A score from 0, without an upper bound: long passwords and digits make it grow. */
export function determinePasswordStrength(text: Text): number {
  if (!text || text.length < 8) return 0
  const digits = text.match(/\d/g)?.length ?? 0
  return 30 + 5 * (text.length - 8) + 5 * digits
}
