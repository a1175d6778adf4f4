import { TAB_ROUTES } from '#/core/navigation/routes'
import type { RootState } from '#/core/store/state'
import { Connections } from '#/design/icons/Connections'
import { FindRecruiter } from '#/design/icons/FindRecruiter'
import { Home } from '#/design/icons/Home'
import type { IconComponent } from '#/design/icons/icon'
import { Menu } from '#/design/icons/Menu'
import { Messages } from '#/design/icons/Messages'
import { NoPhotoProfile } from '#/design/icons/NoPhotoProfile'
import { Notifications } from '#/design/icons/Notifications'
import { selectUnreadNotificationsCount } from '#/messaging/notifications/slice'
import { selectUnreadMessagesCount } from '#/messaging/selectors'
import { getRequestedConnections } from '#/recruiters/connections/selectors'

export interface Tab {
  title: string
  icon: IconComponent
  /** Twice the size of the others. */
  floating?: boolean
  /** How many things are new behind it. */
  unread?: (state: RootState) => number
}

/** The bottom tabs from left to right; everybody sees those of their role. */
export const tabs: ReadonlyMap<string, Tab> = new Map<string, Tab>([
  [TAB_ROUTES.PROFILE_TAB, { title: 'Account', icon: NoPhotoProfile, floating: true }],
  [TAB_ROUTES.HOME_TAB, { title: 'Home', icon: Home }],
  [TAB_ROUTES.FIND_RECRUITER_TAB, { title: 'Find Recruiter', icon: FindRecruiter }],
  [
    TAB_ROUTES.CONNECTIONS_TAB,
    {
      title: 'Connections',
      icon: Connections,
      unread: (state) => getRequestedConnections(state).length,
    },
  ],
  [
    TAB_ROUTES.MESSAGES_TAB,
    { title: 'Messaging', icon: Messages, unread: selectUnreadMessagesCount },
  ],
  [
    TAB_ROUTES.NOTIFICATIONS_TAB,
    { title: 'Notifications', icon: Notifications, unread: selectUnreadNotificationsCount },
  ],
  [TAB_ROUTES.MENU_TAB, { title: 'More', icon: Menu }],
])
