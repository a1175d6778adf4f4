import { Record, type RecordOf } from 'immutable'
import type { event as eventSchema } from '#/core/cms/operations/places'
import { type ActionType, requestType } from '#/core/requests/requestType'
import { slice } from '#/core/store/slice'
import type { RootState } from '#/core/store/state'

export type EventRecord = ReturnType<typeof eventSchema>

/** Records of the content service lack the id that search results carry. */
export const searchIdOf = ({ searchId, id }: EventRecord) => searchId ?? `events_${id}`

/** "15" for "events_15". */
export const contentIdOf = (searchId: string) => searchId.replace(/^events_/, '')

export const eventActions = {
  /** Opens the page of an event. */
  SELECT_EVENT: requestType<EventRecord>('SELECT_EVENT'),
  /** Fetches an event that `EVENT_PAGE` then shows. */
  GET_AND_SELECT_EVENT: requestType<{ id: string | number }, EventRecord>('GET_AND_SELECT_EVENT'),
  /** Puts the selected event into the device's calendar, unless it is there. */
  ADD_EVENT_TO_CALENDAR: requestType('ADD_EVENT_TO_CALENDAR'),
  /** Fetches events by their search ids, such as "events_15". */
  GET_RECRUITER_EVENTS: requestType<{ id: string | readonly string[] }, EventRecord[]>(
    'GET_RECRUITER_EVENTS',
  ),
}

interface EventFields {
  /** The one that the event page shows. */
  selectedEvent: EventRecord | null
}

export type EventState = RecordOf<EventFields>

declare module '#/core/store/state' {
  interface RootState {
    event: EventState
  }
}

export const EventState = Record<EventFields>({ selectedEvent: null })

type Selection = ActionType<{ params: EventRecord }>

/** Check-ins compare search ids, which only events from the search service have. */
const select = (state: EventState, event: EventRecord) =>
  state.set('selectedEvent', { ...event, searchId: searchIdOf(event) })

export const event = slice(EventState(), (on) => {
  // The request selects the event, since the page may open before the success is dispatched.
  on.action(eventActions.SELECT_EVENT as string as Selection, (state, { params }) =>
    select(state, params),
  )
  on(eventActions.GET_AND_SELECT_EVENT, select)
})

export const selectEvent = (state: RootState) => state.event
export const selectedEventSelector = (state: RootState) => state.event.selectedEvent
