/*
 * Derives the events found by the home page's search and, from that same array, their map markers,
 * so a marker's index is its event's place in the found list.
 */
import { createSelector } from 'reselect'
import { event } from '#/core/cms/operations/places'
import { eventMarkers } from '#/home/events/markers'
import { VNA_TYPES } from '#/home/search/records'
import { resultsAs } from '#/home/search/resultsAs'
import { selectSearchResultsByType } from '#/home/search/selectors'

/** The events that the home page's search has found. */
export const selectEvents = createSelector(
  selectSearchResultsByType[VNA_TYPES.EVENT],
  resultsAs(event),
)

export const selectEventMarkers = createSelector(selectEvents, eventMarkers)
