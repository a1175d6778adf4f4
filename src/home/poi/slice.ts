/*
 * Keeps the fetched points in an immutable record. Record and field share a name, which is why
 * selectors read `state.poiData.poiData`.
 */
import { Record, type RecordOf } from 'immutable'
import type { ActionType } from '#/core/requests/requestType'
import { slice } from '#/core/store/slice'
import type { PointOfInterest } from '#/home/poi/records'
import { brennickActions } from '#/home/poi/requests'

interface PoiFields {
  /** In the service's order. */
  poiData: readonly PointOfInterest[]
}

type PoiState = RecordOf<PoiFields>

declare module '#/core/store/state' {
  interface RootState {
    poiData: PoiState
  }
}

const PoiState = Record<PoiFields>({ poiData: [] })

export const poiData = slice(PoiState(), (on) => {
  // Registered under the plain action type, this handler empties the list; the one below fills it
  // with the fetched points.
  on.action(brennickActions.FETCH_BRENNICK_POI as string as ActionType, (state) =>
    state.set('poiData', []),
  )
  on(brennickActions.FETCH_BRENNICK_POI, (state, points) => state.set('poiData', points))
})
