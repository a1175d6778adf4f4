import { now } from '#/core/time'
import { lifecycle } from '#/platform/lifecycle'

interface Settings {
  apiKey: string
  endpoint: string
  appVersion: string
}

/** Events within this time are sent as one batch, in milliseconds. */
const BATCH_DELAY = 1000
/** The most events kept for a retry; older ones are dropped. */
const MAX_QUEUED = 500
/** In characters of up to 3 bytes: browsers reject `keepalive` bodies above 64 kB. */
const MAX_KEEPALIVE_LENGTH = 20_000

/** Sends events to the analytics service in the background. Never throws. */
class AnalyticsClient {
  private settings: Settings | undefined
  private queue: object[] = []
  private timer: ReturnType<typeof setTimeout> | undefined
  private users = 0

  init(settings: Settings) {
    this.settings = settings
    // The system can kill an app in the background.
    lifecycle.watch((state) => {
      if (state !== 'active') void this.send()
    })
  }

  track(name: string, properties: Readonly<Record<string, unknown>>) {
    if (!this.settings?.endpoint) return
    const { appVersion } = this.settings
    this.queue.push({ name, properties, appVersion, at: new Date(now()).toISOString() })
    this.timer ??= setTimeout(() => this.send(), BATCH_DELAY)
  }

  /** Sends the last user's events without a retry: they must not be in a batch with the next user's. */
  changeUser() {
    void this.send()
    this.users += 1
  }

  private async send() {
    clearTimeout(this.timer)
    this.timer = undefined
    const events = this.queue.splice(0)
    if (!events.length) return
    const { endpoint = '', apiKey = '' } = this.settings ?? {}
    const { users } = this
    const body = JSON.stringify(events)
    const answer = await fetch(endpoint, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', 'X-Api-Key': apiKey },
      body,
      // Without it, closing the page aborts the request, and the events are sent twice.
      keepalive: body.length < MAX_KEEPALIVE_LENGTH,
    }).catch(() => undefined)
    // In a closing page `keepalive` requests reject although they arrive. The timer never fires there.
    if (!answer) await new Promise((resolve) => setTimeout(resolve))
    // Only network errors are retried, with the next batch.
    if (!answer && users === this.users) this.queue = [...events, ...this.queue].slice(-MAX_QUEUED)
    // An unread body keeps its connection open.
    await answer?.text().catch(() => undefined)
  }
}

export const analytics = new AnalyticsClient()
