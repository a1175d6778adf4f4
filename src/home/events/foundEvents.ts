import { createSelector } from 'reselect'
import { event } from '#/core/cms/operations/places'
import { listOf } from '#/core/http/schemas'
import { eventMarkers } from '#/home/events/markers'
import { VNA_TYPES } from '#/home/search/records'
import { selectSearchResultsByType } from '#/home/search/selectors'

/** The events that the home page's search has found. */
export const selectEvents = createSelector(
  selectSearchResultsByType[VNA_TYPES.EVENT],
  listOf(event),
)

export const selectEventMarkers = createSelector(selectEvents, eventMarkers)
