import type { ScreenTable } from '#/app/screens/table'

export const leadScreens: ScreenTable = {
  CUSTOM_QR_PAGE: async () => (await import('#/leads/links/CustomQRPage')).CustomQRPage,
  LEAD_REFINEMENT_CENTER_PAGE: async () =>
    (await import('#/leads/links/LeadRefinementCenterPage')).LeadRefinementCenterPage,
  RECRUITER_QR_CODE_PAGE: async () =>
    (await import('#/leads/links/RecruiterQRCodePage')).RecruiterQRCodePage,
  SEND_CUSTOM_APPLICATION: async () =>
    (await import('#/leads/links/CustomApplicationPage')).CustomApplicationPage,
  SEND_GENERIC_APPLICATION_PAGE: async () =>
    (await import('#/leads/links/GenericApplicationPage')).GenericApplicationPage,
  SEND_LEAD_LANDING_PAGE: async () =>
    (await import('#/leads/SendLeadLandingPage')).SendLeadLandingPage,
}
