import { createSelector } from 'reselect'
import { event } from '#/core/cms/operations/places'
import { listOf } from '#/core/http/schemas'
import type { RootState } from '#/core/store/state'
import { eventMarkers } from '#/home/events/markers'
import { VNA_TYPES } from '#/home/search/records'
import { selectSearchResultsByType } from '#/home/search/selectors'

export const selectEvent = (state: RootState) => state.event
export const selectedEventSelector = (state: RootState) => state.event.selectedEvent
export const selectRecruiterEvents = (state: RootState) => state.event.recruiterEvents

/** The events that the home page's search has found. */
export const selectEvents = createSelector(
  selectSearchResultsByType[VNA_TYPES.EVENT],
  listOf(event),
)

export const selectEventMarkers = createSelector(selectEvents, eventMarkers)
