import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { Recruiter } from '#/recruiters/finder/records'

declare module '#/core/navigation/params' {
  interface RouteParams {
    /** The first page of its tab has no back button. */
    [NAV_ROUTES.FIND_RECRUITER_PAGE]: { canNavigateBack?: boolean } | undefined
    [NAV_ROUTES.RECRUITER_PAGE]:
      | {
          id?: string | number
          /** The address of the recruiter's photo. */
          image?: string
          /** The id of the recruiter's account. */
          recruiterId?: string
          recruiter?: Recruiter
        }
      | undefined
    /** From a deep link. */
    [NAV_ROUTES.ENTER_CODE_PAGE]: { code?: string } | undefined
  }
}
