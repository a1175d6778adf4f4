import { formatTime, insertDash } from '#/core/utils/format'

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
  ['', '00:00'],
  ['930', '09:30'],
  ['9:30', '09:30'],
  ['123456', '12:34'],
])('reads %s as the time %s', (text, expected) => {
  expect(formatTime(text)).toBe(expected)
})
