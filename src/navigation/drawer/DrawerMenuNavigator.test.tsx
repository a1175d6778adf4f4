/*
 * Renders the drawer and tab navigators with a store and the navigation sagas, and checks what is
 * mounted, visible or reachable on a phone. `show` starts a new store for each test, whereas the
 * screen source and the navigation ref are shared by both. Queries with and without hidden
 * elements tell a page that is merely mounted from one that the user can see.
 */
import { NavigationContainer } from '@react-navigation/native'
import { act, configure, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { slices } from '#/app/slices'
import { NavigationService } from '#/core/navigation/NavigationService'
import { navigationSagas } from '#/core/navigation/tasks'
import { queryClient } from '#/core/queries/queries'
import { DrawerMenuNavigator } from '#/navigation/drawer/DrawerMenuNavigator'
import { MenuPage } from '#/navigation/pages/MenuPage'
import { SettingsPage } from '#/navigation/pages/SettingsPage'
import { type FirstScreens, type OtherScreens, ScreenSource } from '#/navigation/ScreenSource'
import { ScreenSourceContext } from '#/navigation/useScreens'
import { startStore } from '#/testing/store'

// The machine may be busy.
configure({ asyncUtilTimeout: 20_000 })

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, left: 0, right: 0, bottom: 34 },
}

const Nothing = () => null
/**
 * Only the menu and settings pages are real. The tables are incomplete, hence the casts: a screen
 * that a test newly reaches has to be added here, or `ScreenSource` throws for it.
 */
const source = new ScreenSource(
  { HomePage: async () => Nothing } as unknown as FirstScreens,
  async () =>
    ({
      EditProfilePage: async () => Nothing,
      FindRecruiterPage: async () => Nothing,
      MenuPage: async () => MenuPage,
      SettingsPage: async () => SettingsPage,
    }) as unknown as OtherScreens,
)

afterAll(() => queryClient.clear())

/**
 * A text of the menu page; whether it can be found stands for whether that page is shown.
 */
const row = 'App details and configuration'

function show() {
  const { store } = startStore(slices, navigationSagas)
  return render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Provider store={store}>
        <ScreenSourceContext value={source}>
          <NavigationContainer ref={NavigationService.navigationRef}>
            <DrawerMenuNavigator />
          </NavigationContainer>
        </ScreenSourceContext>
      </Provider>
    </SafeAreaProvider>,
  )
}

// Browsers draw stacks in another way than phones.
test('the screens of a phone lie on each other, with a header that leads back', async () => {
  await show()
  // Other tabs are prerendered, hidden from queries.
  await waitFor(() => screen.getByText(row, { includeHiddenElements: true }))
  // This query skips hidden elements, so after the wait above, null means mounted but not shown.
  expect(screen.queryByText(row)).toBeNull()
  // Navigation starts outside of React here, so `act` is needed to apply the resulting updates
  // before the next query.
  await act(async () => NavigationService.navigate('SettingsPage'))
  await waitFor(() => screen.getByText('Send Feedback'))
  await fireEvent.press(screen.getByLabelText('BACK'))
  // The app had opened on another tab, so this also shows that `SettingsPage` was put on top of
  // `MenuPage` and not opened alone.
  expect(NavigationService.getCurrentRoute()?.name).toBe('MenuPage')
  await waitFor(() => screen.getByText(row))
  await fireEvent.press(screen.getByLabelText('Bottom Menu Account Option'))
  await waitFor(() => screen.getByText('Create An Account'))
})

// React Native deletes the native views below `display: 'none'` on iPhones, and with them a map's pins.
test('an iPhone takes a tab that is left out of the window, and keeps its views', async () => {
  await show()
  await fireEvent.press(screen.getByLabelText('Bottom Menu More Option'))
  await waitFor(() => screen.getByText(row))
  await fireEvent.press(screen.getByLabelText('Bottom Menu Home Option'))
  expect(screen.queryByText(row)).toBeNull()
  // Collects the row's ancestors up to the root, since any of them may be the one that hides the
  // tab.
  const around = []
  const hidden = screen.getByText(row, { includeHiddenElements: true })
  for (let view = hidden.parent; view; view = view.parent) around.push(view)
  // In react-native-screens, `activityState` 0 marks an inactive screen: its native view leaves
  // the window while React keeps it mounted.
  expect(around.some(({ props }) => props.activityState === 0)).toBe(true)
  // A single ancestor with `display: 'none'` would be enough to lose the views, so each one is
  // checked.
  for (const view of around) expect(view).not.toHaveStyle({ display: 'none' })
})
