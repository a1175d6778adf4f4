import { useEffect } from 'react'
import type { Store } from 'redux'
import { selectIsTemporaryLogin, selectSessionUserId } from '#/core/auth/selectors'
import { deepLinkingPaths } from '#/core/navigation/deepLinkingPaths'
import { NavigationService } from '#/core/navigation/NavigationService'
import { navigationActions } from '#/core/navigation/requests'
import { NAV_ROUTES, STACK_ROUTES, TAB_ROUTES } from '#/core/navigation/routes'
import { noLoadingOverlay, request } from '#/core/requests/request'
import type { RootState } from '#/core/store/state'
import { retryUntilLoaded } from '#/core/utils/lazyComponent'
import { noticeActions } from '#/home/notices/slice'
import {
  notificationActions,
  notificationTypes,
  typesWithUrl,
} from '#/messaging/notifications/slice'
import { appLinks } from '#/platform/appLinks'
import { lifecycle } from '#/platform/lifecycle'
import { type PushNotification, push } from '#/platform/push'

const { APP_STACK, AUTH_STACK } = STACK_ROUTES
const home = NavigationService.createDeepNavigationAction([
  APP_STACK,
  NAV_ROUTES.TABS_NAVIGATOR_VIEW_ROUTE,
  TAB_ROUTES.HOME_TAB,
])

// Phones report some taps twice, and the last one again when the app opens anew.
let lastTap: string | undefined

/** Loads its code on demand, which keeps it out of the first screen. */
async function openLink(url: string) {
  const { handleOpenLink } = await retryUntilLoaded(() => import('#/core/links/links'))
  handleOpenLink(url)
}

/**
 * Opens what an app link or a tapped notification points to, also when it launched the app. Use it outside of
 * the error boundary, which would follow the launching link again when it remounts the screens.
 */
export function useDeepLinksAndPushTaps(store: Store<RootState>, isReady: boolean) {
  useEffect(() => {
    if (!isReady) return
    const listener = new LinksAndTaps(store)
    return () => listener.end()
  }, [store, isReady])
}

class LinksAndTaps {
  private readonly store: Store<RootState>
  private readonly ends: (() => void)[]

  constructor(store: Store<RootState>) {
    this.store = store
    void push.setForegroundRule({ alert: true, sound: false, badge: false })
    this.ends = [
      appLinks.watch((url) => this.follow(url)),
      push.watchTapped((notification) => this.open(notification)),
      push.watchReceived(() => this.reloadNotifications()),
    ]
    void appLinks.initial().then((url) => {
      if (url) void this.follow(url)
    })
    void push.lastTapped().then((notification) => {
      if (notification) void this.open(notification)
    })
  }

  end() {
    for (const end of this.ends) end()
  }

  private reloadNotifications() {
    this.store.dispatch(
      request(notificationActions.GET_NOTIFICATIONS, { initial: true }, noLoadingOverlay),
    )
  }

  private async follow(url: string) {
    const parsedUrl = appLinks.parse(url)
    if (parsedUrl.path === deepLinkingPaths.HOME) return this.goHome()
    if (!parsedUrl.path) return
    const isSignedIn = selectSessionUserId(this.store.getState()) !== null
    await NavigationService.reachable(isSignedIn ? TAB_ROUTES.HOME_TAB : AUTH_STACK)
    this.store.dispatch(request(navigationActions.HANDLE_DEEP_LINKING_NAVIGATION, { parsedUrl }))
  }

  private async open({ id, title, body, data }: PushNotification) {
    if (id === lastTap) return
    lastTap = id
    const { notificationType: type, url, displayInForeground } = data
    if (lifecycle.state() === 'active' && displayInForeground !== true) void push.dismiss(id)

    const isAlert = type === notificationTypes.MASS_ALERT
    if (isAlert)
      this.store.dispatch(request(noticeActions.GET_NOTICES, undefined, noLoadingOverlay))
    const link = typeof url === 'string' ? url : ''
    const isLinkHome = appLinks.parse(link).path === deepLinkingPaths.HOME
    if (isAlert || isLinkHome) void this.goHome()
    if (link && !isLinkHome && !typesWithUrl.includes(type)) void openLink(link)

    if (Object.keys(data).length === 0) return
    // Signed out, this waits until the user has signed in.
    await NavigationService.reachable(TAB_ROUTES.HOME_TAB)
    this.store.dispatch(
      request(navigationActions.HANDLE_NOTIFICATION_NAVIGATION, {
        notification: { title, body, data },
      }),
    )
  }

  private async goHome() {
    await NavigationService.reachable(APP_STACK)
    // A temporary password has to be replaced first.
    if (!selectIsTemporaryLogin(this.store.getState()))
      NavigationService.navigate(home.name, home.params)
  }
}
