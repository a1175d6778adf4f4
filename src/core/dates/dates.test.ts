/*
 * Checks the date helpers against a clock frozen on a Wednesday afternoon. Cases whose result
 * depends on the local time zone run inside `inTimeZone`, some once for each of several zones,
 * while the tables of relative times pass 0 as the present and so don't need the clock.
 */
import {
  addToDate,
  calendar,
  convertToTimezone,
  DATETIME_UNITS,
  type DateInput,
  dateEndOf,
  dateFromNow,
  dateIsBetween,
  dateStartOf,
  diffDate,
  formatDate,
  getDateIsoString,
  getLocalDate,
  getOffsetLocalDate,
  getUtcOffset,
  isSameOrAfterDate,
  parseISODate,
  subtractFromDate,
} from '#/core/dates/dates'
import { inTimeZone } from '#/testing/timeZone'

/**
 * Minutes to add to local time to reach UTC, so zones west of Greenwich are positive. New York has
 * 300 because the frozen moment is before its daylight saving time starts on 9 March.
 */
const zones = [
  ['Pacific/Pago_Pago', 660],
  ['America/New_York', 300],
  ['UTC', 0],
  ['Asia/Kolkata', -330],
  ['Pacific/Kiritimati', -840],
] as const

// A Wednesday.
const moment = '2025-03-05T15:30:00.000Z'

// A missing date reads as now, and `getUtcOffset` asks for the offset of now, so both need a fixed
// clock.
beforeEach(() => jest.useFakeTimers({ now: new Date(moment) }))
afterEach(() => jest.useRealTimers())

test.each(zones)(
  'in %s a day from the server stays that day, and local fields are local',
  (zone, offset) => {
    inTimeZone(zone, () => {
      expect(getUtcOffset()).toBe(offset)
      expect(formatDate(getOffsetLocalDate('2025-05-01'))).toBe('05/01/2025')
      // A day without a time is read as midnight in UTC, which is still 20:00 on 30 April in New
      // York.
      expect(formatDate('2025-05-01', 'd LLL yyyy')).toBe(offset > 0 ? '30 Apr 2025' : '1 May 2025')
      expect(formatDate(parseISODate('2025-05-01'), 'MM/dd/yyyy HH:mm')).toBe('05/01/2025 00:00')
      expect(getLocalDate('2025-05-01')).toEqual(parseISODate('2025-05-01'))
      expect(getLocalDate(moment)).toEqual(new Date(moment))
      expect(formatDate('2025-05-01T09:05', 'HH:mm')).toBe('09:05')
      expect(formatDate(dateStartOf('2025-03-05T12:00', 'week'), 'eeee MM/dd HH:mm:ss.SSS')).toBe(
        'Sunday 03/02 00:00:00.000',
      )
      expect(formatDate(dateEndOf('2025-03-05T12:00', 'week'), 'eeee MM/dd HH:mm:ss.SSS')).toBe(
        'Saturday 03/08 23:59:59.999',
      )
      // The result is the same in every local zone: 08:00 in Los Angeles is 15:00 UTC in July,
      // with daylight saving time, and 16:00 UTC in January.
      expect(getDateIsoString(convertToTimezone('2025-07-04T08:00', 'America/Los_Angeles'))).toBe(
        '2025-07-04T15:00:00.000Z',
      )
      expect(getDateIsoString(convertToTimezone('2025-01-04T08:00', 'America/Los_Angeles'))).toBe(
        '2025-01-04T16:00:00.000Z',
      )
    })
  },
)

// 0 is falsy and so counts as missing, which makes 1 the smallest positive number that is read as
// epoch milliseconds.
test.each<[DateInput, string]>([
  [0, moment],
  ['', moment],
  [null, moment],
  [undefined, moment],
  [1, '1970-01-01T00:00:00.001Z'],
  ['2025-01-02T03:04:05+02:00', '2025-01-02T01:04:05.000Z'],
  ['no date', ''],
])('reads %p as %p', (input, expected) => {
  expect(getDateIsoString(input)).toBe(expected)
})

test('an invalid date is formatted as an empty text', () => {
  expect([formatDate('soon'), dateFromNow('soon', 0)]).toEqual(['', 'A while ago'])
})

const minute = 60_000
const day = 24 * 60 * minute

// Amounts are rounded down within the largest unit that fits: 29 days are less than a month of
// 30.4375 days and give 29 / 7 = 4 weeks, and 20,000 / 365.25 gives 54 years.
test.each([
  [0, 'A few seconds ago'],
  [-59_999, 'A few seconds ago'],
  [30_000, 'A few seconds from now'],
  [-minute, '1 minute ago'],
  [60 * minute, '1 hour from now'],
  [-2 * day, '2 days ago'],
  [-29 * day, '4 weeks ago'],
  [-31 * day, '1 month ago'],
  [400 * day, '1 year from now'],
  [-20_000 * day, '54 years ago'],
])('%p ms from now is "%s"', (distance, text) => {
  expect(dateFromNow(distance, 0)).toBe(text)
})

// Now is 15:30 on 5 March, so the last week starts just after 15:30 on 26 February: 15:29 that day
// gets the plain date, as does tomorrow.
test.each([
  ['2025-03-05T01:00', 'Today at 01:00'],
  ['2025-03-04T23:59', 'Yesterday at 23:59'],
  ['2025-02-27T08:00', 'Last Thursday at 08:00'],
  ['2025-02-26T15:29', '02/26/2025'],
  ['2025-03-06T00:00', '03/06/2025'],
])('a message of %s is dated "%s"', (date, text) => {
  const formats = {
    sameDay: 'Today at {HH:mm}',
    lastDay: 'Yesterday at {HH:mm}',
    lastWeek: 'Last {eeee} at {HH:mm}',
    sameElse: '{MM/dd/yyyy}',
  }
  expect(inTimeZone('UTC', () => calendar(date, formats, Date.now()))).toBe(text)
})

test('counts whole periods of the local calendar', () => {
  inTimeZone('America/New_York', () => {
    // February has no 31st, so the day is cut to the 28th; noon in New York is then 17:00 UTC.
    expect(getDateIsoString(subtractFromDate('2025-03-31T12:00', 1, 'months'))).toBe(
      '2025-02-28T17:00:00.000Z',
    )
    // The day on which daylight saving time starts has 23 hours.
    expect(getDateIsoString(addToDate('2025-03-08T12:00', 1, 'days'))).toBe(
      '2025-03-09T16:00:00.000Z',
    )
    expect(diffDate('2025-03-09T12:00', '2025-03-08T12:00', 'days')).toBe(1)
    expect(diffDate('2025-03-09T12:00', '2025-03-08T12:00', 'hours')).toBe(23)
    expect(diffDate('2025-03-08T12:00', '2025-03-09T11:59', 'days')).toBe(0)
    // One day short of twelve months: the unfinished month is dropped toward zero.
    expect(diffDate('2024-03-05', '2025-03-04', 'months')).toBe(-11)
    // The start itself is not between the two bounds.
    expect(dateIsBetween(moment, moment, '2026-01-01')).toBe(false)
    // 09:00 is earlier than 17:00, but the same day is enough.
    expect(isSameOrAfterDate('2025-03-05T09:00', '2025-03-05T17:00')).toBe(true)
  })
})

test('rejects unsupported units', () => {
  expect(() => diffDate(1, 2, DATETIME_UNITS.WEEKS)).toThrow('Invalid diff unit: weeks')
  expect(() => dateStartOf(1, 'month')).toThrow('Invalid startOf unit: month')
  expect(() => dateEndOf(1, 'year')).toThrow('Invalid endOf unit: year')
})
