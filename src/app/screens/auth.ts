import { MODAL_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import type { OtherScreens } from '#/navigation/ScreenSource'

export const authScreens = {
  [MODAL_ROUTES.ENCOURAGE_LOGIN_MODAL]: async () =>
    (await import('#/auth/EncourageLoginModal')).EncourageLoginModal,
  [NAV_ROUTES.UPDATE_PASSWORD_PAGE]: async () =>
    (await import('#/auth/PasswordUpdate')).PasswordUpdate,
} satisfies Partial<OtherScreens>
