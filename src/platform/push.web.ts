import { permissions } from '#/platform/permissions'
import type { Push, PushNotification } from '#/platform/push'
import { simulatedPhone } from '#/platform/simulatedPhone'
import type { PushContent } from '#/platform/windowPhone'

const start = Date.now()
let arrived = 0
let lastTapped: PushNotification | null = null

const notification = ({ title, body, data }: PushContent): PushNotification => ({
  id: `${start}-${arrived}`,
  title: title ?? null,
  body: body ?? null,
  data: data ?? {},
})

// Recorded from the start, for `lastTapped` calls that come later.
simulatedPhone.watch((event) => {
  if (event.kind !== 'push') return
  arrived += 1
  if (event.tapped) lastTapped = notification(event.content)
})

const tokenKey = 'phone.pushToken'

export const push: Push = {
  status: () => permissions.read('notification'),
  async deviceToken() {
    if (!simulatedPhone.isThere) throw new Error('The app takes no push notifications in a browser')
    const kept = localStorage.getItem(tokenKey)
    if (kept) return kept
    const token = `browser-${crypto.getRandomValues(new Uint32Array(2)).join('-')}`
    localStorage.setItem(tokenKey, token)
    return token
  },
  async unregister() {},
  async createChannel() {},
  async setForegroundRule() {},
  lastTapped: async () => lastTapped,
  watchTapped: (listener) =>
    simulatedPhone.watch((event) => {
      if (event.kind === 'push' && event.tapped) listener(notification(event.content))
    }),
  watchReceived: (listener) =>
    simulatedPhone.watch((event) => {
      // Phones report only the tap on what has arrived in the background.
      if (event.kind === 'push' && event.isAppOpen) listener(notification(event.content))
    }),
  async dismiss() {},
  async dismissAll() {},
}
