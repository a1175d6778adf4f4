import {
  addBreadcrumb,
  type BrowserOptions,
  breadcrumbsIntegration,
  browserSessionIntegration,
  browserTracingIntegration,
  captureException,
  captureMessage,
  flush,
  getActiveSpan,
  getClient,
  getCurrentScope,
  getGlobalScope,
  getIsolationScope,
  init,
  makeBrowserOfflineTransport,
  makeFetchTransport,
  startBrowserTracingNavigationSpan,
  startInactiveSpan,
} from '@sentry/browser'
import type { ErrorClient, NavigationRef } from '#/platform/errorClient'

/** How many reports wait for a network. */
const MAX_STORED = 500

const UNUSED = new Set([
  // Added below where runs are tracked.
  'BrowserSession',
  // It wraps timers and listeners, and misses rejections right after an error in one of them.
  'BrowserApiErrors',
  // Adds the page's whole address, and the one that led to it.
  'HttpContext',
])

/**
 * In characters. Browsers limit what all requests that may outlive the page hold together, and those of
 * analytics need some of it.
 */
const MAX_KEEPALIVE_LENGTH = 20_000

const send: typeof fetch = async (url, init) => {
  const keepalive = String(init?.body).length < MAX_KEEPALIVE_LENGTH
  const answer = await fetch(url, { ...init, keepalive })
  // Until its answer is read, a request counts against that limit.
  await answer.text()
  return answer
}

/** Without a network it keeps errors and feedback in the browser's database. */
const transport: BrowserOptions['transport'] = (options) =>
  makeBrowserOfflineTransport((settings) => makeFetchTransport(settings, send))({
    ...options,
    flushAtStartup: true,
    maxQueueSize: MAX_STORED,
    // Traces would take the place of errors.
    shouldStore: ([, items]) => items.some(([{ type }]) => type === 'event'),
  })

export const errorClient: ErrorClient = {
  start({ trackRuns, navigationRef, ...settings }) {
    init({
      ...settings,
      // As on phones, where native code adds it.
      initialScope: {
        contexts: { app: { app_start_time: new Date(performance.timeOrigin).toISOString() } },
      },
      tracePropagationTargets: [],
      transport,
      integrations: (defaults) => [
        ...defaults.filter(({ name }) => !UNUSED.has(name)),
        ...(trackRuns ? [browserSessionIntegration({ lifecycle: 'page' })] : []),
        // Elements are described by their labels, which hold names.
        breadcrumbsIntegration({ console: false, sentry: false, dom: false, history: false }),
        browserTracingIntegration({
          instrumentPageLoad: false,
          instrumentNavigation: false,
          enableInp: false,
          enableHTTPTimings: false,
        }),
      ],
    })
    traceScreens(navigationRef)
  },
  captureException,
  captureMessage,
  changeUser(user) {
    getGlobalScope().setUser(user)
    getIsolationScope().clearBreadcrumbs()
  },
  setScreen: (name) => void getCurrentScope().setTransactionName(name),
  traceTouch(screen) {
    if (!getActiveSpan()) trace({ name: screen, op: 'ui.action.touch' })
  },
  addBreadcrumb,
  flush,
}

type SpanOptions = Parameters<typeof startBrowserTracingNavigationSpan>[1]

function trace(options: SpanOptions) {
  const client = getClient()
  return client && startBrowserTracingNavigationSpan(client, options)
}

/** Traces each change of screen, from the tap or call that asked for it. */
function traceScreens(navigationRef: NavigationRef) {
  let shown = navigationRef.getCurrentRoute()?.name
  let startTime = 0
  navigationRef.addListener('__unsafe_action__', () => {
    startTime = Date.now() / 1000
  })
  navigationRef.addListener('state', () => {
    const name = navigationRef.getCurrentRoute()?.name
    if (!name || name === shown) return
    const parentSpan = trace({ name, startTime, attributes: { 'previous_route.name': shown } })
    shown = name
    const display = { name: `${name} initial display`, op: 'ui.load.initial_display' }
    // After the next frame the screen is painted.
    requestAnimationFrame(() =>
      setTimeout(() => startInactiveSpan({ ...display, startTime, parentSpan }).end()),
    )
  })
}
