import type { ScreenTable } from '#/app/screens/table'

export const recruiterScreens: ScreenTable = {
  FIND_RECRUITER_PAGE: async () =>
    (await import('#/recruiters/finder/FindRecruiterPage')).FindRecruiterPage,
  RECRUITER_PAGE: async () => (await import('#/recruiters/finder/RecruiterPage')).RecruiterPage,
}
