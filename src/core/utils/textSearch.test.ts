import { searchFor } from '#/core/utils/textSearch'

test.each([
  ['', 'Ana Salas', true],
  ['salas ', 'Ana Salas', true],
  ['na  sa', 'Ana Salas', true],
  ['ana salas', 'Ana  Salas ', true],
  ['o’brien', "Liam O'Brien", true],
  ["O'BRIEN", 'Liam O’Brien', true],
  ['munoz', 'Eva MUÑOZ', true],
  ['Muñoz', 'Eva Munoz', true],
  ['dang', 'Đặng', true],
  ['Łukasz', 'lukasz', true],
  ["kane'ohe", 'Kāneʻohe', true],
  ['nasa', 'Ana Salas', false],
  ['a', undefined, false],
])('"%s" in the search for "%s": %s', (typed, text, isFound) => {
  expect(searchFor(typed)(text)).toBe(isFound)
})
