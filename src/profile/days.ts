/**
 * Days without a time, such as a birthday or the first day of training. What is kept is an instant,
 * which names the day that calendars show in UTC. On screen it has to be that day everywhere.
 */
export type Day = Date | string | number

/** Noon here on the day that is kept. */
export function shownDay(kept: Day): Date {
  const date = new Date(kept)
  return new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate(), 12)
}

/**
 * What to keep of a day that was entered here: the instant held before, as long as it names the same
 * day. A number was never entered, so it is kept.
 */
export function keptDay(shown: Day, held?: number | null): number {
  if (typeof shown === 'number') return shown
  const date = new Date(shown)
  const isHeld = held && shownDay(held).toDateString() === date.toDateString()
  return isHeld ? held : Date.UTC(date.getFullYear(), date.getMonth(), date.getDate(), 12)
}

const isSameInUtc = (text: string) => {
  const date = new Date(text)
  // Also true for a text that is no date.
  return Object.is(date.getDate(), date.getUTCDate())
}

/** The same for days kept as texts, which stay as they are wherever both calendars agree. */
export const shownDayText = (kept: string) =>
  isSameInUtc(kept) ? kept : shownDay(kept).toISOString()

export const keptDayText = (shown: string) =>
  isSameInUtc(shown) ? shown : new Date(keptDay(shown)).toISOString()
