/*
 * Checks which addresses are found, and that the pieces joined give back the text unchanged, so
 * nothing is lost between links, even for an empty text.
 */
import { splitLinks } from '#/core/links/splitLinks'

test.each<[string, string[]]>([
  [
    'See https://a.test/x?y=(1)&z=ü#1, or www.site.com.',
    ['https://a.test/x?y=(1)&z=ü#1', 'https://www.site.com'],
  ],
  ['(HTTP://a.test)\nsite.gov/b', ['HTTP://a.test', 'https://site.gov/b']],
  ["I'm ready.is it 3.5 km? me@site.com, javascript:alert(1)", []],
  ['', []],
])('the web addresses of %j', (text, urls) => {
  const pieces = splitLinks(text)
  expect(pieces.map((piece) => piece.text).join('')).toBe(text)
  expect(pieces.flatMap(({ url }) => url ?? [])).toEqual(urls)
})
