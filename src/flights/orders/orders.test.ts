/*
 * Checks how file names are built from graduate names and which text a failed request shows.
 */
import { HttpFailure } from '#/core/http/HttpFailure'
import { orderFileName } from '#/flights/orders/orderFile'
import { errorTextOf } from '#/flights/orders/queries'

// In the second row the slash, colon, backslash and line break each become an underscore, while
// the dots stay.
test.each([
  ['ALPHA, BRAVO C', 'Alpha-Bravo c-Orders.pdf'],
  ['../a:b\\c\n, x', '.._a_b_c_-X-Orders.pdf'],
  ['', 'Orders.pdf'],
  [undefined, 'Orders.pdf'],
])('the orders of %j are saved as %s', (graduate, name) => {
  expect(orderFileName(graduate)).toBe(name)
})

const UNKNOWN = 'Something went wrong. Please try again later.'

test.each([
  [{ error: 'No orders', message: 'Not found' }, 'No orders'],
  [{ message: 'Too many requests' }, 'Too many requests'],
  ['<html>', UNKNOWN],
  [undefined, UNKNOWN],
])('a refusal with %j shows "%s"', (data, text) => {
  expect(errorTextOf(new HttpFailure('/wenlo', { status: 400, data }))).toBe(text)
  // Without a response there is no body to read.
  expect(errorTextOf(new HttpFailure('/wenlo'))).toBe(UNKNOWN)
})
