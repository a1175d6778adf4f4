import { now } from '#/core/time'
import { lifecycle } from '#/platform/lifecycle'

interface Settings {
  apiKey: string
  endpoint: string
  appVersion: string
}

/** Time for events that come together to be sent together, in milliseconds. */
const GATHERING = 1000
/** Events that wait for a network; older ones are dropped. */
const MOST_WAITING = 500
/** Browsers refuse to finish more than 64 kB for a page that has closed; letters may take 3 bytes. */
const MOST_KEPT_ALIVE = 20_000

/** Hands events to the analytics service. Nobody waits for it, and it never fails. */
class AnalyticsClient {
  private settings: Settings | undefined
  private waiting: object[] = []
  private timer: ReturnType<typeof setTimeout> | undefined
  private users = 0

  init(settings: Settings) {
    this.settings = settings
    // The phone may end the app once it is out of sight.
    lifecycle.watch((state) => {
      if (state !== 'active') void this.send()
    })
  }

  track(name: string, properties: Readonly<Record<string, unknown>>) {
    if (!this.settings?.endpoint) return
    const { appVersion } = this.settings
    this.waiting.push({ name, properties, appVersion, at: new Date(now()).toISOString() })
    this.timer ??= setTimeout(() => this.send(), GATHERING)
  }

  /** What somebody did who signs out is sent now or never, and not along with the next one's. */
  changeUser() {
    void this.send()
    this.users += 1
  }

  private async send() {
    clearTimeout(this.timer)
    this.timer = undefined
    const events = this.waiting.splice(0)
    if (!events.length) return
    const { endpoint = '', apiKey = '' } = this.settings ?? {}
    const { users } = this
    const body = JSON.stringify(events)
    const answer = await fetch(endpoint, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', 'X-Api-Key': apiKey },
      body,
      // A page that closes would break it off, and send what has arrived once more.
      keepalive: body.length < MOST_KEPT_ALIVE,
    }).catch(() => undefined)
    // What a closing page has under way fails for it, and arrives all the same. It has no next moment.
    if (!answer) await new Promise((resolve) => setTimeout(resolve))
    // A refusal is final; without an answer the events go with the next ones.
    if (!answer && users === this.users)
      this.waiting = [...events, ...this.waiting].slice(-MOST_WAITING)
    // Left unread, it would hold its connection.
    await answer?.text().catch(() => undefined)
  }
}

export const analytics = new AnalyticsClient()
