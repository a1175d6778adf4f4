/*
 * Stores the flights that two demo users follow: `plant` puts one record per flight under the
 * user's id, keyed by `FLIGHT` plus the flight's id.
 */
import { FLIGHT, type FollowedFlight } from '../../backend/flights.ts'
import { records } from '../../store/records.ts'

const followed: Record<string, FollowedFlight[]> = {
  'user-general': [{ flightNumber: '412', flightId: '3' }],
  'user-instructor': [
    { flightNumber: '412', flightId: '3' },
    { flightNumber: '405', flightId: '2' },
  ],
}

export function plant(): void {
  for (const [id, flights] of Object.entries(followed))
    for (const flight of flights) records.put(id, FLIGHT + flight.flightId, flight)
}
