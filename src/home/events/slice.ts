import { Record, type RecordOf } from 'immutable'
import type { ActionType } from '#/core/requests/requestType'
import { slice } from '#/core/store/slice'
import { type EventRecord, searchIdOf } from '#/home/events/records'
import { eventActions } from '#/home/events/requests'

interface EventFields {
  /** The one that the event page shows. */
  selectedEvent: EventRecord | null
  /** Of the recruiter whose profile is open. */
  recruiterEvents: readonly EventRecord[]
}

export type EventState = RecordOf<EventFields>

declare module '#/core/store/state' {
  interface RootState {
    event: EventState
  }
}

export const EventState = Record<EventFields>({ selectedEvent: null, recruiterEvents: [] })

type Selection = ActionType<{ params: EventRecord }>

/** Check-ins compare search ids, which only events from the search service have. */
const select = (state: EventState, event: EventRecord) =>
  state.set('selectedEvent', { ...event, searchId: searchIdOf(event) })

export const event = slice(EventState(), (on) => {
  // Already the request selects, so that the page finds its event however soon it opens.
  on.action(eventActions.SELECT_EVENT as string as Selection, (state, { params }) =>
    select(state, params),
  )
  on(eventActions.GET_AND_SELECT_EVENT, select)
  on(eventActions.GET_RECRUITER_EVENTS, (state, events) => state.set('recruiterEvents', events))
})
