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
  /** Reports with the same texts here are shown as one entry. */
  fingerprint?: readonly string[]
}

type Details = Readonly<Record<string, string | number | undefined>>

/** Tells the makers of the app what went wrong on people's devices. */
class Reporter {
  private settings = { ...config.reporting, enabled: false }
  private user: ReportingUser | null = null
  private screen: string | undefined
  private run: string | undefined
  /** When the last failure has been reported, or could not be. */
  private told: Promise<void> = Promise.resolve()

  init(settings: typeof config.reporting) {
    const enabled = settings.enabled && (!__DEV__ || settings.inDevelopmentClient)
    this.settings = { ...settings, enabled }
    this.run = settings.trackRuns ? Math.random().toString(36).slice(2) : undefined
  }

  setUser(user: ReportingUser | null) {
    this.user = user
  }

  /** Later reports say on which screen they arose. */
  setScreen(name: string) {
    this.screen = name
  }

  /** Reports a failure. Nobody waits for it, and it never fails. */
  captureException(error: unknown, details: Details = {}) {
    if (__DEV__ || !this.settings.enabled) console.warn(error)
    if (!this.settings.enabled) return
    const { name, message, stack } =
      error instanceof Error ? error : { name: 'Error', message: textOf(error), stack: undefined }
    this.told = this.send({
      level: 'error',
      type: name,
      message: withoutPersonalData(message),
      // The first lines of a stack repeat the message.
      stack: stack && withoutPersonalData(stack.replace(message, '')),
      details: { ...requestOf(error), ...details },
      // Only messages are answered: a failure needs no address.
      user: this.user && { id: this.user.id },
    }).catch(() => undefined)
  }

  /** Reports a failure that may end the app, which has to wait for this. */
  captureCrash(error: unknown) {
    this.captureException(error)
    return this.told
  }

  /** Sends words that somebody means us to read, as they are. Fails when they do not arrive. */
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
