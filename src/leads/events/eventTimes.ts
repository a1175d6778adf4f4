import { formatDate } from '#/core/dates/dates'
import { readTime, type TalluxCalendarEvent } from '#/leads/events/records'

export const UPCOMING = 'UPCOMING EVENTS'
const PAST = 'PAST EVENTS'

export interface EventSection {
  title: typeof UPCOMING | typeof PAST
  data: readonly TalluxCalendarEvent[]
}

const startOf = ({ startTime }: TalluxCalendarEvent) => {
  const start = readTime(startTime)
  return Number.isNaN(start) ? Number.NEGATIVE_INFINITY : start
}

/** Upcoming events, soonest first, and those that have begun, latest first. */
export function eventSections(events: readonly TalluxCalendarEvent[], now: number): EventSection[] {
  const byStart = (direction: 1 | -1) => (a: TalluxCalendarEvent, b: TalluxCalendarEvent) =>
    startOf(a) === startOf(b) ? 0 : direction * (startOf(a) - startOf(b))
  return [
    { title: UPCOMING, data: events.filter((one) => startOf(one) > now).sort(byStart(1)) },
    { title: PAST, data: events.filter((one) => !(startOf(one) > now)).sort(byStart(-1)) },
  ]
}

export const WEEKDAY_DATE = 'eee, MMM dd, yyyy'
export const PLAIN_DATE = 'MMM dd, yyyy'

/** The day and the hours of an event, and whether it is over; undefined when they can't be read. */
export function eventTimes(
  { startTime, endTime }: TalluxCalendarEvent,
  now: number,
  pattern = WEEKDAY_DATE,
) {
  const [start, end] = [readTime(startTime), readTime(endTime)]
  if (!start || !end) return undefined
  return {
    date: formatDate(start, pattern),
    time: `${formatDate(start, 'HHmm')} - ${formatDate(end, 'HHmm')}`,
    hasEnded: end <= now,
  }
}
