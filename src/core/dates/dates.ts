import type { Duration } from 'date-fns'
import { add } from 'date-fns/add'
import { differenceInDays } from 'date-fns/differenceInDays'
import { differenceInMonths } from 'date-fns/differenceInMonths'
import { differenceInYears } from 'date-fns/differenceInYears'
import { endOfDay } from 'date-fns/endOfDay'
import { endOfWeek } from 'date-fns/endOfWeek'
import { format } from 'date-fns/format'
import { isSameDay } from 'date-fns/isSameDay'
import { isValid } from 'date-fns/isValid'
import { parseISO } from 'date-fns/parseISO'
import { startOfDay } from 'date-fns/startOfDay'
import { startOfWeek } from 'date-fns/startOfWeek'
import { sub } from 'date-fns/sub'
import { fromZonedTime } from 'date-fns-tz/fromZonedTime'
import { now } from '#/core/time'
import { counted } from '#/core/utils/format'

/** A date, epoch milliseconds or an ISO 8601 text. A missing date means now. */
export type DateInput = Date | number | string | null | undefined

export const DATETIME_UNITS = {
  MILLISECONDS: 'milliseconds',
  SECONDS: 'seconds',
  MINUTES: 'minutes',
  HOURS: 'hours',
  DAY: 'day',
  DAYS: 'days',
  WEEK: 'week',
  WEEKS: 'weeks',
  MONTH: 'month',
  MONTHS: 'months',
  YEAR: 'year',
  YEARS: 'years',
} as const

type Unit = (typeof DATETIME_UNITS)[keyof typeof DATETIME_UNITS]
type AmountUnit = keyof Duration & Unit

const DATE_FORMAT = 'MM/dd/yyyy'
export const DATE_TIME_FORMAT = 'MM/dd/yyyy HH:mm'
export const EVENT_DATE_FORMAT = 'd LLL yyyy'

const SECOND = 1000
const MINUTE = 60 * SECOND
const HOUR = 60 * MINUTE
export const DAY = 24 * HOUR
const WEEK = 7 * DAY
const MONTH = 30.4375 * DAY
const YEAR = 365.25 * DAY

export const getDate = (date?: DateInput) => new Date(date || now())

/**
 * Shifts a UTC date into local time, so that a day without a time is the same day in every time zone.
 */
export function getOffsetLocalDate(date?: DateInput) {
  const utc = getDate(date)
  return new Date(
    utc.getUTCFullYear(),
    utc.getUTCMonth(),
    utc.getUTCDate(),
    utc.getUTCHours(),
    utc.getUTCMinutes(),
    utc.getUTCSeconds(),
    utc.getUTCMilliseconds(),
  )
}

/** Formats a date by a pattern of Unicode date fields; an empty text for an invalid date. */
export function formatDate(date?: DateInput, pattern = DATE_FORMAT) {
  const read = getDate(date)
  return isValid(read) ? format(read, pattern) : ''
}

export const isDateBefore = (a: DateInput, b: DateInput) => getDate(a) < getDate(b)
export const isDateAfter = (a: DateInput, b: DateInput) => getDate(a) > getDate(b)

export const dateIsBetween = (date: DateInput, start: DateInput, end: DateInput) =>
  isDateAfter(date, start) && isDateBefore(date, end)

export const isSameDate = (a: DateInput, b: DateInput) => isSameDay(getDate(a), getDate(b))

export const isSameOrAfterDate = (a: DateInput, b: DateInput) =>
  isDateAfter(a, b) || isSameDate(a, b)

export const addToDate = (date: DateInput, amount: number, unit: AmountUnit) =>
  add(getDate(date), { [unit]: amount })

export const subtractFromDate = (date: DateInput, amount: number, unit: AmountUnit) =>
  sub(getDate(date), { [unit]: amount })

const differences: Partial<Record<Unit, (a: Date, b: Date) => number>> = {
  milliseconds: (a, b) => a.getTime() - b.getTime(),
  seconds: (a, b) => Math.trunc((a.getTime() - b.getTime()) / SECOND),
  minutes: (a, b) => Math.trunc((a.getTime() - b.getTime()) / MINUTE),
  hours: (a, b) => Math.trunc((a.getTime() - b.getTime()) / HOUR),
  days: differenceInDays,
  months: differenceInMonths,
  years: differenceInYears,
}

/** The difference `a` - `b` in whole units. */
export function diffDate(a: DateInput, b: DateInput, unit: Unit) {
  const difference = differences[unit]
  if (!difference) throw new Error(`Invalid diff unit: ${unit}`)
  return difference(getDate(a), getDate(b))
}

export function dateStartOf(date: DateInput, unit: Unit) {
  if (unit === 'day') return startOfDay(getDate(date))
  if (unit === 'week') return startOfWeek(getDate(date))
  throw new Error(`Invalid startOf unit: ${unit}`)
}

export function dateEndOf(date: DateInput, unit: Unit) {
  if (unit === 'day') return endOfDay(getDate(date))
  if (unit === 'week') return endOfWeek(getDate(date))
  throw new Error(`Invalid endOf unit: ${unit}`)
}

/** Minutes to add to local time to reach UTC. */
export const getUtcOffset = () => getDate().getTimezoneOffset()

/** Converts a local wall-clock time to the same wall-clock time in a time zone. */
export const convertToTimezone = (date: DateInput, zone: string) =>
  fromZonedTime(getDate(date), zone)

/** Unlike `getDate`, parses a day without a time as local, not UTC. */
export const parseISODate = (text: string) => parseISO(text)

/** Whether a text names a day without a time, such as "2027-05-01". */
export const isDay = (date: DateInput) =>
  typeof date === 'string' && /^\d{4}-\d{2}-\d{2}$/.test(date)

/** Like `getDate`, which reads a day without a time as midnight in UTC: the evening before in America. */
export const getLocalDate = (date: DateInput) =>
  typeof date === 'string' && isDay(date) ? parseISODate(date) : getDate(date)

/** An empty text for an invalid date. */
export function getDateIsoString(date?: DateInput) {
  const read = getDate(date)
  return isValid(read) ? read.toISOString() : ''
}

const ladder = [
  [YEAR, 'year'],
  [MONTH, 'month'],
  [WEEK, 'week'],
  [DAY, 'day'],
  [HOUR, 'hour'],
  [MINUTE, 'minute'],
] as const

/** "5 minutes ago", "1 hour from now". */
export function dateFromNow(date: DateInput, time: number) {
  const distance = new Date(date || time).getTime() - time
  if (Number.isNaN(distance)) return 'A while ago'
  const side = distance > 0 ? 'from now' : 'ago'
  const step = ladder.find(([length]) => length <= Math.abs(distance))
  if (!step) return `A few seconds ${side}`
  const [length, unit] = step
  return `${counted(Math.floor(Math.abs(distance) / length), unit)} ${side}`
}

interface CalendarFormats {
  sameDay: string
  lastDay: string
  lastWeek: string
  sameElse: string
}

function calendarKey(date: Date, time: number): keyof CalendarFormats {
  const today = new Date(time)
  if (isSameDay(date, today)) return 'sameDay'
  if (isSameDay(date, sub(today, { days: 1 }))) return 'lastDay'
  return dateIsBetween(date, sub(today, { weeks: 1 }), today) ? 'lastWeek' : 'sameElse'
}

/** Formats by the template for the day: "Yesterday at {HH:mm}". Patterns are in braces. */
export function calendar(date: DateInput, formats: CalendarFormats, time: number) {
  const read = getDate(date)
  return formats[calendarKey(read, time)]
    .split(' ')
    .map((word) =>
      /\{.*\}/.test(word) ? formatDate(read, word.replace(/[{}]/g, '').trim()) : word,
    )
    .join(' ')
}
