import {
  formatEventDateRange,
  formatEventDay,
  getDateString,
  hasEndedBeforeToday,
  hasPassed,
  isPast,
} from '#/home/events/dates'
import { inTimeZone } from '#/testing/timeZone'

const allDay = { startDate: '2027-05-01', endDate: '2027-05-01' }
const zones = ['America/Los_Angeles', 'UTC', 'Pacific/Auckland']

test.each(
  zones.flatMap((zone) => [
    [zone, '2027-04-30T23:59', '05/01/27', false],
    [zone, '2027-05-01T10:00', '05/01/27', false],
    [zone, '2027-05-01T23:59', '05/01/27', false],
    [zone, '2027-05-02T00:01', '1 day ago', true],
  ]),
)('in %s at %s the list says "%s" for a day without a time', (zone, clock, text, isOver) => {
  inTimeZone(String(zone), () => {
    const now = new Date(String(clock)).getTime()
    expect(formatEventDay(allDay, now)).toBe(text)
    expect(isPast(allDay.startDate, now)).toBe(isOver)
    expect(hasPassed(allDay, now)).toBe(isOver)
    expect(hasEndedBeforeToday(allDay, now)).toBe(isOver)
  })
})

const from = '2027-05-01T15:00:00.000Z'
const to = '2027-05-02T01:00:00.000Z'

test.each([
  ['America/Chicago', allDay, 'Sat, May 1', 'Sat, May 1'],
  [
    'America/Chicago',
    { startDate: '2027-05-01', endDate: '2027-05-02' },
    'Sat, May 1 - Sun, May 2',
    'Sat, May 1 - Sun, May 2',
  ],
  [
    'America/Chicago',
    { startDate: from, endDate: to },
    'Sat, May 1, 10:00AM',
    'Sat, May 1, 10:00AM - Sat, May 1, 8:00PM',
  ],
  ['America/Chicago', { startDate: from }, 'Sat, May 1, 10:00AM', 'Sat, May 1, 10:00AM'],
])('in %s an event of %j is on "%s", on cards "%s"', (zone, event, page, card) => {
  inTimeZone(zone, () => {
    expect([formatEventDateRange(event), getDateString(event)]).toEqual([page, card])
  })
})
