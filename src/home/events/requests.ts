import { requestType } from '#/core/requests/requestType'
import type { EventRecord } from '#/home/events/records'

export const eventActions = {
  SELECT_EVENT: requestType<EventRecord>('SELECT_EVENT'),
  /** Takes search ids, such as "events_15". */
  GET_RECRUITER_EVENTS: requestType<{ id: string | readonly string[] }, EventRecord[]>(
    'GET_RECRUITER_EVENTS',
  ),
}
