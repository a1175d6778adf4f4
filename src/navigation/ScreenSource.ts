import type { MODAL_ROUTES, NAV_ROUTES, RouteName, STACK_ROUTES } from '#/core/navigation/routes'
import type { AnyScreen, Screen } from '#/core/navigation/screen'
import type { TAB_SCREENS, TabRoute } from '#/core/navigation/tables'

export type ScreenRoute =
  | (typeof TAB_SCREENS)[TabRoute][number]
  | (typeof MODAL_ROUTES)[keyof typeof MODAL_ROUTES]
  | (typeof STACK_ROUTES)['AUTH_STACK' | 'APP_STACK']
  | (typeof NAV_ROUTES)['UPDATE_APP_PAGE']

/** Where the code of each screen comes from. */
export type Screens = { readonly [R in ScreenRoute]: () => Promise<Screen<R>> }

/** Fetches the code of screens when they are wanted, once each. */
export class ScreenSource {
  private readonly screens: Screens
  private ready: ReadonlyMap<string, AnyScreen> = new Map()
  private readonly listeners = new Set<() => void>()

  constructor(screens: Screens) {
    this.screens = screens
  }

  readonly watch = (listener: () => void) => {
    this.listeners.add(listener)
    return () => void this.listeners.delete(listener)
  }

  readonly getReady = () => this.ready

  /** Whether this is the name of a screen that cannot be seen yet. */
  isAwaited(name: string) {
    return name in this.screens && !this.ready.has(name)
  }

  async fetch(...names: RouteName[]) {
    const missing = names.filter((name): name is ScreenRoute => !this.ready.has(name))
    const found = await Promise.all(
      missing.map(async (name) => [name, await this.screens[name]()] as const),
    )
    if (found.length === 0) return
    this.ready = new Map([...this.ready, ...found])
    for (const listener of this.listeners) listener()
  }
}
