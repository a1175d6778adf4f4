import type { routeVersion } from '#/core/cms/operations/app'
import { requestType } from '#/core/requests/requestType'

export type RouteVersion = ReturnType<typeof routeVersion>

export interface MinimumVersions {
  minimumVersion?: string
  routes: readonly RouteVersion[]
}

export const GET_VERSION_CHECKS = requestType<undefined, MinimumVersions>('GET_VERSION_CHECKS')
export const CHECK_MAIN_VERSION = requestType('CHECK_MAIN_VERSION')
