import { locationOptions } from '#/qrcodes/dropOffs/locationOptions'

test('options show the beginning of the description, and a new place before the list has it', () => {
  const mall = { sort: 'a', name: 'Mall', description: 'x'.repeat(25) }
  const gym = { sort: 'b', name: 'Gym', description: 'x'.repeat(26) }
  const bakery = { sort: 'c', name: 'Bakery', description: '' }
  const labels = (...given: Parameters<typeof locationOptions>) =>
    locationOptions(...given).map(({ label }) => label)
  const all = [`Mall - ${'x'.repeat(25)}`, `Gym - ${'x'.repeat(25)}...`, 'Bakery']
  expect(labels([mall, gym], bakery)).toEqual(all)
  expect(labels([mall, gym, bakery], bakery)).toEqual(all)
})
