import { requestType } from '#/core/requests/requestType'
import type { Flight, FollowedFlight } from '#/flights/records'

export const flightActions = {
  FETCH_FOLLOWED_FLIGHTS: requestType<
    undefined,
    { flights: FollowedFlight[]; cmsFollowedFlights: Flight[] }
  >('FETCH_FOLLOWED_FLIGHTS'),
  FETCH_RECENTLY_UPDATED_FLIGHTS: requestType<undefined, { flights: readonly Flight[] }>(
    'FETCH_RECENTLY_UPDATED_FLIGHTS',
  ),
  FOLLOW_FLIGHT: requestType<{ flight: Flight }, { flight: Flight }>('FOLLOW_FLIGHT'),
  UNFOLLOW_FLIGHT: requestType<{ flight: Flight }, { flight: Flight }>('UNFOLLOW_FLIGHT'),
  /**
   * Loads the flight of which a record tells the `id` or `searchId`, and then opens its page. Without
   * a record it opens the example flight, which is null.
   */
  SELECT_FLIGHT: requestType<{ flight?: object | null }, { flight: Flight | null }>(
    'SELECT_FLIGHT',
  ),
}
