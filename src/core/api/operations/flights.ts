import { get, post, remove } from '#/core/api/backend'
import { list, nothing, record } from '#/core/http/shapes'
import { encoded } from '#/core/http/url'

export const flights = {
  getFollowedFlights: () => get(list, '/flights/'),
  getFollowedFlight: (flightId: string | number) => get(record, encoded`/flights/${flightId}`),
  followFlight: (flightNumber: string, flightId: string | number) =>
    post(nothing, '/flights/', { flightNumber, flightId }),
  unfollowFlight: (flightId: string | number) => remove(nothing, encoded`/flights/${flightId}`),
}
