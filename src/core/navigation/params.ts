import type { RouteName } from '#/core/navigation/routes'

/**
 * The parameters of each screen. A feature adds rows for its own screens in its `routes.ts`; a screen
 * without a row takes none:
 *
 *     declare module '#/core/navigation/params' {
 *       interface RouteParams {
 *         [NAV_ROUTES.CAREER_PAGE]: { slug?: string } | undefined
 *       }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface RouteParams {}

/** A navigator is given the screen to open inside it, as deep as needed. */
interface NestedTarget {
  screen?: string
  params?: object
  initial?: boolean
}

export type ParamsOfRoute<R extends RouteName> = R extends keyof RouteParams
  ? RouteParams[R]
  : NestedTarget | undefined
