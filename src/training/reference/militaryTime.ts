import { twoDigits } from '#/fitness/clocks/digits'

/** A time on the 12-hour clock. */
export interface ClockTime {
  hours: number
  minutes: number
  amPm: 'am' | 'pm'
}

export const clockTimeOf = (date: Date): ClockTime => ({
  hours: date.getHours() % 12 || 12,
  minutes: date.getMinutes(),
  amPm: date.getHours() < 12 ? 'am' : 'pm',
})

const hoursOf = ({ hours, amPm }: ClockTime) => (hours % 12) + (amPm === 'pm' ? 12 : 0)

/** "0705" */
export const militaryTimeOf = (time: ClockTime) =>
  twoDigits(hoursOf(time)) + twoDigits(time.minutes)

const ONES =
  'zero one two three four five six seven eight nine ten eleven twelve thirteen fourteen fifteen sixteen seventeen eighteen nineteen'.split(
    ' ',
  )
const TENS = ['', '', 'twenty', 'thirty', 'forty', 'fifty']

function wordsOf(value: number): string {
  if (value < 10) return `zero ${ONES[value]}`
  if (value < 20) return ONES[value] ?? ''
  const ten = TENS[Math.floor(value / 10)]
  return value % 10 ? `${ten} ${ONES[value % 10]}` : `${ten}`
}

/** "ZERO SEVEN ZERO FIVE" */
export const spokenTimeOf = (time: ClockTime) =>
  `${wordsOf(hoursOf(time))} ${time.minutes ? wordsOf(time.minutes) : 'hundred'}`.toUpperCase()
