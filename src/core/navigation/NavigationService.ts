import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  StackActions,
} from '@react-navigation/core'
import { find, isWithoutTabs, remove, resolve, type Target, wayTo } from '#/core/navigation/resolve'
import { NAV_ROUTES } from '#/core/navigation/routes'

type RootParams = Record<string, object | undefined>

/** The state of a navigator. That of a nested one can be partial, without an index and keys. */
interface FocusedState {
  index?: number
  routes: readonly { name: string; key?: string; state?: FocusedState }[]
}

/** Changes screen from anywhere: tasks, notification taps and components without a navigator. */
class Navigation {
  readonly navigationRef = createNavigationContainerRef<RootParams>()

  /** Resolves once a navigator that has this screen is mounted. */
  reachable(name: string) {
    return new Promise<void>((resolve) => {
      const check = () => {
        const root = this.getRootState()
        if (!root || !find(root, name)) return
        for (const end of ends) end()
        resolve()
      }
      const ends = (['ready', 'state'] as const).map((event) =>
        this.navigationRef.addListener(event, check),
      )
      check()
    })
  }

  dispatch(action: NavigationAction) {
    return this.whenReady(() => this.navigationRef.dispatch(action))
  }

  getCurrentRoute() {
    return this.navigationRef.isReady() ? this.navigationRef.getCurrentRoute() : undefined
  }

  resetRoot(state?: Parameters<typeof this.navigationRef.resetRoot>[0]) {
    return this.whenReady(() => this.navigationRef.resetRoot(state))
  }

  getRootState(): NavigationState | undefined {
    return this.navigationRef.isReady() ? this.navigationRef.getRootState() : undefined
  }

  /** The side menu covers the screens without changing which one is focused. */
  isMenuOpen() {
    const root = this.getRootState()
    const drawer = root && find(root, NAV_ROUTES.TABS_NAVIGATOR_VIEW_ROUTE)?.state
    const history = drawer?.history as { type: string }[] | undefined
    return history?.some(({ type }) => type === 'drawer') === true
  }

  /** Whether the screen with this name or key, or one inside of it, is focused and not covered by the side menu. */
  isInFront(screen: string | undefined) {
    let state: FocusedState | undefined = this.getRootState()
    // Without a navigator, nothing else can be.
    if (!state) return true
    if (this.isMenuOpen()) return false
    while (state) {
      const focused: FocusedState['routes'][number] | undefined = state.routes[state.index ?? 0]
      if (screen && (focused?.name === screen || focused?.key === screen)) return true
      state = focused?.state
    }
    return false
  }

  getCurrentOptions() {
    return this.navigationRef.isReady() ? this.navigationRef.getCurrentOptions() : undefined
  }

  /** A target several navigators deep, the outermost first; back from it leads through them. */
  createDeepNavigationAction(
    names: readonly [string, ...string[]],
    params?: object,
    initial = false,
  ) {
    const [name, ...inner] = names
    return {
      name,
      params: inner.reduceRight<object | undefined>(
        (built, screen) => ({ screen, initial, params: built }),
        params,
      ),
    }
  }

  /** Resets the nearest navigator that has this screen to it alone. */
  resetAndNavigate(name: string, params?: object) {
    return this.inNavigator({ name, params }, () =>
      CommonActions.reset({ index: 0, routes: [{ name, params }] }),
    )
  }

  /** Replaces the screen on top, or returns to the one beneath it when that is the new one. */
  replaceAndNavigate(name: string, params?: object) {
    const root = this.getRootState()
    const { routes = [], index = 0 } = (root && find(root, name)?.state) ?? {}
    // Not to one further down: that would close the pages between, such as a form with unsaved changes.
    if (routes[index - 1]?.name === name) return this.navigate(name, params)
    return this.inNavigator({ name, params }, ({ routes, index }) => ({
      ...StackActions.replace(name, params),
      source: routes[index]?.key,
    }))
  }

  navigate(name: string, params?: object) {
    return this.open({ name, params })
  }

  /** The same, but replaces an open copy by a new screen. */
  navigateAnew(name: string, params?: object) {
    return this.open({ name, params, anew: true })
  }

  goBack() {
    return this.whenReady(() => {
      if (this.navigationRef.canGoBack()) this.navigationRef.goBack()
    })
  }

  /** Closes all screens with such parameters, in every tab and also beneath others. */
  closeAll(isGone: (params: object) => boolean) {
    const root = this.getRootState()
    for (const action of root ? remove(root, isGone) : []) this.navigationRef.dispatch(action)
  }

  /** Opens a screen on top, even when a copy of it is open. */
  push(name: string, params?: object) {
    return this.inNavigator({ name, params }, () => StackActions.push(name, params))
  }

  private open(target: Target) {
    return this.whenReady(() => {
      const root = this.getRootState()
      if (!root) return
      if (find(root, target.name) || !isWithoutTabs(root)) {
        for (const action of resolve(root, target)) this.navigationRef.dispatch(action)
        return
      }
      // Retries when the tabs have mounted: their code is still loading, and one may have the screen.
      const end = this.navigationRef.addListener('state', () => {
        end()
        this.open(target)
      })
    })
  }

  /** Dispatches to the nearest mounted navigator that has the screen; else opens it in its own tab. */
  private inNavigator(target: Target, make: (state: NavigationState) => NavigationAction) {
    return this.whenReady(() => {
      const root = this.getRootState()
      const place = root && find(root, target.name)
      if (!place) {
        this.open(target)
        return
      }
      const action = { ...make(place.state), target: place.state.key }
      for (const step of [...wayTo(place), action]) this.navigationRef.dispatch(step)
    })
  }

  private whenReady(act: () => void) {
    if (!this.navigationRef.isReady()) return false
    act()
    return true
  }
}

export const NavigationService = new Navigation()
