import { enumeratedOptions, gpaOptions } from '#/profile/options'

test('offers whole numbers, and grade averages with one decimal', () => {
  expect(enumeratedOptions(4, 6, "'")).toEqual([
    { label: "4'", value: 4 },
    { label: "5'", value: 5 },
    { label: "6'", value: 6 },
  ])
  expect([enumeratedOptions(0, 20), enumeratedOptions(5, 4)]).toMatchObject([{ length: 21 }, []])
  const averages = gpaOptions().map(({ value }) => value)
  expect([averages.length, averages[0], averages[11], averages.at(-1)]).toEqual([
    31,
    '4.0',
    '2.9',
    '1.0',
  ])
})
