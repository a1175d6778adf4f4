import { useEffect, useEffectEvent } from 'react'
import { useSelector } from 'react-redux'
import { selectIsTemporaryLogin } from '#/core/auth/selectors'
import { NavigationService } from '#/core/navigation/NavigationService'
import { NAV_ROUTES, STACK_ROUTES, TAB_ROUTES } from '#/core/navigation/routes'
import { appLinks } from '#/platform/appLinks'
import { type PushNotification, push } from '#/platform/push'

const PATH = 'homePage'

const home = NavigationService.createDeepNavigationAction([
  STACK_ROUTES.APP_STACK,
  NAV_ROUTES.TABS_NAVIGATOR_VIEW_ROUTE,
  TAB_ROUTES.HOME_TAB,
])

const isLinkHome = (url: string | null) => url !== null && appLinks.parse(url).path === PATH

/** Alerts to everybody are read on the home page. */
const isTapHome = ({ data }: PushNotification) =>
  data.notificationType === 'MassAlert' || data.url === appLinks.url(PATH)

/** Links and taps that lead to the home tab, also when they start the app. */
export function useHomeLinks() {
  const mustChangePassword = useSelector(selectIsTemporaryLogin)
  const goHome = useEffectEvent(() => {
    if (!mustChangePassword) NavigationService.navigate(home.name, home.params)
  })

  useEffect(() => {
    const ends = [
      appLinks.watch((url) => {
        if (isLinkHome(url)) goHome()
      }),
      push.watchTapped((notification) => {
        if (isTapHome(notification)) goHome()
      }),
    ]
    void Promise.all([appLinks.initial(), push.lastTapped()]).then(([url, tapped]) => {
      if (isLinkHome(url) || (tapped && isTapHome(tapped))) goHome()
    })
    return () => {
      for (const end of ends) end()
    }
  }, [])
}
