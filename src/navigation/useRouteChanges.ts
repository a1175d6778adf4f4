import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react'
import { useDispatch } from 'react-redux'
import { NavigationService } from '#/core/navigation/NavigationService'
import { navigationActions } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { reporter } from '#/core/reporting/reporter'
import type { ScreenSource } from '#/navigation/ScreenSource'

/**
 * Dispatches AFTER_NAVIGATE when the focused route has changed and its screen has loaded: not for the
 * first screen, and not for new parameters.
 */
export function useRouteChanges(source: ScreenSource, onShow: (route: string) => void) {
  const dispatch = useDispatch()
  const shown = useRef<string>(undefined)
  const reported = useRef<string>(undefined)

  const reportRoute = useEffectEvent(() => {
    const route = NavigationService.getCurrentRoute()
    if (!route || route.name === shown.current || source.isAwaited(route.name)) return
    const isFirst = shown.current === undefined
    reporter.setScreen(route.name)
    onShow(route.name)
    // Its tabs load right after it, and the first of them is the screen to report.
    if (route.name === NAV_ROUTES.HOME_PAGE) return
    shown.current = route.name
    if (isFirst) return
    const change = {
      route: route.name,
      params: route.params,
      previousRouteName: reported.current,
    }
    reported.current = route.name
    dispatch({ type: navigationActions.AFTER_NAVIGATE, params: change })
  })

  useEffect(() => NavigationService.navigationRef.addListener('state', () => reportRoute()), [])

  const ready = useSyncExternalStore(source.watch, source.getReady)
  useEffect(() => {
    if (ready.size > 0) reportRoute()
  }, [ready])
}
