import { isValid } from 'date-fns/isValid'
import { toZonedTime } from 'date-fns-tz/toZonedTime'
import { dateEndOf, dateStartOf, diffDate, formatDate, subtractFromDate } from '#/core/dates/dates'
import { now } from '#/core/time'

/** How services write a day. */
export const YEAR_DATE_FORMAT = 'yyyy-MM-dd'

/** The Sunday on which a league week began, by the phone's clock. */
export const leagueStart = (weeksAgo = 0) =>
  formatDate(subtractFromDate(dateStartOf(now(), 'week'), weeksAgo, 'weeks'), YEAR_DATE_FORMAT)

/** Days, hours and minutes until the end of the week on a clock that shows `date`. */
function timeLeft(date: Date) {
  const end = dateEndOf(date, 'week')
  const days = diffDate(end, date, 'days')
  const hours = diffDate(end, date, 'hours') % 24
  const minutes = diffDate(end, date, 'minutes') % 60
  return { day: `${hours}H ${minutes}M`, week: `${days}D ${hours}H ${minutes}M` }
}

/** When tasks are renewed, by the phone's clock. */
export function taskCountdowns() {
  const { day, week } = timeLeft(new Date(now()))
  return { daily: `Reset in ${day}`, weekly: `Reset in ${week}` }
}

/** When this week's league ends, or last week's has ended, where the league is run. */
export function leagueEnd(isPrevious: boolean) {
  const there = toZonedTime(now(), 'America/Los_Angeles')
  // Engines that know no time zones give an invalid date.
  const date = isValid(there) ? there : new Date(now())
  if (!isPrevious) return `League ends in ${timeLeft(date).week}`
  return `League Ended ${formatDate(dateEndOf(subtractFromDate(date, 1, 'weeks'), 'week'))}`
}
