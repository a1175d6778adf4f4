import { AuthScreens } from '#/auth/AuthScreens'
import { NAV_ROUTES, STACK_ROUTES } from '#/core/navigation/routes'
import type { FirstScreens } from '#/navigation/ScreenSource'

/**
 * Where the code of the screens is that the app opens on. They stand apart from the long table of all
 * others, for which the start need not wait. The little that signed-out people see first comes with
 * the app itself.
 */
export const firstScreens: FirstScreens = {
  [STACK_ROUTES.AUTH_STACK]: async () => AuthScreens,
  [STACK_ROUTES.APP_STACK]: async () =>
    (await import('#/navigation/drawer/DrawerMenuNavigator')).DrawerMenuNavigator,
  [NAV_ROUTES.HOME_PAGE]: async () => (await import('#/home/HomePage')).HomePage,
}

export const otherScreens = async () => (await import('#/app/screens')).screens
