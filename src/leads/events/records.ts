import { all, recordOf, text, textOrNumber } from '#/core/http/schemas'

/** An event of the recruiting system. Its times are epoch milliseconds, as numbers or texts. */
export const talluxCalendarEvent = recordOf(
  { eventId: text },
  { ...all(text, 'title', 'address', 'description'), ...all(textOrNumber, 'startTime', 'endTime') },
)

export type TalluxCalendarEvent = ReturnType<typeof talluxCalendarEvent>

/** NaN when it can't be read. */
export const readTime = (time: string | number | undefined) =>
  Number.parseInt(String(time ?? ''), 10)
