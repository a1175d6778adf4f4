import { Record, type RecordOf } from 'immutable'
import { slice } from '#/core/store/slice'
import type { RootState } from '#/core/store/state'
import {
  GET_VERSION_CHECKS,
  type MinimumVersions,
  type RouteVersion,
} from '#/core/versions/requests'

type VersionCheckState = RecordOf<MinimumVersions>

declare module '#/core/store/state' {
  interface RootState {
    versionCheckStore: VersionCheckState
  }
}

const VersionCheckState = Record<MinimumVersions>({ minimumVersion: undefined, routes: [] })

export const versionCheckStore = slice(VersionCheckState(), (on) => {
  on(GET_VERSION_CHECKS, (state, { minimumVersion, routes }) =>
    state.merge({ minimumVersion, routes }),
  )
})

export const selectMinimumVersion = (state: RootState) => state.versionCheckStore.minimumVersion
export const selectRoutes = (state: RootState) => state.versionCheckStore.routes
export const selectRoute = (state: RootState, name: string): RouteVersion | undefined =>
  selectRoutes(state).find((route) => route.name === name)
