import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { TalluxCalendarEvent } from '#/leads/events/records'
import type { Lead, ReferralListItem } from '#/leads/records'

declare module '#/core/navigation/params' {
  interface RouteParams {
    /** The lead that a custom application link was made for. */
    [NAV_ROUTES.CUSTOM_QR_PAGE]: Lead | undefined
    [NAV_ROUTES.LEAD_REFINEMENT_CENTER_PAGE]: { isRecruiter?: boolean } | undefined
    [NAV_ROUTES.REFER_A_FRIEND_PAGE]: { analyticId?: string } | undefined
    /** With `fastTrack` the page takes one number only. */
    [NAV_ROUTES.SEND_REFERRAL_SMS_PAGE]: { fastTrack?: boolean } | undefined
    [NAV_ROUTES.TALLUX_EVENT_DETAILS]: { event?: TalluxCalendarEvent; eventId?: string } | undefined
    [NAV_ROUTES.TALLUX_EVENT_LEADS]: { event: TalluxCalendarEvent } | undefined
    [NAV_ROUTES.VIEW_LEAD_PAGE]: { lead: ReferralListItem } | undefined
  }
}
