import { get } from '../server/endpoint.ts'
import { HttpError } from '../server/HttpError.ts'
import { records } from '../store/records.ts'
import { signedIn } from './callers.ts'

export interface FollowedFlight {
  flightNumber: string
  flightId: string
}

export const FLIGHT = 'flight_'

export const flightEndpoints = [
  get('/flights/', signedIn, ({ caller }) => records.list<FollowedFlight>(caller.id, FLIGHT)),

  // Whether the menu offers a graduate's orders.
  get('/wenlo/checkAccountOrders', signedIn, ({ caller }) => {
    const orders = records.get(caller.id, 'orders')
    if (!orders) throw new HttpError(404, 'No connected orders could be found for your account.')
    return orders
  }),
]
