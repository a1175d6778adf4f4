import { getDaysUntilTraining, shouldCountdownRender } from '#/home/countdown/countdown'

const HOUR = 60 * 60_000

test.each([
  ['Thu May 06 2027', 4],
  ['Sun May 02 2027', 0],
  ['Wed Dec 01 2027', 213],
  ['Thu Dec 02 2027', null],
  [null, null],
])('%s is %s days away', (start, days) => {
  expect(getDaysUntilTraining(start, new Date(2027, 4, 1, 10).getTime())).toBe(days)
})

test.each([
  [1, ['dep'], null, true],
  [0, ['dep'], null, false],
  [null, ['dep'], null, false],
  [Number.NaN, ['dep'], null, false],
  [1, ['dep', 'recruiter'], null, false],
  [1, ['general'], null, false],
  [1, ['dep'], 11.9, false],
  [1, ['dep'], 12, true],
])('%s days for %j, dismissed %s hours ago: %s', (days, roles, hours, isShown) => {
  const now = Date.now()
  const dismissedAt = hours === null ? null : now - hours * HOUR
  expect(shouldCountdownRender(days, roles, dismissedAt, now)).toBe(isShown)
})
