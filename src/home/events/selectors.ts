/*
 * Reads the event branch of the store: all of it, the selected event, or the recruiter events.
 */
import type { RootState } from '#/core/store/state'

export const selectEvent = (state: RootState) => state.event
export const selectedEventSelector = (state: RootState) => state.event.selectedEvent
export const selectRecruiterEvents = (state: RootState) => state.event.recruiterEvents
