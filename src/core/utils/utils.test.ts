import { get } from '#/core/utils/get'
import { uniqueArrayOfLatestValuesByProp } from '#/core/utils/merge'
import { shuffle } from '#/core/utils/shuffle'

type Item = { slug: string; at?: number; careerQualifications?: object }
const merge = uniqueArrayOfLatestValuesByProp<Item>(({ slug }) => slug)
const [a1, a2, b1, b2, c1] = [
  { slug: 'a', at: 1 },
  { slug: 'a', at: 2 },
  { slug: 'b', at: 1 },
  { slug: 'b', at: 2 },
  { slug: 'c', at: 1 },
] as const
const checked = { careerQualifications: { qualified: [1] } }

test.each<[string, (readonly Item[] | null | undefined)[], Item[]]>([
  [
    'newer records take the place of older ones',
    [
      [a1, b1],
      [b2, c1],
    ],
    [a1, b2, c1],
  ],
  ['the later of two in one list counts', [[a1, b1, a2]], [a2, b1]],
  ['a missing list is empty', [null, [a1], undefined], [a1]],
  [
    'qualifications outlive a reload',
    [[{ ...a1, ...checked }], [{ ...a2, careerQualifications: { old: 1 } }, b1], [a1]],
    [{ ...a1, ...checked }, b1],
  ],
  ['but do not pass within one list', [[{ ...a1, ...checked }, a2]], [a2]],
  ['and empty ones do not count', [[{ ...a1, careerQualifications: {} }], [a2]], [a2]],
])('%s', (_, lists, merged) => {
  expect(merge(...lists)).toEqual(merged)
})

test('throws for a text in place of a list', () => {
  expect(() => merge('abc' as never)).toThrow(
    '[abc] is of invalid type [string]. Expects [array] type.',
  )
})

test.each([
  [['image', 'url'], { image: { url: 'x' } }, 'x'],
  [['image', 'url'], { image: null }, 'none'],
  [['image', 'url'], { image: { url: '' } }, 'none'],
  [['size'], { size: 0 }, 'none'],
  [['image', 'url'], undefined, 'none'],
  [[], 0, 0],
])('%p of %p is %p', (path, object, found) => {
  expect(get(path, object, 'none')).toBe(found)
})

test('every order of a list is equally likely', () => {
  // All that the three picks for four entries can be.
  const orders = new Set<string>()
  for (const first of [0, 1, 2, 3])
    for (const second of [0, 1, 2])
      for (const third of [0, 1]) {
        const picks = [first / 4, second / 3, third / 2]
        jest.spyOn(Math, 'random').mockImplementation(() => picks.shift() ?? 0)
        orders.add(shuffle(['a', 'b', 'c', 'd']).join(''))
      }
  jest.restoreAllMocks()
  expect(orders.size).toBe(24)
})
