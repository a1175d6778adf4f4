import { Record, type RecordOf } from 'immutable'
import { slice } from '#/core/store/slice'
import type { Flight, FollowedFlight } from '#/flights/records'
import { flightActions } from '#/flights/requests'

interface FlightFields {
  activeFlights: readonly Flight[]
  recentlyUpdated: readonly Flight[]
  /** The flights that the user opened last, the newest first. */
  recent: readonly Flight[]
  followedFlights: readonly FollowedFlight[]
  /** The followed flights as the content service describes them; undefined before the first fetch. */
  cmsFollowedFlights: readonly Flight[] | undefined
  /** The number of the flight whose follow was read last. */
  followedFlight: string | undefined
}

export type FlightState = RecordOf<FlightFields>

declare module '#/core/store/state' {
  interface RootState {
    flight: FlightState
  }
}

export const FlightState = Record<FlightFields>({
  activeFlights: [],
  recentlyUpdated: [],
  recent: [],
  followedFlights: [],
  cmsFollowedFlights: undefined,
  followedFlight: undefined,
})

const MAX_RECENT = 5

const without = (flights: readonly Flight[], { id }: Flight) =>
  flights.filter((flight) => flight.id !== id)

const addToRecent = (recent: readonly Flight[], flight: Flight | null) =>
  flight ? [flight, ...without(recent, flight)].slice(0, MAX_RECENT) : recent

const withRecent = (state: FlightState, flight: Flight | null) =>
  state.update('recent', (recent) => addToRecent(recent, flight))

export const flight = slice(FlightState(), (on) => {
  on(flightActions.FETCH_ACTIVE_FLIGHTS, (state, { flights }) =>
    state.set('activeFlights', flights),
  )
  on(flightActions.FETCH_RECENTLY_UPDATED_FLIGHTS, (state, { flights }) =>
    state.set('recentlyUpdated', flights),
  )
  on(flightActions.SELECT_FLIGHT, (state, { flight }) => withRecent(state, flight))
  on(flightActions.SEARCH_FLIGHTS, (state, { flight }) => withRecent(state, flight))

  on(flightActions.FETCH_FOLLOWED_FLIGHTS, (state, { flights, cmsFollowedFlights }) =>
    state.set('followedFlights', flights).set('cmsFollowedFlights', cmsFollowedFlights),
  )
  on(flightActions.GET_FOLLOWED_FLIGHT, (state, { flights }) =>
    state.set('followedFlight', flights.flightNumber),
  )
  on(flightActions.FOLLOW_FLIGHT, (state, { flight }) =>
    state.update('cmsFollowedFlights', (followed = []) => [flight, ...without(followed, flight)]),
  )
  on(flightActions.UNFOLLOW_FLIGHT, (state, { flight }) =>
    state.update('cmsFollowedFlights', (followed) => followed && without(followed, flight)),
  )
})
