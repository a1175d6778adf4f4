import { Suspense, useEffect } from 'react'
import { useSelector } from 'react-redux'
import { createAuthStack } from '#/auth/navigator/AuthNavigator'
import type { otherScreens } from '#/auth/OtherScreens'
import { SplashPage } from '#/auth/SplashPage'
import { selectIsTemporaryLogin } from '#/core/auth/selectors'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { later } from '#/core/utils/later'
import { whenIdle } from '#/core/utils/whenIdle'

const { Navigator, Screen } = createAuthStack()

const loadOthers = () => import('#/auth/OtherScreens')

/** A screen whose code comes once the first one stands. */
function other(name: keyof typeof otherScreens) {
  const Page = later(async () => (await loadOthers()).otherScreens[name])
  return () => (
    <Suspense fallback={null}>
      <Page />
    </Suspense>
  )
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

/** The signed-out world. Whoever came in with a temporary password starts by replacing it. */
export function AuthScreens() {
  const isTemporary = useSelector(selectIsTemporaryLogin)
  useEffect(() => whenIdle(() => loadOthers().catch(() => undefined)), [])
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
