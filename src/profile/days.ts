/**
 * Date-only values, such as a birthday, are stored as timestamps that name the day in UTC. Shown as
 * local dates they would be off by one day in some time zones, so they are converted.
 */
export type Day = Date | string | number

/** Local noon on the day that the timestamp names in UTC. */
export function toLocalDay(kept: Day): Date {
  const date = new Date(kept)
  return new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate(), 12)
}

/**
 * The timestamp to store for a local date. The stored timestamp is kept while it names the same day,
 * so that an untouched date is sent back unchanged. A number is already a timestamp.
 */
export function toUtcDay(shown: Day, held?: number | null): number {
  if (typeof shown === 'number') return shown
  const date = new Date(shown)
  const isHeld = held && toLocalDay(held).toDateString() === date.toDateString()
  return isHeld ? held : Date.UTC(date.getFullYear(), date.getMonth(), date.getDate(), 12)
}

const isSameInUtc = (text: string) => {
  const date = new Date(text)
  // NaN for both when the text is not a date.
  return Object.is(date.getDate(), date.getUTCDate())
}

/** The same for ISO strings, which are only changed where the local and the UTC day differ. */
export const toLocalDayText = (kept: string) =>
  isSameInUtc(kept) ? kept : toLocalDay(kept).toISOString()

export const toUtcDayText = (shown: string) =>
  isSameInUtc(shown) ? shown : new Date(toUtcDay(shown)).toISOString()
