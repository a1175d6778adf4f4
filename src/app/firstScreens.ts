import { AuthScreens } from '#/auth/AuthScreens'
import { NAV_ROUTES, STACK_ROUTES } from '#/core/navigation/routes'
import type { FirstScreens } from '#/navigation/ScreenSource'

/**
 * The screens that the app can open on. They are not in the table of all other screens, so that the
 * start doesn't load it. The first screen of signed-out users is part of the main bundle.
 */
export const firstScreens: FirstScreens = {
  [STACK_ROUTES.AUTH_STACK]: async () => AuthScreens,
  [STACK_ROUTES.APP_STACK]: async () =>
    (await import('#/navigation/drawer/DrawerMenuNavigator')).DrawerMenuNavigator,
  [NAV_ROUTES.HOME_PAGE]: async () => (await import('#/home/page/HomePage')).HomePage,
}

export const otherScreens = async () => (await import('#/app/screens')).screens
