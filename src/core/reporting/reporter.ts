import { config, getEnvironment } from '#/core/config/config'
import { HttpFailure } from '#/core/http/HttpFailure'
import { withoutIds, withoutPersonalData } from '#/core/reporting/personalData'
import { now } from '#/core/time'
import { build } from '#/platform/build'

interface ReportingUser {
  id: string
  email?: string
  username?: string
}

interface MessageOptions {
  level?: 'info' | 'warning' | 'error'
  tags?: Readonly<Record<string, string>>
  /** Reports with the same fingerprint are grouped. */
  fingerprint?: readonly string[]
}

type Details = Readonly<Record<string, string | number | undefined>>

/** Sends errors and messages to the error-reporting service. */
class Reporter {
  private settings = { ...config.reporting, enabled: false }
  private user: ReportingUser | null = null
  private screen: string | undefined
  private run: string | undefined
  /** Settles when the last report was sent or has failed. */
  private sending: Promise<void> = Promise.resolve()

  init(settings: typeof config.reporting) {
    const enabled = settings.enabled && (!__DEV__ || settings.inDevelopmentClient)
    this.settings = { ...settings, enabled }
    this.run = settings.trackRuns ? Math.random().toString(36).slice(2) : undefined
  }

  setUser(user: ReportingUser | null) {
    this.user = user
  }

  /** Sets the screen that later reports name. */
  setScreen(name: string) {
    this.screen = name
  }

  /** Reports an error in the background. Never throws. */
  captureException(error: unknown, details: Details = {}) {
    if (__DEV__ || !this.settings.enabled) console.warn(error)
    if (!this.settings.enabled) return
    const { name, message, stack } =
      error instanceof Error ? error : { name: 'Error', message: textOf(error), stack: undefined }
    this.sending = this.send({
      level: 'error',
      type: name,
      message: withoutPersonalData(message),
      // A stack trace begins with the message.
      stack: stack && withoutPersonalData(stack.replace(message, '')),
      details: { ...requestOf(error), ...details },
      // Without the e-mail address: nobody replies to an error report.
      user: this.user && { id: this.user.id },
    }).catch(() => undefined)
  }

  /** Reports a fatal error. Await it before the app exits, or the report is lost. */
  captureCrash(error: unknown) {
    this.captureException(error)
    return this.sending
  }

  /**
   * Sends a text that a user wrote to us, unfiltered. Rejects when it can't be sent: without a response,
   * as all requests do, so that the offline queue keeps it.
   */
  async captureMessage(message: string, options: MessageOptions = {}) {
    if (this.settings.enabled) await this.send({ level: 'info', message, ...options })
  }

  private async send(contents: object) {
    const { user, screen, run } = this
    const report = {
      at: new Date(now()).toISOString(),
      environment: getEnvironment(),
      release: build.appVersion,
      run,
      screen,
      user,
      ...contents,
    }
    if (this.settings.debug) console.debug(report)
    const response = await fetch(this.settings.endpoint, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(report),
    }).catch(() => {
      throw new HttpFailure(this.settings.endpoint)
    })
    if (!response.ok) throw new Error(`The report was refused with status ${response.status}`)
  }
}

export const reporter = new Reporter()

function textOf(error: unknown) {
  if (typeof error === 'string') return error
  const message = (error as { message?: unknown } | null | undefined)?.message
  return typeof message === 'string' ? message : `Failed with a value of type ${typeof error}`
}

function requestOf(error: unknown): Details {
  if (!(error instanceof HttpFailure)) return {}
  const { status, responseURL } = error.request
  return { status, address: withoutIds(responseURL) }
}
