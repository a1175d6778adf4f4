import { backendUrl, get, post, put, remove, sendAuthenticated } from '#/core/api/backend'
import type { Token } from '#/core/http/HttpRequests'
import { HttpService } from '#/core/http/HttpService'
import { all, listOf, nothing, optional, record, recordOf, text } from '#/core/http/schemas'
import { encoded } from '#/core/http/url'

const list = listOf(recordOf(all(text, 'id', 'sort', 'title', 'message', 'createdAt')))

/** An answer without a list changes nothing; anything else in its place is an empty one. */
const listOrNone = optional((data) => (Array.isArray(data) ? list(data) : []))

export const notifications = {
  createUserPushNotification: (pushToken: string) =>
    post(nothing, '/pushNotifications', { pushToken }),
  /** Also for somebody who has signed out, with the access token that they had. */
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

  fetchNotificationSettings: (userId: string) =>
    get(record, encoded`/pushNotifications/${userId}/settings`),
  updateNotificationSetting: (
    userId: string,
    setting: { isEnabled: boolean; settingType: string },
  ) => put(record, encoded`/pushNotifications/${userId}/settings`, setting),

  /** `startAt` is the JSON text of the last page's cursor. */
  getNotifications: (startAt?: string | null) =>
    get(listOrNone, '/pushNotifications/notifications', { startAt }),
  markNotificationsAsRead: (sorts: readonly string[]) =>
    put(list, '/pushNotifications/notifications/markRead', sorts),
  deleteNotifications: (sorts: string | readonly string[]) =>
    remove(nothing, '/pushNotifications/notifications/delete', { ids: [sorts].flat().join(',') }),
}
