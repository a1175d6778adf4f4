/*
 * Keeps the screens whose code has loaded and tells watchers when more arrive. `fetch` takes route
 * names, loads the missing ones through one of two tables of loaders and publishes them together;
 * `watch` and `getReady` have the subscribe and snapshot shape that React's `useSyncExternalStore`
 * takes. The second table sits behind a function of its own, which is not called until a name
 * outside the first table is wanted.
 */
import type { MODAL_ROUTES, NAV_ROUTES, RouteName, STACK_ROUTES } from '#/core/navigation/routes'
import type { AnyScreen, Screen } from '#/core/navigation/screen'
import type { TAB_SCREENS, TabRoute } from '#/core/navigation/tables'

export type ScreenRoute =
  | (typeof TAB_SCREENS)[TabRoute][number]
  | (typeof MODAL_ROUTES)[keyof typeof MODAL_ROUTES]
  | (typeof STACK_ROUTES)['AUTH_STACK' | 'APP_STACK']
  | (typeof NAV_ROUTES)['UPDATE_APP_PAGE']

/** Those that the app can open on. */
type FirstRoute =
  (typeof STACK_ROUTES)['AUTH_STACK' | 'APP_STACK'] | (typeof NAV_ROUTES)['HOME_PAGE']

/** Where the code of screens comes from. */
export type Screens<R extends ScreenRoute> = { readonly [Name in R]: () => Promise<Screen<Name>> }
export type FirstScreens = Screens<FirstRoute>
export type OtherScreens = Screens<Exclude<ScreenRoute, FirstRoute>>

type Code = Readonly<Record<string, () => Promise<AnyScreen>>>

/** Fetches the code of screens on demand, once each. */
export class ScreenSource {
  private readonly first: Code
  private readonly others: () => Promise<Code>
  private ready: ReadonlyMap<string, AnyScreen> = new Map()
  private readonly requested = new Set<string>()
  private readonly listeners = new Set<() => void>()

  constructor(first: FirstScreens, others: () => Promise<OtherScreens>) {
    this.first = first
    this.others = others
  }

  readonly watch = (listener: () => void) => {
    this.listeners.add(listener)
    return () => void this.listeners.delete(listener)
  }

  readonly getReady = () => this.ready

  /** Whether this screen's code was requested and has not loaded yet. */
  isAwaited(name: string) {
    return this.requested.has(name) && !this.ready.has(name)
  }

  async fetch(...names: RouteName[]) {
    const missing = names.filter((name) => !this.ready.has(name))
    // Marked before the first await, so `isAwaited` is true as soon as `fetch` is called. A name
    // whose load fails stays marked, and so stays awaited until a later `fetch` succeeds.
    for (const name of missing) this.requested.add(name)
    // One failed load rejects the whole call, and then none of its screens are published.
    const found = await Promise.all(
      missing.map(async (name) => [name, await this.load(name)] as const),
    )
    // With nothing new, the map keeps its identity and no listener runs.
    if (found.length === 0) return
    // A new map instead of a changed one, so that a comparison by identity sees the difference. It
    // copies `this.ready` after the await, which keeps what a parallel `fetch` has added
    // meanwhile.
    this.ready = new Map([...this.ready, ...found])
    for (const listener of this.listeners) listener()
  }

  private async load(name: string) {
    const load = this.first[name] ?? (await this.others())[name]
    if (!load) throw new Error(`There is no screen ${name}`)
    return load()
  }
}
