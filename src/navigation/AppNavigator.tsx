import { useEffect } from 'react'
import { SetAppStatusBarContext } from '#/components/navigation/statusBar'
import { NavigationService } from '#/core/navigation/NavigationService'
import { NAV_ROUTES, STACK_ROUTES } from '#/core/navigation/routes'
import { retryUntilLoaded } from '#/core/utils/lazyComponent'
import { whenIdle } from '#/core/utils/whenIdle'
import { Container } from '#/navigation/Container'
import { Navigating } from '#/navigation/Navigating'
import { RootNavigator } from '#/navigation/RootNavigator'
import type { ScreenSource } from '#/navigation/ScreenSource'
import { setStatusBarThemeForRoute, showStatusBarFor } from '#/navigation/statusBar'
import { TapGuard } from '#/navigation/TapGuard'
import { loadToasts, Toasts } from '#/navigation/Toasts'
import { useRouteChanges } from '#/navigation/useRouteChanges'
import { ScreenSourceContext } from '#/navigation/useScreens'
import { backKey } from '#/platform/backKey'

type AppNavigatorProps = {
  source: ScreenSource
  /** Called when a screen has come into view: the first, or another. All else waits for it. */
  onOpen: () => Promise<void>
}

/** All screens, and what lies above them. */
export function AppNavigator({ source, onOpen }: AppNavigatorProps) {
  useRouteChanges(source, async (route) => {
    showStatusBarFor(route)
    await onOpen()
    whenIdle(async () => {
      // Preloads the home page for the moment after signing in.
      await source.fetch(STACK_ROUTES.APP_STACK, NAV_ROUTES.HOME_PAGE).catch(() => undefined)
      await retryUntilLoaded(loadToasts)
    })
  })
  useEffect(() => backKey.watch(goBack), [])

  return (
    <SetAppStatusBarContext value={setStatusBarThemeForRoute}>
      <ScreenSourceContext value={source}>
        <TapGuard>
          <Container>
            <RootNavigator />
          </Container>
        </TapGuard>
      </ScreenSourceContext>
      <Toasts />
      <Navigating />
    </SetAppStatusBarContext>
  )
}

function goBack() {
  const { navigationRef } = NavigationService
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false
  navigationRef.goBack()
  return true
}
