import { moveThumb, nearestThumb, valueAfterKey } from '#/components/form/sliderValues'

const ages = { minimumValue: 16, maximumValue: 70, step: 1 }
const miles = { minimumValue: 50, maximumValue: 1000, step: 25 }

test.each([
  { values: [200], thumb: 0, to: 211, scale: miles, moved: [200] },
  { values: [200], thumb: 0, to: 5000, scale: miles, moved: [1000] },
  { values: [200], thumb: 0, to: -5, scale: miles, moved: [50] },
  { values: [16, 39], thumb: 0, to: 60, scale: ages, moved: [39, 39] },
  { values: [16, 39], thumb: 1, to: 3, scale: ages, moved: [16, 16] },
])('moves thumb $thumb of $values to $to: $moved', ({ values, thumb, to, scale, moved }) => {
  expect(moveThumb(values, thumb, to, scale)).toEqual(moved)
})

test.each([
  { values: [16, 39], at: 20, movement: 5, thumb: 0 },
  { values: [16, 39], at: 60, movement: -5, thumb: 1 },
  { values: [30, 30], at: 30, movement: 5, thumb: 1 },
  { values: [30, 30], at: 30, movement: -5, thumb: 0 },
])('a finger at $at that moves by $movement takes thumb $thumb of $values', (taken) => {
  expect(nearestThumb(taken.values, taken.at, taken.movement)).toBe(taken.thumb)
})

test('keys move by a step, by a tenth and to the ends', () => {
  const keys = ['ArrowUp', 'ArrowLeft', 'PageUp', 'Home', 'End', 'a']
  expect(keys.map((key) => valueAfterKey(key, 200, miles))).toEqual([
    225,
    175,
    295,
    50,
    1000,
    undefined,
  ])
})
