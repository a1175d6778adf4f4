import { isValid } from 'date-fns/isValid'
import { toZonedTime } from 'date-fns-tz/toZonedTime'
import { dateEndOf, dateStartOf, diffDate, formatDate, subtractFromDate } from '#/core/dates/dates'
import { now } from '#/core/time'

/** How services write a day. */
export const YEAR_DATE_FORMAT = 'yyyy-MM-dd'

const sundayOf = (date: Date | number) => formatDate(dateStartOf(date, 'week'), YEAR_DATE_FORMAT)

/** The Sunday on which a league week began, by the phone's clock. */
export const leagueStart = (weeksAgo = 0) => sundayOf(subtractFromDate(now(), weeksAgo, 'weeks'))

/** What a clock shows where the league is run. */
function leagueClock(time: number) {
  const there = toZonedTime(time, 'America/Los_Angeles')
  // Engines that know no time zones give an invalid date.
  return isValid(there) ? there : new Date(time)
}

/**
 * Changes when a week ends by the phone's clock, and again when it ends where the league is run: boards
 * fetched in the hours between may still be those of the old league.
 */
export const leagueWeek = () => `${leagueStart()} ${sundayOf(leagueClock(now()))}`

/** Days, hours and minutes until the end of the week on a clock that shows `date`. */
function timeLeft(date: Date) {
  const end = dateEndOf(date, 'week')
  const days = diffDate(end, date, 'days')
  const hours = diffDate(end, date, 'hours') % 24
  const minutes = diffDate(end, date, 'minutes') % 60
  return { day: `${hours}H ${minutes}M`, week: `${days}D ${hours}H ${minutes}M` }
}

/** When tasks are renewed, by the phone's clock. */
export function taskCountdowns(time: number) {
  const { day, week } = timeLeft(new Date(time))
  return { daily: `Reset in ${day}`, weekly: `Reset in ${week}` }
}

/** When this week's league ends, or last week's has ended, where the league is run. */
export function leagueEnd(isPrevious: boolean, time: number) {
  const date = leagueClock(time)
  if (!isPrevious) return `League ends in ${timeLeft(date).week}`
  return `League Ended ${formatDate(dateEndOf(subtractFromDate(date, 1, 'weeks'), 'week'))}`
}
