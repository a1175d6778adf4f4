import {
  dateEndOf,
  dateFromNow,
  dateStartOf,
  formatDate,
  getLocalDate,
  isDateAfter,
  isDateBefore,
  isDay,
  isSameDate,
} from '#/core/dates/dates'

/** Some events have days without a time, which begin and end with the phone's own days. */
interface Dates {
  startDate?: string | number
  endDate?: string | number
}

const dayOf = (date?: string | number) => (date ? formatDate(getLocalDate(date), 'eee, MMM d') : '')

const momentOf = (date?: string | number) =>
  !date || isDay(date) ? dayOf(date) : formatDate(date, 'eee, MMM d, h:mma')

const range = (start: string, end: string) => (!end || end === start ? start : `${start} - ${end}`)

/** On the event's page: one date for an event of one day. */
export const formatEventDateRange = ({ startDate, endDate }: Dates) =>
  !endDate || isSameDate(getLocalDate(startDate), getLocalDate(endDate))
    ? momentOf(startDate)
    : range(momentOf(startDate), momentOf(endDate))

/** On cards: when it begins and ends. */
export const getDateString = ({ startDate, endDate }: Dates) =>
  startDate ? range(momentOf(startDate), momentOf(endDate)) : ''

/** Without the times. */
export const formatEventDays = ({ startDate, endDate }: Dates) =>
  range(dayOf(startDate), dayOf(endDate))

/** A day without a time isn't past until it ends. */
export const isPast = (date: string | number, now: number) =>
  !isDateAfter(isDay(date) ? dateEndOf(getLocalDate(date), 'day') : date, now)

/** In lists: the day of a coming event, or how long ago it was. */
export function formatEventDay({ startDate }: Dates, now: number) {
  if (!startDate) return ''
  const start = getLocalDate(startDate)
  return isPast(startDate, now) ? dateFromNow(start, now) : formatDate(start, 'MM/dd/yy')
}

/** Nobody can check in after the first day. */
export const hasPassed = ({ startDate, endDate }: Dates, now: number) =>
  Boolean(endDate) && isDateAfter(now, dateEndOf(getLocalDate(startDate), 'day'))

/** A rating is asked for from the day after the event. */
export const hasEndedBeforeToday = ({ endDate }: Dates, now: number) =>
  Boolean(endDate) && isDateBefore(getLocalDate(endDate), dateStartOf(now, 'day'))
