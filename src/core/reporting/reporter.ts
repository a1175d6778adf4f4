import type { config } from '#/core/config/config'
import type { ReportingClient } from '#/core/reporting/ReportingClient'
import { retryUntilLoaded } from '#/core/utils/lazyComponent'
import { uncaughtErrors } from '#/platform/uncaughtErrors'

export interface ReportingUser {
  id: string
  email?: string
  username?: string
}

export interface MessageOptions {
  level?: 'info' | 'warning' | 'error'
  tags?: Record<string, string>
  /** Reports with the same fingerprint are grouped. */
  fingerprint?: string[]
}

export type Details = Readonly<Record<string, string | number | undefined>>

/**
 * Sends errors and messages to the error-reporting service. Its client is large and loads after the
 * first screen; what is reported before waits for it.
 */
class Reporter {
  private settings: typeof config.reporting | undefined
  private client: ReportingClient | undefined
  private loading: Promise<ReportingClient> | undefined
  private readonly waiting: ((client: ReportingClient) => void)[] = []
  private endWatch = () => {}

  init(settings: typeof config.reporting) {
    if (!settings.enabled || (__DEV__ && !settings.inDevelopmentClient)) return
    this.settings = settings
    this.endWatch = uncaughtErrors.watch(async (error, isFatal) => {
      const client = await this.load()
      await client?.captureUncaught(error, isFatal)
    })
  }

  /** Loads the client, and reports what has waited for it. */
  async load() {
    const { settings } = this
    if (settings) this.loading ??= this.start(settings)
    return this.loading
  }

  setUser(user: ReportingUser | null) {
    this.send((client) => client.setUser(user))
  }

  /** Sets the screen that later reports name. */
  setScreen(name: string) {
    this.send((client) => client.setScreen(name))
  }

  recordTouch(x: number, y: number) {
    this.client?.recordTouch(x, y)
  }

  /** Reports an error in the background. Never throws. */
  captureException(error: unknown, details: Details = {}) {
    if (__DEV__ || !this.settings) console.warn(error)
    this.send((client) => client.captureException(error, details))
  }

  /**
   * Sends a text that a user wrote to us, unfiltered. Load the client first, or the text may be lost.
   */
  captureMessage(message: string, options: MessageOptions = {}) {
    this.send((client) => client.captureMessage(message, options))
  }

  private async start(settings: typeof config.reporting) {
    const load = () => import('#/core/reporting/ReportingClient')
    const { ReportingClient } = await retryUntilLoaded(load)
    this.endWatch()
    const client = new ReportingClient(settings)
    for (const report of this.waiting.splice(0)) report(client)
    this.client = client
    return client
  }

  private send(report: (client: ReportingClient) => void) {
    if (this.client) report(this.client)
    else if (this.settings) this.waiting.push(report)
  }
}

export const reporter = new Reporter()
