import { formatPhoneNumber, formatTime, insertDash } from '#/core/utils/format'

it.each([
  ['123456789012', [4, 8], '1234-5678-9012'],
  ['12345678', [4, 8], '1234-5678'],
  ['1234567890', [3, 6], '123-456-7890'],
  ['123', [3, 6], '123'],
  [undefined, [3], ''],
])('puts dashes into %s at %s', (text, positions, expected) => {
  expect(insertDash(text, ...positions)).toBe(expected)
})

it.each([
  ['2105550134', '210-555-0134'],
  ['(614) 555-2143', '(614) 555-2143'],
  ['16145552143', '16145552143'],
  [undefined, ''],
])('shows the phone number %s as %s', (number, expected) => {
  expect(formatPhoneNumber(number)).toBe(expected)
})

it.each([
  ['', '00:00'],
  ['930', '09:30'],
  ['9:30', '09:30'],
  ['123456', '12:34'],
])('reads %s as the time %s', (text, expected) => {
  expect(formatTime(text)).toBe(expected)
})
