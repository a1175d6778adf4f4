import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react'
import { useDispatch } from 'react-redux'
import { NavigationService } from '#/core/navigation/NavigationService'
import { navigationActions } from '#/core/navigation/requests'
import { reporter } from '#/core/reporting/reporter'
import type { ScreenSource } from '#/navigation/ScreenSource'

/**
 * Tells the app of every change of screen once there is something to see. The first screen is no
 * change, and neither are new parameters.
 */
export function useRouteChanges(source: ScreenSource, onShow: (route: string) => void) {
  const dispatch = useDispatch()
  const shown = useRef<string>(undefined)
  const reported = useRef<string>(undefined)

  const look = useEffectEvent(() => {
    const route = NavigationService.getCurrentRoute()
    if (!route || route.name === shown.current || source.isAwaited(route.name)) return
    const isFirst = shown.current === undefined
    shown.current = route.name
    reporter.setScreen(route.name)
    onShow(route.name)
    if (isFirst) return
    const change = {
      route: route.name,
      params: route.params,
      previousRouteName: reported.current,
    }
    reported.current = route.name
    dispatch({ type: navigationActions.AFTER_NAVIGATE, params: change })
  })

  useEffect(() => NavigationService.navigationRef.addListener('state', () => look()), [])

  const ready = useSyncExternalStore(source.watch, source.getReady)
  useEffect(() => {
    if (ready.size > 0) look()
  }, [ready])
}
