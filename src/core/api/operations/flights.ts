import { get, post, remove } from '#/core/api/backend'
import { all, listOf, nothing, record, recordOf, text } from '#/core/http/schemas'
import { encoded } from '#/core/http/url'

const follows = listOf(recordOf(all(text, 'flightNumber', 'flightId')))

export const flights = {
  getFollowedFlights: () => get(follows, '/flights/'),
  getFollowedFlight: (flightId: string | number) => get(record, encoded`/flights/${flightId}`),
  followFlight: (flightNumber: string, flightId: string | number) =>
    post(nothing, '/flights/', { flightNumber, flightId }),
  unfollowFlight: (flightId: string | number) => remove(nothing, encoded`/flights/${flightId}`),
}
