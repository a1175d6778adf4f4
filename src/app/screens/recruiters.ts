import type { ScreenTable } from '#/app/screens/table'

export const recruiterScreens = {
  FIND_RECRUITER_PAGE: async () =>
    (await import('#/recruiters/finder/FindRecruiterPage')).FindRecruiterPage,
  RECRUITER_PAGE: async () => (await import('#/recruiters/finder/RecruiterPage')).RecruiterPage,
  // Sorted by name.
  CONNECTIONS_PAGE: async () =>
    (await import('#/recruiters/connections/ConnectionsPage')).ConnectionsPage,
  ENTER_CODE_PAGE: async () =>
    (await import('#/recruiters/connections/EnterCodePage')).EnterCodePage,
  SCAN_CODE_PAGE: async () => (await import('#/recruiters/connections/ScanCodePage')).ScanCodePage,
  SHARE_CODE_PAGE: async () =>
    (await import('#/recruiters/connections/ShareCodePage')).ShareCodePage,
} satisfies ScreenTable
