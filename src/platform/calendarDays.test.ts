import { Platform } from 'react-native'
import { readDays, writeDays } from '#/platform/calendarDays'
import { inTimeZone } from '#/testing/timeZone'

test.each([
  ['ios', 'America/Chicago', '2025-03-01T06:00:00.000Z', '2025-03-02T06:00:00.000Z'],
  ['ios', 'Asia/Tokyo', '2025-02-28T15:00:00.000Z', '2025-03-01T15:00:00.000Z'],
  ['android', 'America/Chicago', '2025-03-01T00:00:00.000Z', '2025-03-03T00:00:00.000Z'],
] as const)('1 and 2 March stay these days on %s in %s', (system, zone, start, end) => {
  const { restore } = jest.replaceProperty(Platform, 'OS', system)
  const days = { startDate: new Date('2025-03-01'), endDate: new Date('2025-03-02') }
  inTimeZone(zone, () => {
    const written = writeDays(days)
    expect(written).toEqual({ startDate: new Date(start), endDate: new Date(end) })
    expect(readDays(written)).toEqual(days)
  })
  restore()
})
