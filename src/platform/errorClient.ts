import { instrumentOutgoingRequests } from '@sentry/browser'
import {
  addBreadcrumb,
  breadcrumbsIntegration,
  captureException,
  captureMessage,
  flush,
  getActiveSpan,
  getClient,
  getCurrentScope,
  getGlobalScope,
  getIsolationScope,
  init,
  type ReactNativeOptions,
  reactNativeErrorHandlersIntegration,
  reactNativeTracingIntegration,
  reactNavigationIntegration,
  startIdleSpan,
} from '@sentry/react-native'

type Filters = Pick<ReactNativeOptions, 'beforeBreadcrumb' | 'beforeSend' | 'beforeSendTransaction'>

export interface ErrorClientSettings extends Filters {
  /** The service's address, with the public key and the project number. */
  dsn: string
  environment: string | undefined
  release: string
  debug: boolean
  /** Whether runs of the app are counted, and with them those that crashed. */
  trackRuns: boolean
  /** How many of the screen changes and touches are traced, from 0 to 1. */
  tracesSampleRate: number
  /** Whether the native client runs since the start of the process. */
  hasNativeStart: boolean
  /** A reference to the navigation container, whose screens are traced. */
  navigationRef: NavigationRef
}

/** The part of React Navigation's container that tracing uses. */
export interface NavigationRef {
  getCurrentRoute(): { name: string } | undefined
  addListener(event: 'state' | '__unsafe_action__', listener: () => void): () => void
}

/** The client of the error-reporting service. Once started, it also reports what nothing catches. */
export interface ErrorClient {
  start(settings: ErrorClientSettings): void
  captureException: typeof captureException
  captureMessage: typeof captureMessage
  /** Sets the user of later reports, which hold nothing of the former one. */
  changeUser(user: { id: string } | null): void
  /** Sets the screen that later reports name. */
  setScreen(name: string): void
  /** Traces what follows a touch, unless a screen change is being traced. */
  traceTouch(screen: string): void
  addBreadcrumb: typeof addBreadcrumb
  /** Resolves once all reports are sent, or kept for later. */
  flush(): PromiseLike<boolean>
}

/** A timer of this length stays behind after every change of screen. */
const MAX_TRACE_MS = 30_000

export const errorClient: ErrorClient = {
  start({ trackRuns, hasNativeStart, navigationRef, ...settings }) {
    const screens = reactNavigationIntegration({ enableTimeToInitialDisplay: true })
    init({
      ...settings,
      enableAutoSessionTracking: trackRuns,
      autoInitializeNativeSdk: !hasNativeStart,
      // Feedback needs none.
      attachStacktrace: false,
      // It would wake the app twenty times a second.
      enableStallTracking: false,
      // The app's services don't take part in traces.
      tracePropagationTargets: [],
      integrations: [
        screens,
        reactNativeTracingIntegration({
          finalTimeoutMs: MAX_TRACE_MS,
          traceFetch: false,
          traceXHR: false,
        }),
        breadcrumbsIntegration({ console: false, sentry: false }),
        // In development React Native shows unhandled rejections, and there can be only one tracker.
        reactNativeErrorHandlersIntegration({ onunhandledrejection: !__DEV__ }),
      ],
    })
    screens.registerNavigationContainer(navigationRef)
    // The integration itself would also observe the phases of each request.
    const client = getClient()
    const requests = { traceXHR: false, enableHTTPTimings: false, tracePropagationTargets: [] }
    if (client) instrumentOutgoingRequests(client, requests)
  },
  captureException,
  captureMessage,
  changeUser(user) {
    getGlobalScope().setUser(user)
    getIsolationScope().clearBreadcrumbs()
  },
  setScreen: (name) => void getCurrentScope().setTransactionName(name),
  traceTouch(screen) {
    if (getActiveSpan()) return
    // The origin by which the client cancels the trace when a screen change follows.
    const attributes = { 'sentry.origin': 'auto.interaction' }
    const options = { name: screen, op: 'ui.action.touch', attributes }
    startIdleSpan(options, { idleTimeout: undefined, finalTimeout: MAX_TRACE_MS })
  },
  addBreadcrumb,
  flush,
}
