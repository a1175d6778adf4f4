import { requestType } from '#/core/requests/requestType'
import type { Flight, FollowedFlight } from '#/flights/records'

export const flightActions = {
  FETCH_ACTIVE_FLIGHTS: requestType<undefined, { flights: readonly Flight[] }>(
    'FETCH_ACTIVE_FLIGHTS',
  ),
  FETCH_RECENTLY_UPDATED_FLIGHTS: requestType<undefined, { flights: readonly Flight[] }>(
    'FETCH_RECENTLY_UPDATED_FLIGHTS',
  ),
  /**
   * Loads the flight whose `id` or `searchId` the record holds, and then opens its page. Without a
   * record it opens the example flight, which is null.
   */
  SELECT_FLIGHT: requestType<{ flight?: object | null | false }, { flight: Flight | null }>(
    'SELECT_FLIGHT',
  ),
  /** Opens the newest flight with this number. Does nothing until the number is complete. */
  SEARCH_FLIGHTS: requestType<{ code: string }, { flight: Flight }>('SEARCH_FLIGHTS'),
  FETCH_FOLLOWED_FLIGHTS: requestType<
    undefined,
    { flights: FollowedFlight[]; cmsFollowedFlights: Flight[] }
  >('FETCH_FOLLOWED_FLIGHTS'),
  GET_FOLLOWED_FLIGHT: requestType<{ flight: Flight }, { flights: FollowedFlight }>(
    'GET_FOLLOWED_FLIGHT',
  ),
  FOLLOW_FLIGHT: requestType<{ flight: Flight }, { flight: Flight }>('FOLLOW_FLIGHT'),
  UNFOLLOW_FLIGHT: requestType<{ flight: Flight }, { flight: Flight }>('UNFOLLOW_FLIGHT'),
}
