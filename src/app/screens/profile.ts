import type { ScreenTable } from '#/app/screens/table'

export const profileScreens = {
  EDIT_PROFILE_PAGE: async () => (await import('#/profile/edit/EditProfilePage')).EditProfilePage,
  EMAIL_VERIFICATION_MODAL: async () =>
    (await import('#/profile/edit/EmailVerificationModal')).EmailVerificationModal,
  PROFILE_DELETE_PAGE: async () => (await import('#/profile/ProfileDeletePage')).ProfileDeletePage,
  PROFILE_PAGE: async () => (await import('#/profile/view/ProfilePage')).ProfilePage,
  ROLE_REQUEST_PAGE: async () => (await import('#/profile/RoleRequestPage')).RoleRequestPage,
} satisfies ScreenTable
