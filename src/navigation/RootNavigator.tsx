import { useState } from 'react'
import { useSelector, useStore } from 'react-redux'
import { createStack } from '#/components/navigation/createStack'
import { selectClearingAuth, selectIsSignedIn } from '#/core/auth/selectors'
import { MODAL_ROUTES, NAV_ROUTES, STACK_ROUTES } from '#/core/navigation/routes'
import type { ScreenOptions } from '#/core/navigation/screen'
import type { RootState } from '#/core/store/state'
import { useScreens } from '#/navigation/useScreens'

const { APP_STACK, AUTH_STACK } = STACK_ROUTES
const Stack = createStack()

const plain: ScreenOptions = { headerShown: false }
/** A swipe down would close a modal past its own buttons, which save answers or mark results as seen. */
const modal: ScreenOptions = { presentation: 'transparentModal', gestureEnabled: false }

/** The route that the app opens on and, where its code is loaded separately, its first page. */
export const firstRoutes = (state: RootState) =>
  selectIsSignedIn(state) ? ([APP_STACK, NAV_ROUTES.HOME_PAGE] as const) : ([AUTH_STACK] as const)

/** The signed-out and the signed-in navigators, and the modals above them. */
export function RootNavigator() {
  const screenOf = useScreens()
  const store = useStore<RootState>()
  const [first] = useState(() => firstRoutes(store.getState())[0])
  // Unmounts all screens of the user who signs out.
  const isSigningOut = useSelector(selectClearingAuth)

  return (
    <Stack.Navigator initialRouteName={first} screenOptions={plain}>
      <Stack.Screen {...screenOf(AUTH_STACK)} />
      {isSigningOut ? null : <Stack.Screen {...screenOf(APP_STACK)} />}
      {Object.values(MODAL_ROUTES).map((name) => (
        <Stack.Screen key={name} {...screenOf(name)} options={modal} />
      ))}
      <Stack.Screen {...screenOf(NAV_ROUTES.UPDATE_APP_PAGE)} />
    </Stack.Navigator>
  )
}
