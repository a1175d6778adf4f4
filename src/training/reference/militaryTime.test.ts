import {
  type ClockTime,
  clockTimeOf,
  militaryTimeOf,
  spokenTimeOf,
} from '#/training/reference/militaryTime'

test.each<[ClockTime['hours'], number, ClockTime['amPm'], string, string]>([
  [12, 0, 'am', '0000', 'ZERO ZERO HUNDRED'],
  [7, 5, 'am', '0705', 'ZERO SEVEN ZERO FIVE'],
  [10, 30, 'am', '1030', 'TEN THIRTY'],
  [12, 0, 'pm', '1200', 'TWELVE HUNDRED'],
  [1, 15, 'pm', '1315', 'THIRTEEN FIFTEEN'],
  [8, 0, 'pm', '2000', 'TWENTY HUNDRED'],
  [8, 40, 'pm', '2040', 'TWENTY FORTY'],
  [11, 59, 'pm', '2359', 'TWENTY THREE FIFTY NINE'],
])('%i:%i %s is %s, said "%s"', (hours, minutes, amPm, written, spoken) => {
  const time = { hours, minutes, amPm }
  expect([militaryTimeOf(time), spokenTimeOf(time)]).toEqual([written, spoken])
  const date = new Date(2027, 0, 1, Number(written.slice(0, 2)), minutes)
  expect(clockTimeOf(date)).toEqual(time)
})
