import { createSelector } from 'reselect'
import type { RootState } from '#/core/store/state'
import { type BmtGalleryPhoto, galleryPhotosArray } from '#/flights/galleryPhotos'

/** The selected flight; null for the example flight. */
export const selectFlight = (state: RootState) => state.flight.flight
export const selectActiveFlights = (state: RootState) => state.flight.activeFlights
export const selectRecentFlights = (state: RootState) => state.flight.recent
export const selectRecentlyUpdatedFlights = (state: RootState) => state.flight.recentlyUpdated
export const selectCmsFollowedFlights = (state: RootState) => state.flight.cmsFollowedFlights

export const selectHasFlights = ({ flight }: RootState) =>
  [flight.activeFlights, flight.recent, flight.cmsFollowedFlights, flight.recentlyUpdated].some(
    (flights) => flights?.length,
  )

/** The selected flight's photos at the content service; those at the photo service are queries. */
export const selectFlightPhotos = createSelector(selectFlight, (flight) =>
  galleryPhotosArray(flight?.bmtphotos ?? []),
)

const LAST_WEEK = 8

/** The same by week, from 0 to 8. A week without photos has no entry. */
export const selectFlightPhotosByWeek = createSelector(selectFlightPhotos, (photos) => {
  const byWeek: (BmtGalleryPhoto[] | undefined)[] = []
  for (const photo of photos) {
    const { week = -1 } = photo
    if (week >= 0 && week <= LAST_WEEK) byWeek[week] = [...(byWeek[week] ?? []), photo]
  }
  return byWeek
})
