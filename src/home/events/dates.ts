import { dateEndOf, dateFromNow, formatDate, isDateAfter, isSameDate } from '#/core/dates/dates'
import type { EventRecord } from '#/home/events/slice'

type Dates = Pick<EventRecord, 'startDate' | 'endDate'>

const moment = (date?: string) => formatDate(date, 'eee, MMM d, h:mma')

/** On the event's page: one date for an event of one day. */
export const formatEventDateRange = ({ startDate, endDate }: Dates) =>
  !endDate || isSameDate(startDate, endDate)
    ? moment(startDate)
    : `${moment(startDate)} - ${moment(endDate)}`

/** On cards: when it begins and ends. */
export function getDateString({ startDate, endDate }: Dates) {
  if (!startDate) return ''
  return endDate ? `${moment(startDate)} - ${moment(endDate)}` : moment(startDate)
}

/** In lists: the day of a coming event, or how long ago it was. */
export function formatEventDay({ startDate }: Dates, now: number) {
  if (!startDate) return ''
  return isDateAfter(startDate, now)
    ? formatDate(startDate, 'MM/dd/yy')
    : dateFromNow(startDate, now)
}

/** Nobody can check in after the first day. */
export const hasPassed = ({ startDate, endDate }: Dates, now: number) =>
  Boolean(endDate) && isDateAfter(now, dateEndOf(startDate, 'day'))
