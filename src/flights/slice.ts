import { Record, type RecordOf } from 'immutable'
import { slice } from '#/core/store/slice'
import type { Flight, FollowedFlight } from '#/flights/records'
import { flightActions } from '#/flights/requests'

interface FlightFields {
  /** The one that the flight's page shows; null is the example flight. */
  flight: Flight | null
  /** Those opened last, the newest first. */
  recent: readonly Flight[]
  followedFlights: readonly FollowedFlight[]
  /** The same flights as the content service describes them; unknown until they are asked for. */
  cmsFollowedFlights: readonly Flight[] | undefined
}

export type FlightState = RecordOf<FlightFields>

declare module '#/core/store/state' {
  interface RootState {
    flight: FlightState
  }
}

export const FlightState = Record<FlightFields>({
  flight: null,
  recent: [],
  followedFlights: [],
  cmsFollowedFlights: undefined,
})

const MOST_RECENT = 5

const addToRecent = (recent: readonly Flight[], flight: Flight | null) =>
  flight ? [flight, ...recent.filter(({ id }) => id !== flight.id)].slice(0, MOST_RECENT) : recent

export const flight = slice(FlightState(), (on) => {
  on(flightActions.SELECT_FLIGHT, (state, { flight }) =>
    state.set('flight', flight).update('recent', (recent) => addToRecent(recent, flight)),
  )
  on(flightActions.FETCH_FOLLOWED_FLIGHTS, (state, { flights, cmsFollowedFlights }) =>
    state.set('followedFlights', flights).set('cmsFollowedFlights', cmsFollowedFlights),
  )
})
