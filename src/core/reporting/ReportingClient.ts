import type { TransactionEvent } from '@sentry/react-native'
import { type config, getEnvironment } from '#/core/config/config'
import { HttpFailure } from '#/core/http/HttpFailure'
import { NavigationService } from '#/core/navigation/NavigationService'
import { cleanBreadcrumb, cleanError, cleanTrace, withoutIds } from '#/core/reporting/personalData'
import type { Details, MessageOptions, ReportingUser } from '#/core/reporting/reporter'
import { build } from '#/platform/build'
import { errorClient } from '#/platform/errorClient'

/** Prepares reports for the client of the error-reporting service, without personal data. */
export class ReportingClient {
  private user: ReportingUser | null = null
  private screen = ''

  /** Starts the client, which from then on also reports what nothing catches. */
  constructor(settings: typeof config.reporting) {
    errorClient.start({
      ...settings,
      environment: getEnvironment(),
      release: `vantor@${build.appVersion}`,
      navigationRef: NavigationService.navigationRef,
      beforeBreadcrumb: cleanBreadcrumb,
      beforeSend: cleanError,
      beforeSendTransaction: (event) => (isUseful(event) ? cleanTrace(event) : null),
    })
  }

  setUser(user: ReportingUser | null) {
    // Without the e-mail address: nobody replies to an error report.
    if (user?.id !== this.user?.id) errorClient.changeUser(user && { id: user.id })
    this.user = user
  }

  setScreen(name: string) {
    this.screen = name
    errorClient.setScreen(name)
  }

  /** Notes where the screen was touched, but not what stands there: that may be a name. */
  recordTouch(x: number, y: number) {
    const message = `Touch at ${Math.round(x)}, ${Math.round(y)}`
    errorClient.addBreadcrumb({ category: 'touch', type: 'user', message })
    errorClient.traceTouch(this.screen)
  }

  captureException(error: unknown, details: Details) {
    const request =
      error instanceof HttpFailure
        ? { status: error.request.status, address: withoutIds(error.request.responseURL) }
        : undefined
    // Failures are grouped by their stacks: an error made here would have the same one each time.
    errorClient.captureException(error instanceof Error ? error : textOf(error), {
      extra: { ...request, ...details },
      // All failed requests have the same stack.
      fingerprint: request && ['{{ default }}', `${request.status}`, request.address],
    })
  }

  /** Reports an error that nothing caught, and resolves once the report is sent or kept for later. */
  async captureUncaught(error: unknown, isFatal: boolean) {
    errorClient.captureException(error, { mechanism: { type: 'onerror', handled: !isFatal } })
    await errorClient.flush()
  }

  captureMessage(message: string, options: MessageOptions) {
    errorClient.captureMessage(message, { ...options, user: this.user ?? {} })
  }
}

/**
 * Leaves out the first screen, which was shown before the client had loaded, navigation that changed no
 * screen, and touches that loaded nothing.
 */
function isUseful({ contexts, spans }: TransactionEvent) {
  const { op, data } = contexts?.trace ?? {}
  return op === 'navigation' ? Boolean(data?.['previous_route.name']) : Boolean(spans?.length)
}

function textOf(error: unknown) {
  if (typeof error === 'string') return error
  const message = (error as { message?: unknown } | null | undefined)?.message
  return typeof message === 'string' ? message : `Failed with a value of type ${typeof error}`
}
