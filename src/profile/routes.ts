import type { MODAL_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import type { User } from '#/profile/records'
import type { CareerRedirect } from '#/profile/requests'

declare module '#/core/navigation/params' {
  interface RouteParams {
    /** `profile` is the person as known when the page opens, which then finds newer records by its id. */
    [NAV_ROUTES.PROFILE_PAGE]: { profile: User; title?: string }
    [NAV_ROUTES.PROFILE_DELETE_PAGE]: { passwordVerified?: boolean } | undefined
    [MODAL_ROUTES.EMAIL_VERIFICATION_MODAL]: { email: string; redirect?: CareerRedirect }
  }
}
