import type { ParamsOfRoute } from '#/core/navigation/params'
import type { RouteName, TAB_ROUTES } from '#/core/navigation/routes'
import { type ParamsAndMeta, type RequestAction, request } from '#/core/requests/request'
import { actionType, requestType } from '#/core/requests/requestType'
import type { LinkParts } from '#/platform/linkParts'

export interface NavigateParams<R extends RouteName = RouteName> {
  route: R
  params?: ParamsOfRoute<R>
}

export interface RouteChange {
  route: string
  params?: object
  previousRouteName?: string
}

/** A notification that the user opened, as it was pushed or as the list of them holds it. */
export interface OpenedNotification {
  title?: string | null
  body?: string | null
  /** Its type and parameters: external input, not validated yet. */
  data?: Readonly<Record<string, unknown>> | null
}

export const navigationActions = {
  CANCEL_BIOMETRICS: actionType('CANCEL_BIOMETRICS'),
  GO_BACK: requestType('GO_BACK'),
  NAVIGATE: requestType<NavigateParams, RequestAction<NavigateParams>>('NAVIGATE'),
  AFTER_NAVIGATE: requestType<RouteChange>('AFTER_NAVIGATE'),
  PUSH: requestType<NavigateParams, RequestAction<NavigateParams>>('PUSH'),
  REPLACE_AND_NAVIGATE: requestType<NavigateParams>('REPLACE_AND_NAVIGATE'),
  RESET_AND_NAVIGATE: requestType<NavigateParams, RequestAction<NavigateParams>>(
    'RESET_AND_NAVIGATE',
  ),
  HANDLE_NOTIFICATION_NAVIGATION: requestType<
    { notification: OpenedNotification },
    RequestAction<{ notification: OpenedNotification }>
  >('HANDLE_NOTIFICATION_NAVIGATION'),
  HANDLE_DEEP_LINKING_NAVIGATION: requestType<{ parsedUrl?: LinkParts }>(
    'HANDLE_DEEP_LINKING_NAVIGATION',
  ),
}

type RouteArguments<R extends RouteName> =
  undefined extends ParamsOfRoute<R> ? [params?: ParamsOfRoute<R>] : [params: ParamsOfRoute<R>]

/** Names a screen; what it takes is checked against the screen's own row of `RouteParams`. */
export function target<R extends RouteName>(route: R, ...[params]: RouteArguments<R>) {
  return { route, params } as NavigateParams
}

/** A screen of a tab, the tab's own first screen beneath it. */
export function inTab<R extends RouteName>(
  tab: (typeof TAB_ROUTES)[keyof typeof TAB_ROUTES],
  ...args: [screen: R, ...RouteArguments<R>]
) {
  const { route: screen, params } = target(...args)
  return target(tab, { screen, initial: false, params })
}

/** A request to open a screen. */
export function navigate<R extends RouteName>(...args: [route: R, ...RouteArguments<R>]) {
  return request(navigationActions.NAVIGATE, target(...args))
}

/** A request to open a screen on top of the current one, also when a copy of it is open beneath. */
export function push<R extends RouteName>(...args: [route: R, ...RouteArguments<R>]) {
  return request(navigationActions.PUSH, target(...args))
}

/** A request to open a screen that replaces all open ones. */
export function resetAndNavigate<R extends RouteName>(...args: [route: R, ...RouteArguments<R>]) {
  return request(navigationActions.RESET_AND_NAVIGATE, target(...args))
}

export function goBack(...[, meta]: ParamsAndMeta<undefined>) {
  return request(navigationActions.GO_BACK, undefined, meta)
}
