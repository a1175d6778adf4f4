import { requestType } from '#/core/requests/requestType'

/** The oldest version of the app in which a screen may be used. */
export interface RouteVersion {
  name: string
  minimumVersion?: string
}

export interface MinimumVersions {
  minimumVersion?: string
  routes: readonly RouteVersion[]
}

export const GET_VERSION_CHECKS = requestType<undefined, MinimumVersions>('GET_VERSION_CHECKS')
export const CHECK_MAIN_VERSION = requestType('CHECK_MAIN_VERSION')
