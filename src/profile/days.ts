/**
 * Date-only values, such as a birthday, are stored as timestamps that name the day in UTC. Shown as
 * local dates they would be off by one day in some time zones, so they are converted.
 */
export type Day = Date | string | number

/** Local noon on the day that the timestamp names in UTC. */
export function toLocalDay(stored: Day): Date {
  const date = new Date(stored)
  return new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate(), 12)
}

/** What a date picker shows: a number is a stored timestamp, a picked date is already local. */
export const toShownDay = <Picked>(day: Picked | number) =>
  typeof day === 'number' ? toLocalDay(day) : day

/**
 * The timestamp to store for a local date. The stored timestamp is kept while it names the same day,
 * so that an untouched date is sent back unchanged. A number is already a timestamp.
 */
export function toUtcDay(local: Day, stored?: number | null): number {
  if (typeof local === 'number') return local
  const date = new Date(local)
  const isSameDay = stored && toLocalDay(stored).toDateString() === date.toDateString()
  return isSameDay ? stored : Date.UTC(date.getFullYear(), date.getMonth(), date.getDate(), 12)
}

const isSameInUtc = (text: string) => {
  const date = new Date(text)
  // NaN for both when the text is not a date.
  return Object.is(date.getDate(), date.getUTCDate())
}

/** The same for ISO strings, which are only changed where the local and the UTC day differ. */
export const toLocalDayText = (stored: string) =>
  isSameInUtc(stored) ? stored : toLocalDay(stored).toISOString()

export const toUtcDayText = (local: string) =>
  isSameInUtc(local) ? local : new Date(toUtcDay(local)).toISOString()
