import {
  DAY,
  type DateInput,
  formatDate,
  getDate,
  isDateAfter,
  subtractFromDate,
} from '#/core/dates/dates'

/** Whether a list fetched at that time may still be shown. */
export type Freshness = (lastUpdated: DateInput) => boolean

export const withinDay: Freshness = (lastUpdated) =>
  isDateAfter(lastUpdated, subtractFromDate(getDate(), 1, 'days'))

/** Fetched after the latest 01:00 UTC, as the local date counts them. */
export const sinceNight: Freshness = (lastUpdated) => {
  const now = getDate().getTime()
  const night = getDate(`${formatDate(now, 'yyyy-MM-dd')}T01:00:00.000Z`).getTime()
  return isDateAfter(lastUpdated, night > now ? night - DAY : night)
}
