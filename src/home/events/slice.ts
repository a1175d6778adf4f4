import { Record, type RecordOf } from 'immutable'
import type { ActionType } from '#/core/requests/requestType'
import { slice } from '#/core/store/slice'
import type { EventRecord } from '#/home/events/records'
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

export const event = slice(EventState(), (on) => {
  // Already the request selects, so that the page finds its event however soon it opens.
  on.action(eventActions.SELECT_EVENT as string as Selection, (state, { params }) =>
    state.set('selectedEvent', params),
  )
  on(eventActions.GET_RECRUITER_EVENTS, (state, events) => state.set('recruiterEvents', events))
})
