/*
 * Maps the route keys for referrals, lead forms, application links and events to loaders. A loader
 * imports its page when called and returns the named export, so renaming an export breaks the
 * build here and not at run time.
 */
import type { ScreenTable } from '#/app/screens/table'

export const leadScreens = {
  CUSTOM_QR_PAGE: async () => (await import('#/leads/links/CustomQRPage')).CustomQRPage,
  LEAD_REFINEMENT_CENTER_PAGE: async () =>
    (await import('#/leads/links/LeadRefinementCenterPage')).LeadRefinementCenterPage,
  RECRUITER_QR_CODE_PAGE: async () =>
    (await import('#/leads/links/RecruiterQRCodePage')).RecruiterQRCodePage,
  REFERRAL_LOG_PAGE: async () => (await import('#/leads/log/ReferralLogPage')).ReferralLogPage,
  REFER_A_FRIEND_PAGE: async () =>
    (await import('#/leads/refer/ReferAFriendPage')).ReferAFriendPage,
  // The custom and the generic application are separate pages, and only the generic key ends in
  // `PAGE`.
  SEND_CUSTOM_APPLICATION: async () =>
    (await import('#/leads/links/CustomApplicationPage')).CustomApplicationPage,
  SEND_GENERIC_APPLICATION_PAGE: async () =>
    (await import('#/leads/links/GenericApplicationPage')).GenericApplicationPage,
  SEND_LEAD_FORM_PAGE: async () => (await import('#/leads/form/LeadFormPage')).LeadFormPage,
  SEND_LEAD_LANDING_PAGE: async () =>
    (await import('#/leads/SendLeadLandingPage')).SendLeadLandingPage,
  SEND_REFERRAL_SMS_PAGE: async () =>
    (await import('#/leads/form/SendReferralSMSPage')).SendReferralSMSPage,
  // The event list, its details and its leads are three routes with a module each.
  TALLUX_EVENTS: async () => (await import('#/leads/events/TalluxEventsPage')).TalluxEventsPage,
  TALLUX_EVENT_DETAILS: async () =>
    (await import('#/leads/events/TalluxEventDetailsPage')).TalluxEventDetailsPage,
  TALLUX_EVENT_LEADS: async () =>
    (await import('#/leads/events/TalluxEventLeadsPage')).TalluxEventLeadsPage,
  // The export's name matches neither the key nor the module, `SendReferralScreens`, so look for
  // `SendReferralManagerPage` to find the code behind this route.
  TALLUX_TF_PAGE: async () =>
    (await import('#/leads/form/SendReferralScreens')).SendReferralManagerPage,
  VIEW_LEAD_PAGE: async () => (await import('#/leads/view/ViewLeadPage')).ViewLeadPage,
} satisfies ScreenTable
