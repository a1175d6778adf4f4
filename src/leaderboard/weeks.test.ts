import { getResultText, withOrdinalSuffix } from '#/leaderboard/modal/results'
import { bandBelow } from '#/leaderboard/page/bands'
import { getTaskFeatures } from '#/leaderboard/page/taskFeatures'
import { leagueEnd, leagueStart, leagueWeek, taskCountdowns } from '#/leaderboard/weeks'
import { inTimeZone } from '#/testing/timeZone'

afterEach(() => jest.useRealTimers())

const LA = 'America/Los_Angeles'

// The clocks in New York, Los Angeles and Tokyo at the turn of a week, 3 January 2027 being a Sunday.
test.each([
  ['America/New_York', '2027-01-02T21:30', '2026-12-27', '0D 2H 29M', '0D 5H 29M', '12/26/2026'],
  ['America/New_York', '2027-01-03T00:00', '2027-01-03', '6D 23H 59M', '0D 2H 59M', '12/26/2026'],
  [LA, '2027-01-02T22:30', '2026-12-27', '0D 1H 29M', '0D 1H 29M', '12/26/2026'],
  [LA, '2027-01-03T00:00', '2027-01-03', '6D 23H 59M', '6D 23H 59M', '01/02/2027'],
  ['Asia/Tokyo', '2027-01-03T16:59', '2027-01-03', '6D 7H 0M', '0D 0H 0M', '12/26/2026'],
])('in %s at %s the week began on %s', (zone, clock, sunday, tasks, league, ended) => {
  inTimeZone(zone, () => {
    jest.useFakeTimers({ now: new Date(clock) })
    expect(leagueStart()).toBe(sunday)
    expect(taskCountdowns(Date.now()).weekly).toBe(`Reset in ${tasks}`)
    expect(leagueEnd(false, Date.now())).toBe(`League ends in ${league}`)
    expect(leagueEnd(true, Date.now())).toBe(`League Ended ${ended}`)
  })
})

test('boards are out of date when the week ends on the phone, and when it ends in Los Angeles', () => {
  inTimeZone('America/New_York', () => {
    const weeks = ['02T23:59', '03T00:00', '03T02:59', '03T03:00', '09T23:59'].map((clock) => {
      jest.useFakeTimers({ now: new Date(`2027-01-${clock}`) })
      return leagueWeek()
    })
    expect(weeks.map((week) => weeks.indexOf(week))).toEqual([0, 1, 1, 3, 3])
  })
})

test('places are written with their endings', () => {
  const places = [1, 2, 3, 4, 11, 12, 13, 21, 22, 23, 101, 111]
  expect(places.map(withOrdinalSuffix).join(' ')).toBe(
    '1st 2nd 3rd 4th 11th 12th 13th 21st 22nd 23rd 101st 111th',
  )
})

test.each([
  ['silver', 'gold', "Congratulations! You've advanced to gold league. Keep it up!"],
  ['gold', 'silver', 'Unfortunately, you have been dropped to silver league.'],
  ['gold', 'gold', "You didn't advance out of gold league."],
  ['gold', undefined, ''],
])('after the %s league in the %s league the result is "%s"', (before, now, text) => {
  expect(getResultText(before, now)).toMatch(text || /^$/)
})

test.each([
  [10, 'silver', []],
  [11, 'silver', [[10, 'rank up']]],
  [40, 'silver', [[10, 'rank up']]],
  [
    41,
    'silver',
    [
      [10, 'rank up'],
      [40, 'rank down'],
    ],
  ],
  [41, 'bronze', [[10, 'rank up']]],
  [41, 'diamond', [[40, 'rank down']]],
])('a league of %i in %s has the lines %j', (size, tier, lines) => {
  const league = Array.from({ length: size }, (_, id) => ({ id: String(id), value: 0, tier }))
  const found = league.flatMap((member, at) => {
    const band = bandBelow(member, league)
    return band ? [[at + 1, band]] : []
  })
  expect(found).toEqual(lines)
})

test.each([
  ['particularCareer', 'Careers'],
  ['CareerFAQ', 'Careers'],
  ['dailyworkout', 'Training'],
  ['something new', undefined],
])('a task of the type %s is found in %s', (type, place) => {
  expect(getTaskFeatures(type)?.place).toBe(place)
})
