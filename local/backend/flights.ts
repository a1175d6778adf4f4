/*
 * Lets callers follow flights, each in a list of their own, and adds the photo endpoints to the
 * same set. The caller's id is the owner of the records, so no path can reach the flights of
 * another user.
 */
import { fields, filled } from '../server/check.ts'
import { get, post, remove } from '../server/endpoint.ts'
import { HttpError } from '../server/HttpError.ts'
import { records } from '../store/records.ts'
import { signedIn } from './callers.ts'
import { photoEndpoints } from './photos.ts'

export interface FollowedFlight {
  flightNumber: string
  flightId: string
}

/**
 * Exported so that other modules can find these records by the same prefix.
 */
export const FLIGHT = 'flight_'

export const flightEndpoints = [
  get('/flights/', signedIn, ({ caller }) => records.list<FollowedFlight>(caller.id, FLIGHT)),

  get('/flights/:id', signedIn, ({ caller, path }) => {
    const followed = records.get<FollowedFlight>(caller.id, FLIGHT + path.id)
    if (!followed) throw new HttpError(404, 'You do not follow this flight')
    return followed
  }),

  post(
    '/flights/',
    signedIn,
    fields({ flightNumber: filled(10), flightId: filled(20) }),
    ({ caller, body }) => {
      // A flight is known by its flightId alone; the same flightNumber can be followed again under
      // another id.
      if (records.get(caller.id, FLIGHT + body.flightId)) {
        throw new HttpError(409, 'You follow this flight already')
      }
      return records.put<FollowedFlight>(caller.id, FLIGHT + body.flightId, body)
    },
  ),

  remove('/flights/:id', signedIn, ({ caller, path }) => {
    // A removal that finds nothing becomes a 404, so repeating it does not succeed twice.
    if (!records.remove(caller.id, FLIGHT + path.id)) {
      throw new HttpError(404, 'You do not follow this flight')
    }
  }),

  ...photoEndpoints,
]
