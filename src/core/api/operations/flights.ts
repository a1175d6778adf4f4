/*
 * Lists, reads, follows and unfollows flights. No path or body names a user, so these calls can't
 * ask for somebody else's flights by id.
 */
import { get, post, remove } from '#/core/api/backend'
import { acceptStatus } from '#/core/http/acceptStatus'
import { all, listOf, nothing, recordOf, text } from '#/core/http/schemas'
import { encoded } from '#/core/http/url'

/** A flight that a user follows; `flightId` is the content service's id, as text. */
export const followedFlight = recordOf({}, all(text, 'flightNumber', 'flightId'))

export const flights = {
  getFollowedFlights: () => get(listOf(followedFlight), '/flights/'),
  getFollowedFlight: (flightId: string | number) =>
    get(followedFlight, encoded`/flights/${flightId}`),
  followFlight: (flightNumber: string, flightId: string | number) =>
    post(nothing, '/flights/', { flightNumber, flightId }),
  // A 404 is accepted because the flight is then not followed anyway, so unfollowing twice doesn't
  // fail.
  unfollowFlight: (flightId: string | number) =>
    acceptStatus(404, remove(nothing, encoded`/flights/${flightId}`)),
}
