/*
 * Loads the login prompt and the password form through dynamic imports, when their loaders are
 * called.
 */
import type { ScreenTable } from '#/app/screens/table'

export const authScreens = {
  ENCOURAGE_LOGIN_MODAL: async () =>
    (await import('#/auth/EncourageLoginModal')).EncourageLoginModal,
  UPDATE_PASSWORD_PAGE: async () => (await import('#/auth/PasswordUpdate')).PasswordUpdate,
} satisfies ScreenTable
