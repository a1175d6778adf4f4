import type { RouteName } from '#/core/navigation/routes'

/**
 * What each screen takes. A feature adds the rows of its own screens where it defines them
 * (`declare module '#/core/navigation/params'`); a screen without a row takes nothing.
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
