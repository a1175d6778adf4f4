export const VALIDATION_TYPES = {
  REQUIRED: 'required',
  LOWERCASE_CHARACTER: 'lowercaseCharacter',
  UPPERCASE_CHARACTER: 'uppercaseCharacter',
  SPECIAL_CHARACTER: 'specialCharacter',
  NUMERIC: 'numeric',
  NUMERIC_ONLY: 'numericOnly',
  POSITIVE_NUMBER: 'positiveNumber',
  MIN_LENGTH: 'minLength',
  MAX_LENGTH: 'maxLength',
  OVER_CHARACTER_LIMIT: 'overCharacterLimit',
  EMAIL: 'email',
  ZIP_CODE: 'zipCode',
  PASSWORD: 'password',
  PHONE_NUMBER: 'phoneNumber',
  MATCHES: 'matches',
  NOT_MATCHES: 'notMatches',
  ALPHANUMERIC: 'alphanumeric',
  BILLET_CODE: 'billetCode',
  FROM_ARRAY: 'fromArray',
  WEBSITE: 'website',
  GOOGLE_BUSINESS_PAGE: 'googleBusinessPage',
  DATE_ORDER: 'dateOrder',
  STREET_ADDRESS: 'streetAddress',
  MINIMUM_AGE: 'minimumAge',
  UNIQUE: 'unique',
} as const

export type ValidationType = (typeof VALIDATION_TYPES)[keyof typeof VALIDATION_TYPES]

export type ValidationError = {
  readonly type: ValidationType
  /** The limit that was missed, or what was compared. */
  readonly value?: unknown
  /** The field whose date has to be the later one. */
  readonly endDateFieldName?: string
}

/** What a field holds as its error: most rules give one, the rules of a new password all that fail. */
export type FieldError = ValidationError | readonly ValidationError[]

/** Short links to business pages begin with one of these, behind "https://". */
export const BUSINESS_PAGE_PREFIXES = ['g.page/', 'goo.gl/', 'maps.app.goo.gl/'] as const

const messages: Record<ValidationType, (label: string, error: ValidationError) => string> = {
  required: (label) => `${label} is required`,
  minLength: (label, { value }) => `${label} must be at least ${value} characters`,
  maxLength: (label, { value }) => `${label} must be less than ${value} characters`,
  overCharacterLimit: (label) => `${label} over character limit`,
  email: (label) => `${label} is not valid`,
  zipCode: (label) => `${label} is not valid`,
  password: (label) => `${label} must contain 1 lower, 1 upper, 1 [!@#$%^], and 1 number`,
  lowercaseCharacter: (label) => `${label} must contain 1 lowercase character`,
  uppercaseCharacter: (label) => `${label} must contain 1 uppercase character`,
  specialCharacter: (label) => `${label} must contain 1 special character`,
  numeric: (label) => `${label} must contain 1 number`,
  numericOnly: (label) => `${label} must only contain numeric characters`,
  positiveNumber: (label) => `${label} must contain a positive number`,
  phoneNumber: (label) => `${label} must be a 10 digit phone number`,
  matches: (label) => `${label} does not match`,
  notMatches: (label) => `${label} must not match old password`,
  alphanumeric: (label) => `${label} cannot contain non-alphanumeric characters`,
  billetCode: (label) => `${label} cannot be longer than 25 characters`,
  fromArray: (label) => `${label} is not valid`,
  website: (label) => `${label} is not valid`,
  googleBusinessPage: () => `Must start with ${BUSINESS_PAGE_PREFIXES.join(' or ')}`,
  dateOrder: (label, { endDateFieldName }) => `${label} must be before ${endDateFieldName}`,
  streetAddress: (label) => `${label} must be a valid street address`,
  minimumAge: () => 'Must be at least 16 years old',
  unique: () => 'Must be unique',
}

/** What the user reads about an error of the field with this label; nothing about an unknown one. */
export function getErrorMessage(label: string, error: ValidationError): string {
  return Object.hasOwn(messages, error.type) ? messages[error.type](label, error) : ''
}

/** The error of a field that shows only one. */
export function firstError(error: FieldError | null | undefined): ValidationError | undefined {
  return (Array.isArray(error) ? error[0] : error) ?? undefined
}
