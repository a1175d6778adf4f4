import { type FieldError, getErrorMessage, type ValidationError } from '#/components/form/errors'
import {
  alphanumeric,
  billetCode,
  calculateAge,
  composeValidators,
  createAccountPassword,
  determinePasswordStrength,
  email,
  fromArray,
  googleBusinessPageUrlValidator,
  lowercaseCharacter,
  matches,
  maxCharacterLimit,
  maxLength,
  minAge16,
  minLength,
  notMatches,
  numeric,
  numericOnly,
  optionalEmail,
  optionalZipCode,
  password,
  phoneNumber,
  positiveNumber,
  required,
  requiredTrue,
  specialCharacter,
  uniqueWithinFieldArray,
  uppercaseCharacter,
  website,
} from '#/components/form/validators'

const DAY = 86_400_000
const daysAgo = (days: number) => new Date(Date.now() - days * DAY).toISOString()
const birthday = (age: number, shift: number) => {
  const date = new Date()
  date.setUTCFullYear(date.getUTCFullYear() - age)
  return new Date(date.getTime() + shift * DAY).toISOString()
}

type Case = [name: string, validate: (value: never) => unknown, good: unknown[], bad: unknown[]]

test.each<Case>([
  ['required', required, ['a', 0, false, []], ['', ' \n', undefined, null, Number.NaN]],
  ['requiredTrue', requiredTrue, [true, 'yes'], [false, '', undefined, 0]],
  [
    'email',
    email,
    ['ann@mail.example.org', 'A.B_c%+-9@X.COM', 'a@b.info'],
    [
      '',
      undefined,
      'a@b',
      'a@b.c',
      'a@b.museum',
      ' a@b.org',
      'a b@c.org',
      'a@b.org\n',
      'a@b_c.org',
    ],
  ],
  ['optionalEmail', optionalEmail, ['', undefined, 'a@b.org'], ['ann@']],
  [
    'website',
    website,
    ['', 'http://a.org', 'https://a.org/x?y=1&z=%2F', 'https://user@host.b'],
    [
      'HTTPS://a.org',
      'httpS://a.org',
      'a.org',
      'https://localhost',
      'https://10.0.0.1',
      'https://.org',
      'https://a.org/50%',
      'https://a.org/%zz',
      'https://a.org/a b',
      'https://a.org/#top',
    ],
  ],
  [
    'googleBusinessPageUrlValidator',
    googleBusinessPageUrlValidator,
    ['', 'https://g.page/shop', 'HTTPS://Goo.gl/maps/1'],
    ['http://g.page/shop', 'https://g.page', 'https://example.org/g.page/'],
  ],
  [
    'optionalZipCode',
    optionalZipCode,
    ['12345', '12345-6789', '12345 6789'],
    ['', undefined, '1234', '123456', '12345-678', '12345--6789', '123456789'],
  ],
  ['password', password, ['', 'aB3$'], ['aB3', 'ab3$', 'AB3$', 'aBc$', 'aB3&']],
  ['lowercaseCharacter', lowercaseCharacter, ['', 'ABc'], ['ABÇç']],
  ['uppercaseCharacter', uppercaseCharacter, ['', 'abC'], ['abcÄ']],
  ['numeric', numeric, ['', 'a1'], ['abc', '٣']],
  ['specialCharacter', specialCharacter, ['', ...'!/:@[`{~_'], ['aB3 ', 'é']],
  ['numericOnly', numericOnly, ['', '007'], ['1 2', '1a', '-1']],
  ['positiveNumber', positiveNumber, ['', '1', 'abc'], ['0', '-3', '0.5', '  ']],
  ['alphanumeric', alphanumeric, ['', 'aZ_9'], ['a-b', 'a b', 'ä']],
  [
    'billetCode',
    billetCode,
    ['', '  13BA5  ', 'x'.repeat(25), '𝒳'.repeat(25)],
    ['  ', 'x'.repeat(26), 'a\nb'],
  ],
  ['phoneNumber', phoneNumber, ['', '5551234567'], ['555123456', '15551234567', '555-123-45']],
  [
    'minAge16',
    minAge16,
    ['', 'no date', birthday(16, -1), birthday(70, 0)],
    [birthday(16, 1), daysAgo(0), daysAgo(-20 * 365)],
  ],
  ['minLength', minLength(3), ['', 'abc'], ['ab']],
  ['maxLength', maxLength(200), ['', 'x'.repeat(200)], ['x'.repeat(201)]],
  ['maxCharacterLimit', maxCharacterLimit(2), ['', 'ab'], ['abc']],
  ['matches', matches('secret'), ['secret'], ['', undefined, 'Secret']],
  ['matches nothing', matches(''), [], ['']],
  ['notMatches', notMatches('secret'), ['other'], ['', undefined, 'secret']],
  ['fromArray', fromArray(['a', 'b']), ['', 'a'], ['c']],
])('%s', (_, validate, good, bad) => {
  const check = validate as (value: unknown) => unknown
  expect(good.filter((value) => check(value) !== undefined)).toEqual([])
  expect(bad.filter((value) => check(value) === undefined)).toEqual([])
})

test('entries of a list must differ in their key', () => {
  const validate = uniqueWithinFieldArray('documents', 'title')
  expect(validate('a', { documents: [{ title: 'a' }, { title: 'b' }, {}] })).toBeUndefined()
  expect(validate('a', { documents: [{ title: 'a' }, undefined, {}] })).toEqual({ type: 'unique' })
  expect(validate('a', {})).toBeUndefined()
})

test('stops at the first rule that fails', () => {
  const later = jest.fn()
  expect(composeValidators(required, later)('', {})).toEqual({ type: 'required' })
  expect(later).not.toHaveBeenCalled()
  expect(composeValidators(required, minLength(2))('ab', {})).toBeUndefined()
})

test('a new password names every rule that it breaks', () => {
  expect(createAccountPassword('')).toBeUndefined()
  expect(createAccountPassword('Passw0rd!')).toBeUndefined()
  expect(createAccountPassword('abc')).toEqual([
    { type: 'minLength', value: 8 },
    { type: 'uppercaseCharacter' },
    { type: 'specialCharacter' },
    { type: 'numeric' },
  ])
})

test('age counts whole years and never a future date', () => {
  expect(calculateAge(birthday(30, -2), Date.now())).toBe(30)
  expect(calculateAge(birthday(30, 2), Date.now())).toBe(29)
  expect(calculateAge(daysAgo(-1), Date.now())).toBe(0)
  expect(calculateAge(daysAgo(-20 * 365.25), Date.now())).toBe(0)
})

test('password strength', () => {
  const scores = ['', 'abcdefg', 'abcdefgh', 'abcdefg1', 'abcdefghi123'].map(
    determinePasswordStrength,
  )
  expect(scores).toEqual([0, 0, 30, 35, 65])
})

test.each<[FieldError, string]>([
  [{ type: 'required' }, 'Name is required'],
  [{ type: 'minLength', value: 8 }, 'Name must be at least 8 characters'],
  [{ type: 'maxLength', value: 200 }, 'Name must be less than 200 characters'],
  [{ type: 'overCharacterLimit', value: 9 }, 'Name over character limit'],
  [{ type: 'email' }, 'Name is not valid'],
  [{ type: 'password' }, 'Name must contain 1 lower, 1 upper, 1 [!@#$%^], and 1 number'],
  [{ type: 'notMatches' }, 'Name must not match old password'],
  [{ type: 'dateOrder', endDateFieldName: 'End Date' }, 'Name must be before End Date'],
  [{ type: 'googleBusinessPage' }, 'Must start with g.page/ or goo.gl/ or maps.app.goo.gl/'],
  [{ type: 'minimumAge' }, 'Must be at least 16 years old'],
  [{ type: 'unique' }, 'Must be unique'],
  [{ type: 'toString' } as unknown as ValidationError, ''],
])('%j reads "%s"', (error, message) => {
  expect(getErrorMessage('Name', error as ValidationError)).toBe(message)
})
