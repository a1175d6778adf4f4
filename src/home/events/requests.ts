import type { event as eventSchema } from '#/core/cms/operations/places'
import { requestType } from '#/core/requests/requestType'

export type EventRecord = ReturnType<typeof eventSchema>

/** Records of the content service lack the id that search results carry. */
export const searchIdOf = ({ searchId, id }: EventRecord) => searchId ?? `events_${id}`

/** "15" for "events_15". */
export const contentIdOf = (searchId: string) => searchId.replace(/^events_/, '')

export const eventActions = {
  /** Opens the page of an event. */
  SELECT_EVENT: requestType<EventRecord>('SELECT_EVENT'),
  /** Fetches an event for `EVENT_PAGE`. */
  GET_AND_SELECT_EVENT: requestType<{ id: string | number }, EventRecord>('GET_AND_SELECT_EVENT'),
  /** Puts an event into the device's calendar, unless it is there. */
  ADD_EVENT_TO_CALENDAR: requestType<{ event: EventRecord }>('ADD_EVENT_TO_CALENDAR'),
  /** Fetches events by their search ids, such as "events_15". */
  GET_RECRUITER_EVENTS: requestType<{ id: string | readonly string[] }, EventRecord[]>(
    'GET_RECRUITER_EVENTS',
  ),
}
