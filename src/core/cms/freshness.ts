import {
  DAY,
  type DateInput,
  formatDate,
  getDate,
  isDateAfter,
  subtractFromDate,
} from '#/core/dates/dates'

/** Whether a list cached at that time is still fresh. */
export type Freshness = (lastUpdated: DateInput) => boolean

export const withinDay: Freshness = (lastUpdated) =>
  isDateAfter(lastUpdated, subtractFromDate(getDate(), 1, 'days'))

/** Cached after the latest 01:00 UTC, counted by the local date. */
export const sinceNight: Freshness = (lastUpdated) => {
  const now = getDate().getTime()
  const night = getDate(`${formatDate(now, 'yyyy-MM-dd')}T01:00:00.000Z`).getTime()
  return isDateAfter(lastUpdated, night > now ? night - DAY : night)
}
