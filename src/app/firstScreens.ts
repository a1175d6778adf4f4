import { NAV_ROUTES, STACK_ROUTES } from '#/core/navigation/routes'
import type { FirstScreens } from '#/navigation/ScreenSource'

const home = async () => (await import('#/home/HomePage')).HomePage

/**
 * Where the code of the screens is that the app opens on. They stand apart from the long table of all
 * others, for which the start need not wait.
 */
export const firstScreens: FirstScreens = {
  [STACK_ROUTES.AUTH_STACK]: async () => (await import('#/auth/AuthScreens')).AuthScreens,
  async [STACK_ROUTES.APP_STACK]() {
    const stack = import('#/navigation/drawer/DrawerMenuNavigator')
    // It opens on this page, whose code may come at the same time.
    home().catch(() => undefined)
    return (await stack).DrawerMenuNavigator
  },
  [NAV_ROUTES.HOME_PAGE]: home,
}

export const otherScreens = async () => (await import('#/app/screens')).screens
