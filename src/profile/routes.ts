import type { MODAL_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import type { User } from '#/profile/records'
import type { CareerRedirect } from '#/profile/requests'

type Routes = typeof NAV_ROUTES
type Modals = typeof MODAL_ROUTES

declare module '#/core/navigation/params' {
  interface RouteParams
    extends Record<Routes['PROFILE_PAGE'], { profile?: User; title?: string } | undefined>,
      Record<Routes['PROFILE_DELETE_PAGE'], { passwordVerified?: boolean } | undefined>,
      Record<Modals['EMAIL_VERIFICATION_MODAL'], { email: string; redirect?: CareerRedirect }> {}
}
