import { getFilteredQrCodes, inListOrder, QR_CODE_QUICK_FILTERS } from '#/qrcodes/filters'
import type { QrCode } from '#/qrcodes/records'

const local = (day: number, hour: number, minute = 0) =>
  new Date(2026, 4, day, hour, minute).toISOString()

const event = (sort: string, start: string, end?: string, more?: Partial<QrCode>): QrCode => ({
  sort,
  name: sort,
  qrType: 'talluxEvent',
  start,
  end,
  ...more,
})

const codes: QrCode[] = [
  event('expo', local(20, 9), local(22, 17)),
  event('Air show', local(9, 9), local(9, 23, 59)),
  event('midnight', local(9, 20), local(10, 0)),
  event('open end', local(1, 9)),
  event('hidden fair', local(12, 9), local(12, 17), { hidden: true }),
  { sort: 'zoo', name: 'Zoo', qrType: 'vna' },
  { sort: 'bus', name: 'Bus stop', qrType: 'vna' },
  { sort: 'nameless', qrType: 'vna', hidden: true },
  { sort: 'u1', name: 'My site', qrType: 'mySite' },
]

const sorts = (list: readonly QrCode[]) => list.map(({ sort }) => sort)
const listed = inListOrder(codes)

beforeAll(() => {
  jest.useFakeTimers({ now: new Date(2026, 4, 10, 15) })
})
afterAll(() => {
  jest.useRealTimers()
})

test('codes made in the app come first, by name, then events by date', () => {
  expect(sorts(listed)).toEqual([
    ...['nameless', 'bus', 'zoo'],
    ...['open end', 'Air show', 'midnight', 'hidden fair', 'expo'],
  ])
})

test.each<[string, number[], string[]]>([
  ['', [], sorts(listed)],
  ['z', [], sorts(listed)],
  ['AIR', [], ['Air show', 'hidden fair']],
  ['', [1], ['open end', 'midnight', 'expo']],
  ['', [2], ['bus', 'zoo']],
  ['', [3], ['Air show']],
  ['', [4], ['nameless', 'hidden fair']],
  ['', [1, 3], ['open end', 'Air show', 'midnight', 'expo']],
  ['expo', [2], []],
])('search "%s" with quick filters %j', (text, ids, expected) => {
  const quickFilters = QR_CODE_QUICK_FILTERS.filter(({ id }) => ids.includes(id))
  expect(sorts(getFilteredQrCodes({ text, quickFilters }, listed, Date.now()))).toEqual(expected)
})
