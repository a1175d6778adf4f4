import { Record, type RecordOf } from 'immutable'
import type { routeVersion } from '#/core/cms/operations/app'
import { requestType } from '#/core/requests/requestType'
import { slice } from '#/core/store/slice'
import type { RootState } from '#/core/store/state'

export type RouteVersion = ReturnType<typeof routeVersion>

export interface MinimumVersions {
  minimumVersion?: string
  routes: readonly RouteVersion[]
}

export const GET_VERSION_CHECKS = requestType<undefined, MinimumVersions>('GET_VERSION_CHECKS')
export const CHECK_MAIN_VERSION = requestType('CHECK_MAIN_VERSION')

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
