/*
 * Mounts a navigation tree without real screens and checks where requests sent through
 * NavigationService lead. App builds a root stack that holds the bottom tabs, each with its own
 * stack filled from the tab tables, and binds the container to the service's shared ref, so a test
 * has to render App before it navigates. Requests run one at a time inside act, because a tab
 * mounts its stack only on its first visit and the next request depends on what is mounted.
 * Results are read back with where or from the service's state.
 */
import {
  createNavigatorFactory,
  type NavigationAction,
  NavigationContainer,
  StackRouter,
  TabRouter,
  useNavigationBuilder,
} from '@react-navigation/native'
import { act, render } from '@testing-library/react-native'
import { createContext, Fragment, type ReactNode, useContext, useState } from 'react'
import { call } from 'typed-redux-saga'
import { NavigationService } from '#/core/navigation/NavigationService'
import { prepareScreen } from '#/core/navigation/prepareScreen'
import {
  HOME_TAB_ROUTES,
  MODAL_ROUTES,
  NAV_ROUTES,
  STACK_ROUTES,
  TAB_ROUTES,
} from '#/core/navigation/routes'
import { FIRST_SCREENS, TAB_SCREENS, type TabRoute } from '#/core/navigation/tables'
import { startStore } from '#/testing/store'

const { APP_STACK, AUTH_STACK } = STACK_ROUTES
const { HOME_TAB, MENU_TAB, MESSAGES_TAB, PROFILE_TAB, NOTIFICATIONS_TAB, FIND_RECRUITER_TAB } =
  TAB_ROUTES
const N = NAV_ROUTES

type Props = { initialRouteName?: string; children: ReactNode }

// Bare navigators over the library's own routers: the drawing is not what is tested.
function StackNavigator(props: Props) {
  // Covered routes are rendered too, so a nested navigator beneath another screen stays mounted
  // and keeps its state.
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props)
  return (
    <NavigationContent>
      {state.routes.map(({ key }) => (
        <Fragment key={key}>{descriptors[key]?.render()}</Fragment>
      ))}
    </NavigationContent>
  )
}

function TabNavigator(props: Props) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(TabRouter, props)
  // Tabs render from their first visit on. With the recruiter tabs the set starts as {1}, the home
  // tab, and becomes {1, 4} after the menu tab; the other stacks have no state until then.
  const [visited] = useState(() => new Set<number>())
  visited.add(state.index)
  return (
    <NavigationContent>
      {state.routes.map(({ key }, index) => (
        <Fragment key={key}>{visited.has(index) && descriptors[key]?.render()}</Fragment>
      ))}
    </NavigationContent>
  )
}

const stackNavigator = createNavigatorFactory(StackNavigator)
const tabNavigator = createNavigatorFactory(TabNavigator)

const Nothing = () => null

/**
 * Turns an action that no navigator handles into an error, so it can't pass for a request that was
 * rightly ignored.
 */
const refuse = ({ type }: NavigationAction) => {
  throw new Error(`No navigator takes ${type}`)
}

const HomeTabs = tabNavigator()
/**
 * ALL is declared first and is therefore the initial tab. GAMES is not declared, which the case
 * that asks for a missing tab needs.
 */
const Home = () => (
  <HomeTabs.Navigator>
    <HomeTabs.Screen name={HOME_TAB_ROUTES.ALL} component={Nothing} />
    <HomeTabs.Screen name={HOME_TAB_ROUTES.EVENTS} component={Nothing} />
  </HomeTabs.Navigator>
)

/**
 * The navigator is created once per tab, outside the returned component. Created during a render,
 * it would be a new component type each time, and React would remount the stack and lose its open
 * screens.
 */
function tabStack(tab: TabRoute) {
  const Stack = stackNavigator()
  return () => (
    <Stack.Navigator initialRouteName={FIRST_SCREENS[tab]}>
      {TAB_SCREENS[tab].map((name) => (
        <Stack.Screen key={name} name={name} component={name === N.HOME_PAGE ? Home : Nothing} />
      ))}
    </Stack.Navigator>
  )
}

const stacks = new Map(Object.values(TAB_ROUTES).map((tab) => [tab, tabStack(tab)]))

/**
 * The flag travels by context because the component that holds the tabs is created only once and
 * would not see a changed prop. While it is false, no tabs are mounted.
 */
const Loaded = createContext(true)
const OnceLoaded = ({ children }: { children: ReactNode }) => useContext(Loaded) && children

function App({ tabs, isLoaded = true }: { tabs: TabRoute[]; isLoaded?: boolean }) {
  const [Root] = useState(() => stackNavigator())
  const [Tabs] = useState(() => tabNavigator())
  // Keeps the tabs of the first render; a later render with another list has no effect.
  const [World] = useState(() => () => (
    <OnceLoaded>
      <Tabs.Navigator initialRouteName={HOME_TAB}>
        {tabs.map((tab) => (
          <Tabs.Screen key={tab} name={tab} component={stacks.get(tab) ?? Nothing} />
        ))}
      </Tabs.Navigator>
    </OnceLoaded>
  ))
  // AUTH_STACK is declared first, so without an initial route name the root would start signed
  // out.
  return (
    <Loaded value={isLoaded}>
      <NavigationContainer ref={NavigationService.navigationRef} onUnhandledAction={refuse}>
        <Root.Navigator initialRouteName={APP_STACK}>
          <Root.Screen name={AUTH_STACK} component={Nothing} />
          <Root.Screen name={APP_STACK} component={World} />
          <Root.Screen name={MODAL_ROUTES.GALLERY_MODAL} component={Nothing} />
          <Root.Screen name={N.UPDATE_APP_PAGE} component={Nothing} />
        </Root.Navigator>
      </NavigationContainer>
    </Loaded>
  )
}

/** The open screens from the root to the one in focus, each stack as it lies. */
function where() {
  const path: string[] = []
  let state = NavigationService.getRootState()
  while (state) {
    const { routes, index, type } = state
    path.push(
      (type === 'stack' ? routes.slice(0, index + 1) : [routes[index]])
        .map((route) => route?.name)
        .join(' > '),
    )
    state = routes[index]?.state as typeof state
  }
  // Drops the root level. With a career page open, the levels are 'AppStack', 'homeTab' and
  // 'HomePage > CareerPage', and the last two remain. While a modal is on top the walk ends at the
  // root, so the result is empty.
  return path.slice(1)
}

/**
 * The two lists differ only in the third tab. The home tab comes second, so App has to name it as
 * the initial one.
 */
const recruiter = [PROFILE_TAB, HOME_TAB, MESSAGES_TAB, NOTIFICATIONS_TAB, MENU_TAB]
const general = [PROFILE_TAB, HOME_TAB, FIND_RECRUITER_TAB, NOTIFICATIONS_TAB, MENU_TAB]
const home = [HOME_TAB, N.HOME_PAGE, HOME_TAB_ROUTES.ALL]

type Call = [name: string, params?: object]

// Each row holds a title, the tabs, the requests in order and the path they leave. In the last row
// HomePage is at index 0 and CareerPage at 1, so resolve closes one screen; the page has no GAMES
// tab, which adds no action, and ALL stays selected.
test.each<[string, TabRoute[], Call[], string[]]>([
  [
    'opens in the current tab',
    recruiter,
    [[N.CAREER_PAGE]],
    [HOME_TAB, `${N.HOME_PAGE} > ${N.CAREER_PAGE}`],
  ],
  [
    'returns to an open copy',
    recruiter,
    [[N.PROFILE_PAGE], [N.SCAN_CODE_PAGE], [N.PROFILE_PAGE]],
    [HOME_TAB, `${N.HOME_PAGE} > ${N.PROFILE_PAGE}`],
  ],
  [
    'mounts the tab that has the screen, with its first screen beneath',
    recruiter,
    [[N.WORKOUT_PAGE]],
    [MENU_TAB, `${N.MENU_PAGE} > ${N.WORKOUT_PAGE}`],
  ],
  [
    "skips tabs outside the user's role",
    general,
    [[N.MESSAGES_PAGE]],
    [MENU_TAB, `${N.MENU_PAGE} > ${N.MESSAGES_PAGE}`],
  ],
  [
    "ignores a tab outside the user's role",
    general,
    [[MESSAGES_TAB, { screen: N.MESSAGES_PAGE }]],
    home,
  ],
  ['ignores a screen that no tab has', recruiter, [[N.LOGIN_PAGE]], home],
  [
    'prefers a mounted tab',
    recruiter,
    [[NOTIFICATIONS_TAB], [MENU_TAB], [N.WHATS_NEW_PAGE]],
    [HOME_TAB, `${N.HOME_PAGE} > ${N.WHATS_NEW_PAGE}`],
  ],
  [
    'closes a modal to show a screen beneath it',
    recruiter,
    [[MODAL_ROUTES.GALLERY_MODAL], [N.CAREER_PAGE]],
    [HOME_TAB, `${N.HOME_PAGE} > ${N.CAREER_PAGE}`],
  ],
  [
    'finds a top tab beneath other screens',
    recruiter,
    [[N.CAREER_PAGE], [MENU_TAB], [HOME_TAB_ROUTES.EVENTS]],
    [HOME_TAB, N.HOME_PAGE, HOME_TAB_ROUTES.EVENTS],
  ],
  [
    'follows a deep target into what is open',
    recruiter,
    [
      [N.CAREER_PAGE],
      [HOME_TAB, { screen: N.HOME_PAGE, params: { screen: HOME_TAB_ROUTES.EVENTS } }],
    ],
    [HOME_TAB, N.HOME_PAGE, HOME_TAB_ROUTES.EVENTS],
  ],
  [
    'opens a page without the requested tab',
    recruiter,
    [[N.CAREER_PAGE], [N.HOME_PAGE, { screen: HOME_TAB_ROUTES.GAMES }]],
    home,
  ],
])('%s', async (_, tabs, calls, expected) => {
  await render(<App tabs={tabs} />)
  for (const [name, params] of calls)
    await act(async () => NavigationService.navigate(name, params))
  expect(where()).toEqual(expected)
})

// Selecting the tab first makes its stack the nearest to the focus. If that stack lacked one of
// the pages, the request would go to another tab, and Back might not reach the chat.
test.each([HOME_TAB, NOTIFICATIONS_TAB, MESSAGES_TAB, MENU_TAB])(
  'in %s, Back leads from the members of a chat, their profiles and groups to the chat',
  async (tab) => {
    await render(<App tabs={recruiter} />)
    await act(async () => NavigationService.navigate(tab))
    await act(async () => NavigationService.navigate(N.SEND_MESSAGE_PAGE, { chatId: '1' }))
    for (const page of [N.CHAT_MEMBERS_PAGE, N.PROFILE_PAGE, N.MANAGE_GROUP_TRAY]) {
      await act(async () => NavigationService.navigate(page, { chatId: '1' }))
      expect(NavigationService.getCurrentRoute()?.name).toBe(page)
      await act(async () => NavigationService.goBack())
      expect(NavigationService.getCurrentRoute()?.name).toBe(N.SEND_MESSAGE_PAGE)
    }
  },
)

test('closeAll closes screens in every tab, also beneath others', async () => {
  await render(<App tabs={recruiter} />)
  const open = (name: string, params?: object) =>
    act(async () => NavigationService.navigate(name, params))
  await open(N.SEND_MESSAGE_PAGE, { chatId: '1' })
  await open(N.CHAT_MEMBERS_PAGE, { chatId: '1' })
  await open(N.CAREER_PAGE)
  await open(MENU_TAB)
  await open(N.SEND_MESSAGE_PAGE, { chatId: '1' })
  // Home now holds HomePage, the chat, its members and CareerPage; the menu tab holds MenuPage and
  // a chat. CareerPage was opened without parameters, and remove passes over such routes before it
  // calls the predicate.
  await act(async () => NavigationService.closeAll((params) => 'chatId' in params))
  expect(where()).toEqual([MENU_TAB, N.MENU_PAGE])
  await open(HOME_TAB)
  expect(where()).toEqual([HOME_TAB, `${N.HOME_PAGE} > ${N.CAREER_PAGE}`])
})

test('gives a screen on top its new parameters', async () => {
  await render(<App tabs={recruiter} />)
  for (const chatId of ['1', '2'])
    await act(async () => NavigationService.navigate(N.SEND_MESSAGE_PAGE, { chatId }))
  expect(NavigationService.getCurrentRoute()).toMatchObject({
    name: N.SEND_MESSAGE_PAGE,
    params: { chatId: '2' },
  })
  // A single step back reaches the home page, so the second request reused the open chat instead
  // of stacking another on it.
  await act(async () => NavigationService.goBack())
  expect(where()).toEqual(home)
})

test('a screen that is opened without parameters loses its own, a navigator keeps them', async () => {
  await render(<App tabs={recruiter} />)
  const open = (name: string, params?: object) =>
    act(async () => NavigationService.navigate(name, params))
  const way = { screen: N.LEADERBOARD_PAGE }
  await act(async () => NavigationService.resetAndNavigate(APP_STACK, way))
  await open(N.LEADERBOARD_PAGE, { isPrevious: true })
  // AppStack is focused already and counts as a navigator, so resolve yields no action and both
  // sets of parameters remain. The plain request for the page further down clears that page's
  // parameters instead.
  await open(APP_STACK)
  expect(NavigationService.getRootState()?.routes[0]?.params).toEqual(way)
  expect(NavigationService.getCurrentRoute()?.params).toEqual({ isPrevious: true })
  await open(N.LEADERBOARD_PAGE)
  expect(NavigationService.getCurrentRoute()).not.toHaveProperty('params.isPrevious')
})

test('navigateAnew replaces an open copy', async () => {
  await render(<App tabs={recruiter} />)
  const follow = () =>
    act(async () => NavigationService.navigateAnew(N.ENTER_CODE_PAGE, { code: '1' }))
  await follow()
  // Both requests carry the same name and parameters, so only the route key tells a new screen
  // from a reused one.
  const first = NavigationService.getCurrentRoute()?.key
  await act(async () => NavigationService.navigate(N.CONNECTIONS_PAGE))
  await follow()
  expect(where()).toEqual([HOME_TAB, `${N.HOME_PAGE} > ${N.ENTER_CODE_PAGE}`])
  expect(NavigationService.getCurrentRoute()?.key).not.toBe(first)
})

test('push and replace select the tab they change', async () => {
  await render(<App tabs={recruiter} />)
  await act(async () => NavigationService.navigate(MESSAGES_TAB))
  await act(async () => NavigationService.push(N.CAREER_PAGE))
  expect(where()).toEqual([HOME_TAB, `${N.HOME_PAGE} > ${N.CAREER_PAGE}`])
  await act(async () => NavigationService.navigate(MESSAGES_TAB))
  // The screen replaced is CareerPage, on top of the home stack, not the messages page in view.
  await act(async () => NavigationService.replaceAndNavigate(N.EVENT_PAGE))
  expect(where()).toEqual([HOME_TAB, `${N.HOME_PAGE} > ${N.EVENT_PAGE}`])
})

// EnterCodePage is on top and gets replaced. When the requested page lies directly beneath, that
// copy is used, so it doesn't appear twice in a row. With ProfilePage between them, a second copy
// opens and the older one stays below.
test.each([
  [[N.CONNECTIONS_PAGE], [N.CONNECTIONS_PAGE]],
  [
    [N.CONNECTIONS_PAGE, N.PROFILE_PAGE],
    [N.CONNECTIONS_PAGE, N.PROFILE_PAGE, N.CONNECTIONS_PAGE],
  ],
])('replaceAndNavigate above %j leaves %j', async (below, left) => {
  await render(<App tabs={recruiter} />)
  for (const name of [...below, N.ENTER_CODE_PAGE])
    await act(async () => NavigationService.navigate(name))
  await act(async () => NavigationService.replaceAndNavigate(N.CONNECTIONS_PAGE))
  expect(where()).toEqual([HOME_TAB, [N.HOME_PAGE, ...left].join(' > ')])
})

// Only the home stack is mounted, and it lacks LinkOrdersPage. Each method therefore has to mount
// the menu tab, and even replacing or resetting leaves MenuPage beneath the new screen.
test.each(['navigate', 'push', 'replaceAndNavigate', 'resetAndNavigate'] as const)(
  '%s opens a screen that no mounted stack has in the first tab that has it',
  async (method) => {
    await render(<App tabs={recruiter} />)
    await act(async () => NavigationService.navigate(N.SEND_MESSAGE_PAGE, { chatId: '1' }))
    await act(async () => NavigationService[method](N.LINK_ORDERS_PAGE, { id: '1' }))
    expect(where()).toEqual([MENU_TAB, `${N.MENU_PAGE} > ${N.LINK_ORDERS_PAGE}`])
    expect(NavigationService.getCurrentRoute()?.params).toEqual({ id: '1' })
  },
)

test('navigation before the tabs have mounted runs once they have, unless the user signs out', async () => {
  const { rerender } = await render(<App tabs={recruiter} isLoaded={false} />)
  const open = (name: string) => act(async () => NavigationService.navigate(name))
  // This request has to be dropped by the sign-out that follows. If it survived, the home tab
  // would end as HomePage > EventPage > CareerPage.
  await open(N.EVENT_PAGE)
  await act(async () => NavigationService.resetAndNavigate(AUTH_STACK))
  await act(async () => NavigationService.resetAndNavigate(APP_STACK))
  await open(N.CAREER_PAGE)
  await open(N.WORKOUT_PAGE)
  // The root stack itself has the modal, so it opens at once while the two pages before it wait
  // for the tabs.
  await open(MODAL_ROUTES.GALLERY_MODAL)
  expect(NavigationService.getCurrentRoute()?.name).toBe(MODAL_ROUTES.GALLERY_MODAL)
  await act(async () => NavigationService.goBack())
  await rerender(<App tabs={recruiter} />)
  expect(where()).toEqual([MENU_TAB, `${N.MENU_PAGE} > ${N.WORKOUT_PAGE}`])
  await act(async () => NavigationService.navigate(HOME_TAB))
  expect(where()).toEqual([HOME_TAB, `${N.HOME_PAGE} > ${N.CAREER_PAGE}`])
})

// prepareScreen compares the keys of the selected tab and its top screen before and after the
// preparation. A modal lies in the root stack and changes neither, so the result comes through;
// the other rows change one of them and give undefined.
test.each<[string, string, unknown]>([
  ['is beneath a modal, which may have opened by itself', MODAL_ROUTES.GALLERY_MODAL, 'loaded'],
  ['has gone to another screen', N.CAREER_PAGE, undefined],
  ['has gone to another tab', MENU_TAB, undefined],
])('a screen that was prepared for a user who %s', async (_, next, result) => {
  await render(<App tabs={recruiter} />)
  const prepared = startStore().run(() =>
    prepareScreen(function* () {
      yield* call(() => act(async () => NavigationService.navigate(next)))
      return 'loaded'
    }),
  )
  expect(await prepared).toBe(result)
})

test('a reset removes the way back, and the update page allows no other navigation', async () => {
  const open = () => NavigationService.getRootState()?.routes.map(({ name }) => name)
  await render(<App tabs={recruiter} />)
  await act(async () => NavigationService.navigate(N.CAREER_PAGE))
  await act(async () => NavigationService.resetAndNavigate(AUTH_STACK))
  expect(open()).toEqual([AUTH_STACK])
  await act(async () => NavigationService.resetAndNavigate(N.UPDATE_APP_PAGE))
  // The root stack declares all three names, so they could be opened; resolve returns no actions
  // for them while the update page is focused.
  for (const name of [AUTH_STACK, APP_STACK, MODAL_ROUTES.GALLERY_MODAL])
    await act(async () => NavigationService.navigate(name))
  expect(open()).toEqual([N.UPDATE_APP_PAGE])
})
