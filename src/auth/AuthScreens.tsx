import { type ComponentType, lazy, Suspense, useEffect } from 'react'
import { useSelector } from 'react-redux'
import { createAuthStack } from '#/auth/navigator/AuthNavigator'
import { SplashPage } from '#/auth/SplashPage'
import { selectIsTemporaryLogin } from '#/core/auth/selectors'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { insist } from '#/core/utils/insist'

const { Navigator, Screen } = createAuthStack()

const loads: (() => Promise<unknown>)[] = []

/** A screen whose code comes once the first one stands. */
function later(load: () => Promise<ComponentType>) {
  const Page = lazy(async () => ({ default: await insist(load) }))
  loads.push(load)
  return () => (
    <Suspense fallback={null}>
      <Page />
    </Suspense>
  )
}

const screens = {
  [NAV_ROUTES.BIOMETRICS_PROMPT]: later(
    async () => (await import('#/auth/BiometricsPrompt')).BiometricsPrompt,
  ),
  [NAV_ROUTES.CONFIRM_NO_AUTH_PAGE]: later(
    async () => (await import('#/auth/ContinueWithoutAuth')).ContinueWithoutAuth,
  ),
  [NAV_ROUTES.CREATE_ACCOUNT_PAGE]: later(
    async () => (await import('#/auth/CreateAccountPage')).CreateAccountPage,
  ),
  [NAV_ROUTES.CREATE_ACCOUNT_EMAIL_VERIFICATION_PAGE]: later(
    async () =>
      (await import('#/auth/CreateAccountEmailVerificationPage'))
        .CreateAccountEmailVerificationPage,
  ),
  [NAV_ROUTES.LOGIN_PAGE]: later(async () => (await import('#/auth/LoginPage')).LoginPage),
  [NAV_ROUTES.PASSWORD_RECOVERY_PAGE]: later(
    async () => (await import('#/auth/PasswordRecovery')).PasswordRecovery,
  ),
  [NAV_ROUTES.RESET_TEMPORARY_PASSWORD_PAGE]: later(
    async () => (await import('#/auth/ResetTemporaryPassword')).ResetTemporaryPassword,
  ),
  [NAV_ROUTES.SPLASH_PAGE]: SplashPage,
  [NAV_ROUTES.USER_WELCOME_PAGE]: later(
    async () => (await import('#/auth/UserWelcome')).UserWelcome,
  ),
  [NAV_ROUTES.UNLOCK_ACCOUNT_PAGE]: later(
    async () => (await import('#/auth/UnlockCode')).UnlockCode,
  ),
}

/** The signed-out world. Whoever came in with a temporary password starts by replacing it. */
export function AuthScreens() {
  const isTemporary = useSelector(selectIsTemporaryLogin)
  useEffect(() => {
    for (const load of loads) load().catch(() => undefined)
  }, [])
  return (
    <Navigator
      initialRouteName={
        isTemporary ? NAV_ROUTES.RESET_TEMPORARY_PASSWORD_PAGE : NAV_ROUTES.SPLASH_PAGE
      }
    >
      {Object.entries(screens).map(([name, component]) => (
        <Screen key={name} name={name} component={component} />
      ))}
    </Navigator>
  )
}
