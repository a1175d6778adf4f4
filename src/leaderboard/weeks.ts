import { dateStartOf, formatDate, subtractFromDate } from '#/core/dates/dates'
import { now } from '#/core/time'

/** How services write a day. */
export const YEAR_DATE_FORMAT = 'yyyy-MM-dd'

/** The Sunday on which a league week began, by the phone's clock. */
export const leagueStart = (weeksAgo = 0) =>
  formatDate(subtractFromDate(dateStartOf(now(), 'week'), weeksAgo, 'weeks'), YEAR_DATE_FORMAT)
