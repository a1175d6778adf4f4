import type { RootState } from '#/core/store/state'

export const selectActiveFlights = (state: RootState) => state.flight.activeFlights
export const selectRecentFlights = (state: RootState) => state.flight.recent
export const selectRecentlyUpdatedFlights = (state: RootState) => state.flight.recentlyUpdated
export const selectCmsFollowedFlights = (state: RootState) => state.flight.cmsFollowedFlights

export const selectHasFlights = ({ flight }: RootState) =>
  [flight.activeFlights, flight.recent, flight.cmsFollowedFlights, flight.recentlyUpdated].some(
    (flights) => flights?.length,
  )
