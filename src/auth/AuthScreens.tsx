import { useEffect, useState } from 'react'
import { useSelector } from 'react-redux'
import { createAuthStack } from '#/auth/navigator/AuthNavigator'
import type { otherScreens } from '#/auth/OtherScreens'
import { SplashPage } from '#/auth/SplashPage'
import { selectHasSession, selectIsTemporaryLogin } from '#/core/auth/selectors'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { RootState } from '#/core/store/state'
import { retryUntilLoaded } from '#/core/utils/lazyComponent'
import { whenIdle } from '#/core/utils/whenIdle'

const { Navigator, Screen } = createAuthStack()

let found: typeof otherScreens | undefined

async function loadOthers() {
  found = (await retryUntilLoaded(() => import('#/auth/OtherScreens'))).otherScreens
  return found
}

/**
 * A screen whose code is loaded after the first screen was rendered. Once loaded it renders
 * synchronously, so that the opening animation shows its content.
 */
const other = (name: keyof typeof otherScreens) => () => {
  const [screens, setScreens] = useState(() => found)
  useEffect(() => {
    if (!screens) loadOthers().then(setScreens)
  }, [screens])
  const Page = screens?.[name]
  return Page ? <Page /> : null
}

const others = [
  NAV_ROUTES.BIOMETRICS_PROMPT,
  NAV_ROUTES.CONFIRM_NO_AUTH_PAGE,
  NAV_ROUTES.CREATE_ACCOUNT_PAGE,
  NAV_ROUTES.CREATE_ACCOUNT_EMAIL_VERIFICATION_PAGE,
  NAV_ROUTES.LOGIN_PAGE,
  NAV_ROUTES.PASSWORD_RECOVERY_PAGE,
  NAV_ROUTES.RESET_TEMPORARY_PASSWORD_PAGE,
  NAV_ROUTES.USER_WELCOME_PAGE,
  NAV_ROUTES.UNLOCK_ACCOUNT_PAGE,
].map((name) => ({ name, component: other(name) }))

/** Replacing a temporary password needs a session, which the device may have lost. */
const hasToReplacePassword = (state: RootState) =>
  selectIsTemporaryLogin(state) && selectHasSession(state)

/** The stack for signed-out users. It opens on the password reset after a temporary login. */
export function AuthScreens() {
  const isTemporary = useSelector(hasToReplacePassword)
  useEffect(() => whenIdle(loadOthers), [])
  return (
    <Navigator
      initialRouteName={
        isTemporary ? NAV_ROUTES.RESET_TEMPORARY_PASSWORD_PAGE : NAV_ROUTES.SPLASH_PAGE
      }
    >
      <Screen name={NAV_ROUTES.SPLASH_PAGE} component={SplashPage} />
      {others.map((screen) => (
        <Screen key={screen.name} {...screen} />
      ))}
    </Navigator>
  )
}
