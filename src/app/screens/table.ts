import { MODAL_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import type { Screen } from '#/core/navigation/screen'
import type { OtherScreens } from '#/navigation/ScreenSource'

const ROUTES = { ...NAV_ROUTES, ...MODAL_ROUTES }

/** By the keys of the routes, where the code of each screen is; it loads when the screen first opens. */
export type ScreenTable = {
  readonly [K in keyof typeof ROUTES as (typeof ROUTES)[K] extends keyof OtherScreens
    ? K
    : never]?: () => Promise<Screen<(typeof ROUTES)[K]>>
}

/** The same by the routes themselves. */
export const byRoute = (table: ScreenTable) =>
  Object.fromEntries(
    Object.entries(table).map(([key, load]) => [ROUTES[key as keyof typeof ROUTES], load]),
  )

export const routesOf = (table: ScreenTable) => Object.keys(byRoute(table))
