import { backendUrl, get, post, put, remove, sendAuthenticated } from '#/core/api/backend'
import type { Token } from '#/core/http/HttpRequests'
import { HttpService } from '#/core/http/HttpService'
import {
  all,
  flag,
  listOf,
  mapOf,
  nothing,
  nullable,
  optional,
  record,
  recordOf,
  text,
} from '#/core/http/schemas'
import { encoded } from '#/core/http/url'

/** An item of the list that the backend keeps of what it sent to a user's phones. */
export const userNotification = recordOf(
  {
    id: text,
    /** Unique in the user's list. */
    sort: text,
  },
  {
    ...all(text, 'title', 'message'),
    /** ISO text. */
    createdAt: text,
    unread: flag,
    data: nullable(record),
  },
)
const list = listOf(userNotification)

/** Undefined for a response without a list; any other malformed value is an empty list. */
const listOrNone = optional((data) => (Array.isArray(data) ? list(data) : []))

export const notifications = {
  createUserPushNotification: (pushToken: string) =>
    post(nothing, '/pushNotifications', { pushToken }),
  /** Pass the access token to unregister after a sign-out. */
  deleteUserPushNotification: (pushToken: string, accessToken?: Token) =>
    sendAuthenticated(nothing, (own) =>
      HttpService.delete(
        backendUrl(encoded`/pushNotifications/${pushToken}`),
        {},
        accessToken ?? own,
      ),
    ),
  registerForMassNotifications: (pushToken: string | null, email?: string, userId?: string) =>
    post(nothing, '/pushNotifications/massNotifications', { email, pushToken, userId }),

  /** By kind of notification; one that is missing is on. */
  fetchNotificationSettings: (userId: string) =>
    get(mapOf(flag), encoded`/pushNotifications/${userId}/settings`),
  updateNotificationSetting: (
    userId: string,
    setting: { isEnabled: boolean; settingType: string },
    // `sort` ends with the setting's new state.
  ) => put(recordOf({ sort: text }), encoded`/pushNotifications/${userId}/settings`, setting),

  /** `startAt` is the JSON text of the last page's cursor. */
  getNotifications: (startAt?: string | null) =>
    get(listOrNone, '/pushNotifications/notifications', { startAt }),
  markNotificationsAsRead: (sorts: readonly string[]) =>
    put(list, '/pushNotifications/notifications/markRead', sorts),
  deleteNotifications: (sorts: string | readonly string[]) =>
    remove(nothing, '/pushNotifications/notifications/delete', { ids: [sorts].flat().join(',') }),
}
