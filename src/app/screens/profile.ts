import { MODAL_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import type { OtherScreens } from '#/navigation/ScreenSource'

export const profileScreens = {
  [NAV_ROUTES.EDIT_PROFILE_PAGE]: async () =>
    (await import('#/profile/edit/EditProfilePage')).EditProfilePage,
  [MODAL_ROUTES.EMAIL_VERIFICATION_MODAL]: async () =>
    (await import('#/profile/edit/EmailVerificationModal')).EmailVerificationModal,
  [NAV_ROUTES.PROFILE_DELETE_PAGE]: async () =>
    (await import('#/profile/ProfileDeletePage')).ProfileDeletePage,
  [NAV_ROUTES.PROFILE_PAGE]: async () => (await import('#/profile/view/ProfilePage')).ProfilePage,
  [NAV_ROUTES.ROLE_REQUEST_PAGE]: async () =>
    (await import('#/profile/RoleRequestPage')).RoleRequestPage,
} satisfies Partial<OtherScreens>
