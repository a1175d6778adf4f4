/*
 * Defines the requests for points of interest, with the types of what they take and, for the
 * fetch, return.
 */
import { requestType } from '#/core/requests/requestType'
import type { PointOfInterest } from '#/home/poi/records'

export const brennickActions = {
  FETCH_BRENNICK_POI: requestType<object | undefined, readonly PointOfInterest[]>(
    'FETCH_BRENNICK_POI',
  ),
  /** Opens the page of a point. */
  SELECT_POI: requestType<PointOfInterest>('SELECT_POI'),
}
