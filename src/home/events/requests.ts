import { requestType } from '#/core/requests/requestType'
import type { EventRecord } from '#/home/events/records'

export const eventActions = {
  /** Opens the page of an event. */
  SELECT_EVENT: requestType<EventRecord>('SELECT_EVENT'),
  /** Fetches an event that `EVENT_PAGE` then shows. */
  GET_AND_SELECT_EVENT: requestType<{ id: string | number }, EventRecord>('GET_AND_SELECT_EVENT'),
  /** Puts the selected event into the device's calendar, unless it is there. */
  ADD_EVENT_TO_CALENDAR: requestType('ADD_EVENT_TO_CALENDAR'),
  /** Takes search ids, such as "events_15". */
  GET_RECRUITER_EVENTS: requestType<{ id: string | readonly string[] }, EventRecord[]>(
    'GET_RECRUITER_EVENTS',
  ),
}
