/*
 * Derives the rows and markers of the list page from the stored points, memoized so that the
 * results keep their identity until the points change.
 */
import { createSelector } from 'reselect'
import { pinLabel } from '#/components/maps/pinLabel'
import { type MapMarker, PinTypes } from '#/components/maps/records'
import type { RootState } from '#/core/store/state'

export const selectPoi = (state: RootState) => state.poiData

/** The points that have a place on the map. */
export const poiSelector = createSelector(
  (state: RootState) => state.poiData.poiData,
  (points) => points.filter(({ lat, lng }) => lat && lng),
)

/**
 * The filter has already dropped points without coordinates, so the defaults of 0 only satisfy the
 * types.
 */
export const selectPoiMarkers = createSelector(poiSelector, (points) =>
  points.map(
    ({ id, name, lat = 0, lng = 0 }, index): MapMarker => ({
      key: String(id),
      coordinate: { latitude: lat, longitude: lng },
      title: name,
      type: PinTypes.DEFAULT,
      pinLabel: pinLabel(index),
    }),
  ),
)
