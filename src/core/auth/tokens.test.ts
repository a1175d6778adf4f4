/*
 * Checks how tokens are decoded, judged valid and used to estimate the service's clock, including
 * malformed input of many kinds.
 */
import { clockOffsetFrom, isTokenValid, userIdOf } from '#/core/auth/tokens'
import { token } from '#/testing/token'

/**
 * Only the middle part is ever decoded, so "h" and "s" can stand for the header and signature.
 */
const encoded = (claims: unknown) => `h.${btoa(JSON.stringify(claims))}.s`

// In the last case the two escapes are the UTF-8 bytes of "ë", since `btoa` takes one byte per
// letter.
test.each([
  ['with an hour left', token(3600), true],
  ['that expires now', token(0.5), true],
  ['that expired a second ago', token(-1), false],
  ['without an expiry', token(0, { exp: undefined }), true],
  ['that is not valid yet', token(60, { nbf: 4e9 }), false],
  ['with letters beyond ASCII', `h.${btoa('{"id":"Zo\u00c3\u00ab"}')}.s`, true],
])('a token %s: %s', (_, given, expected) => {
  expect(isTokenValid(given)).toBe(expected)
})

// The last column is the expected offset in seconds. A token backdated by a day is still within
// its life, so without `iat` it gives 0; one from two years behind has already expired by the
// device's clock, so its `nbf` counts.
test.each([
  ['dated at its issue, an hour ahead', { nbf: 3600 }, 3600],
  ['dated at its issue, two years behind', { nbf: -6e7 }, -6e7],
  ['backdated by a day', { nbf: -86_400 }, 0],
  ['backdated by a day, with the time of its issue', { nbf: -86_400, iat: 3600 }, 3600],
  ['without a date', {}, 0],
])('the clock offset by a token %s', (_, dates, seconds) => {
  const start = Math.floor(Date.now() / 1000)
  const claims = Object.entries(dates).map(([name, date]) => [name, start + date])
  const issued = encoded({ exp: start + seconds + 900, ...Object.fromEntries(claims) })
  // `clockOffsetFrom` reads the clock later than `start`, which is also rounded down, hence the
  // tolerance.
  expect(Math.abs(clockOffsetFrom(issued) / 1000 - seconds)).toBeLessThan(5)
})

test('a malformed token is invalid and has no user id', () => {
  const good = token(60)
  const cut = Array.from({ length: 60 }, (_, length) => good.slice(0, length))
  // Valid JSON, but not an object of claims.
  const values = [null, true, 1, 'text', [], [1]].map(encoded)
  const claims = [{ exp: 'soon' }, { exp: null }, { nbf: {} }].map(encoded)
  const others = [
    null,
    undefined,
    '',
    '.',
    '..',
    'a.b.c',
    'a.%%.c',
    'é.é.é',
    {},
    [],
    5,
    '.'.repeat(1e5),
  ]
  for (const given of [...cut, ...values, ...claims, ...others]) {
    expect(isTokenValid(given)).toBe(false)
    expect(userIdOf({ token: given as string })).toBeNull()
  }
})
