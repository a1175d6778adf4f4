import {
  CommonActions,
  DrawerActions,
  type NavigationAction,
  type NavigationState,
  StackActions,
  TabActions,
} from '@react-navigation/core'
import { NAV_ROUTES, STACK_ROUTES, TAB_ROUTES } from '#/core/navigation/routes'
import { TAB_SCREENS, type TabRoute } from '#/core/navigation/tables'

/** A screen to open; one inside a navigator is named by `screen` in that navigator's parameters. */
export interface Target {
  name: string
  params?: object
  /** Replaces an open copy by a new screen instead of reusing it. */
  anew?: boolean
}

/** A navigator on the path to a screen, and the index of its route on that path. */
interface Step {
  state: NavigationState
  index: number
}

interface Place {
  state: NavigationState
  path: Step[]
}

const tabOrder = Object.keys(TAB_SCREENS) as TabRoute[]

/** Routes in a stack that are navigators themselves: opened without parameters, they keep theirs. */
const navigatorNames: readonly string[] = Object.values(STACK_ROUTES)

/**
 * Returns the actions that open a screen, none when no navigator has it. An open copy is reused: the
 * screens above it close, and it gets the new parameters, or loses its own when there are none.
 * The navigator nearest to the focused screen wins, then other mounted tabs, then the tab table.
 */
export function resolve(root: NavigationState, target: Target): NavigationAction[] {
  const { name, params } = target
  // An outdated app can only be updated.
  if (root.routes[root.index]?.name === NAV_ROUTES.UPDATE_APP_PAGE) return []
  const place = find(root, name)
  if (place) return [...wayTo(place), ...open(place.state, target)]

  const tabs = find(root, TAB_ROUTES.HOME_TAB)
  const tab = tabOrder.find(
    (one) => tabs?.state.routeNames.includes(one) && TAB_SCREENS[one].some((it) => it === name),
  )
  if (!tabs || !tab) return []
  const nested = { screen: name, params, initial: false }
  return [...wayTo(tabs), ...open(tabs.state, { name: tab, params: nested })]
}

/** The navigator nearest to the focused screen that has this route, and the path to it. */
export function find(root: NavigationState, name: string): Place | undefined {
  for (const place of navigators(root, [])) if (place.state.routeNames.includes(name)) return place
  return undefined
}

/** The actions that remove screens with such parameters from all stacks, also from beneath others. */
export const remove = (root: NavigationState, isGone: (params: object) => boolean) =>
  [...navigators(root, [])].flatMap(({ state }) =>
    state.routes
      .filter(({ params }) => params && isGone(params))
      .map(({ key }) => ({ ...StackActions.pop(), source: key, target: state.key })),
  )

/** The actions that focus a navigator. */
export const wayTo = ({ path }: Place) => path.flatMap(focus)

/** Whether the signed-in navigator is mounted, but its tabs are not yet. */
export const isWithoutTabs = (root: NavigationState) =>
  root.routes.some(({ name }) => name === STACK_ROUTES.APP_STACK) &&
  !find(root, TAB_ROUTES.HOME_TAB)

/** All mounted navigators, the nearest to the focused screen first. */
function* navigators(state: NavigationState, path: Step[]): Generator<Place> {
  const inside = (index: number) => {
    const child = state.routes[index]?.state
    return isMounted(child) ? navigators(child, [...path, { state, index }]) : []
  }
  yield* inside(state.index)
  yield { state, path }
  for (const index of others(state)) yield* inside(index)
}

/** Routes besides the focused one: in a stack from the top down, tabs in the order of the table. */
function others({ type, routes, index }: NavigationState) {
  const indices = routes.map((_, at) => at).filter((at) => at !== index)
  if (type === 'stack') return indices.reverse()
  const rank = (at: number) => tabOrder.indexOf(routes[at]?.name as TabRoute)
  return indices.sort((a, b) => rank(a) - rank(b))
}

function isMounted(state: unknown): state is NavigationState {
  return typeof state === 'object' && state !== null && 'routeNames' in state && 'key' in state
}

/** The actions that focus a route of a navigator. */
function focus({ state, index }: Step): NavigationAction[] {
  const route = state.routes[index]
  // An open side menu would cover the screen.
  if (state.type === 'drawer') return [{ ...DrawerActions.closeDrawer(), target: state.key }]
  if (!route || index === state.index) return []
  if (state.type !== 'stack') return [{ ...TabActions.jumpTo(route.name), target: state.key }]
  // A form that confirms first dispatches this again later, when another screen may be on top.
  const source = state.routes[state.index]?.key
  return [{ ...StackActions.pop(state.index - index), source, target: state.key }]
}

/** Opens a screen in its navigator, and the nested screens that its parameters name. */
function open(state: NavigationState, { name, params, anew }: Target): NavigationAction[] {
  const index = state.routes.findLastIndex(
    (route, at) => route.name === name && (state.type !== 'stack' || at <= state.index),
  )
  const route = state.routes[index]
  const nested = nestedTarget(params)

  if (!state.routeNames.includes(name)) return []
  if (!route) return [{ ...StackActions.push(name, params), target: state.key }]
  if (nested && isMounted(route.state)) {
    return [...focus({ state, index }), ...open(route.state, nested)]
  }
  if (nested && state.type !== 'stack') {
    return [{ ...TabActions.jumpTo(name, params), target: state.key }]
  }
  const front = focus({ state, index })
  if (anew && state.type === 'stack') {
    const replace = { ...StackActions.replace(name, params), source: route.key, target: state.key }
    return [...front, replace]
  }
  const keepsParams = state.type !== 'stack' || navigatorNames.includes(name)
  if (!params && (keepsParams || !route.params)) return front
  return [...front, { ...CommonActions.replaceParams(params as object), source: route.key }]
}

function nestedTarget(params: object | undefined): Target | undefined {
  const { screen, params: inner } = (params ?? {}) as { screen?: unknown; params?: object }
  return typeof screen === 'string' ? { name: screen, params: inner } : undefined
}
