import { requestType } from '#/core/requests/requestType'

export const flightActions = {
  FETCH_FOLLOWED_FLIGHTS: requestType<undefined, unknown>('FETCH_FOLLOWED_FLIGHTS'),
  /** Loads the flight of which a record tells the `id` or `searchId`, and then opens its page. */
  SELECT_FLIGHT: requestType<{ flight: object }, { flight?: { name?: string } } | undefined>(
    'SELECT_FLIGHT',
  ),
}
