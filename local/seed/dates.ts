/** Days that move with the calendar, so that the seed never grows old. */

export const MINUTE = 60_000
export const DAY = 24 * 60 * MINUTE

function midnight(days: number): number {
  const now = new Date()
  return Date.UTC(now.getUTCFullYear(), now.getUTCMonth(), now.getUTCDate()) + days * DAY
}

/** Midnight UTC, so many days from today, as profile data keeps its dates. */
export const dayAsNumber = (days: number) => midnight(days)

/** A moment so many days from today: `at(3, 17.5)` is 17:30 UTC in three days. */
export const at = (days: number, hour = 12) =>
  new Date(midnight(days) + hour * 60 * 60_000).toISOString()

/** The calendar date alone. */
export const date = (days: number) => at(days).slice(0, 10)

/** A fixed date, as profile data keeps it. */
export const born = (year: number, month: number, day: number) => Date.UTC(year, month - 1, day)
