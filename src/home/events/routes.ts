/*
 * Types the params of the event page's route: one whole event record, or none.
 */
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { EventRecord } from '#/home/events/requests'

declare module '#/core/navigation/params' {
  interface RouteParams {
    [NAV_ROUTES.EVENT_PAGE]: { event: EventRecord } | undefined
  }
}
