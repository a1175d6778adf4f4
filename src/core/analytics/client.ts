import { now } from '#/core/time'
import { keyValueStore } from '#/platform/keyValueStore'
import { lifecycle } from '#/platform/lifecycle'
import { permissions } from '#/platform/permissions'

interface Settings {
  apiKey: string
  endpoint: string
  appVersion: string
}

/** An event as the service's HTTP API takes it, but for the id of the device. */
interface QueuedEvent {
  event_type: string
  event_properties: Readonly<Record<string, unknown>>
  /** In milliseconds since 1970. */
  time: number
  app_version: string
  /** The service counts events with the same id once, so that a batch can be sent again. */
  insert_id: string
}

/** Events within this time are sent as one batch, in milliseconds. */
const BATCH_DELAY = 30_000
const MAX_BATCH = 50
/** The most events kept for a retry; older ones are dropped. */
const MAX_QUEUED = 500
/** In characters of up to 3 bytes: browsers reject `keepalive` bodies above 64 kB. */
const MAX_KEEPALIVE_LENGTH = 20_000

const DEVICE_KEY = 'ANALYTICS_DEVICE'
/** Each unsent event is a record of its own, so that none is written twice. */
const EVENT_KEY = 'ANALYTICS_EVENT:'

const keyOf = (event: QueuedEvent) => EVENT_KEY + event.insert_id

/** Sorts by time. */
const createId = () => `${now().toString(36)}-${Math.random().toString(36).slice(2)}`

/** Sends events to the analytics service in the background, once tracking is allowed. Never throws. */
export class AnalyticsClient {
  private settings: Settings | undefined
  private queue: QueuedEvent[] = []
  private timer: ReturnType<typeof setTimeout> | undefined
  /** The id of this device. Resolves when the last run's unsent events are in the queue. */
  private restored: Promise<string> | undefined

  init(settings: Settings) {
    this.settings = settings
    // The system can kill an app in the background.
    lifecycle.watch((state) => {
      if (state !== 'active') void this.send()
    })
  }

  track(name: string, properties: Readonly<Record<string, unknown>>) {
    if (!this.settings?.endpoint) return
    const event: QueuedEvent = {
      event_type: name,
      event_properties: properties,
      time: now(),
      app_version: this.settings.appVersion,
      insert_id: createId(),
    }
    this.restored ??= restore(this.queue).catch(createId)
    this.queue.push(event)
    this.restored
      .then(() => keyValueStore.set(keyOf(event), JSON.stringify(event)))
      .catch(() => undefined)
    this.timer ??= setTimeout(() => this.send(), BATCH_DELAY)
  }

  /**
   * Sends the last user's events without a retry: they must not be in a batch with the next user's. Their
   * records are deleted at once, since the app can end before a slow network has taken them.
   */
  changeUser() {
    void this.send()
    this.queue = []
    this.restored = this.restored?.then(async (deviceId) => {
      await keyValueStore
        .keys(EVENT_KEY)
        .then(keyValueStore.removeMany)
        .catch(() => undefined)
      return deviceId
    })
  }

  private async send() {
    clearTimeout(this.timer)
    this.timer = undefined
    const { queue, settings } = this
    const deviceId = await this.restored
    if (!settings || !queue.length) return
    const tracking = await permissions.read('tracking')
    if (tracking === 'denied') this.settings = undefined
    // Events wait until the user has answered the prompt, which itself makes the app inactive and so sends.
    let isDone = tracking === 'granted'
    while (isDone && queue.length) {
      const events = queue.splice(0, MAX_BATCH)
      isDone = await post(settings, deviceId, events)
      if (isDone) await remove(events)
      else queue.unshift(...events)
    }
    // Retried with the next batch.
    const isKept = tracking !== 'denied' && queue === this.queue
    await remove(queue.splice(0, queue.length - (isKept ? MAX_QUEUED : 0)))
  }
}

export const analytics = new AnalyticsClient()

/** Adds the unsent events of the last run to the queue, and gives the id of this device. */
async function restore(queue: QueuedEvent[]) {
  const records = await keyValueStore.getMany(await keyValueStore.keys(EVENT_KEY))
  queue.unshift(...[...records].sort().map(([, text]) => JSON.parse(text)))
  const stored = await keyValueStore.get(DEVICE_KEY)
  const deviceId = stored ?? createId()
  if (!stored) await keyValueStore.set(DEVICE_KEY, deviceId)
  return deviceId
}

async function remove(events: QueuedEvent[]) {
  if (events.length) await keyValueStore.removeMany(events.map(keyOf)).catch(() => undefined)
}

/** Whether the service has taken or refused the events. Otherwise they can be sent again. */
async function post(
  { apiKey, endpoint }: Settings,
  deviceId: string | undefined,
  events: QueuedEvent[],
) {
  const body = JSON.stringify({
    api_key: apiKey,
    events: events.map((event) => ({ ...event, device_id: deviceId })),
  })
  try {
    const response = await fetch(endpoint, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body,
      // Without it, closing the page aborts the request.
      keepalive: body.length < MAX_KEEPALIVE_LENGTH,
    })
    // An unread body keeps its connection open.
    await response.text()
    return response.status !== 429 && response.status < 500
  } catch {
    return false
  }
}
