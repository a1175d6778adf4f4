import { createAppStore } from '#/app/createAppStore'
import { fontsLoaded } from '#/app/early'
import { firstScreens, otherScreens } from '#/app/firstScreens'
import { analytics } from '#/core/analytics/client'
import { config } from '#/core/config/config'
import { reporter } from '#/core/reporting/reporter'
import { afterPainting } from '#/core/utils/afterPainting'
import { retryUntilLoaded } from '#/core/utils/lazyComponent'
import { firstRoutes } from '#/navigation/RootNavigator'
import { ScreenSource } from '#/navigation/ScreenSource'
import { build } from '#/platform/build'
import { keyValueStore } from '#/platform/keyValueStore'
import { lifecycle } from '#/platform/lifecycle'
import { secureStore } from '#/platform/secureStore'

/** After this time the app starts with system fonts, in milliseconds. */
const FONT_LIMIT = 5000

const report = (error: unknown) => reporter.captureException(error)

reporter.init(config.reporting)

const app = createAppStore({ keyValueStore, secureStore })
export const { store } = app

analytics.init({ ...config.analyticsConfig, appVersion: build.appVersion })

// The phone may kill the app in the background.
lifecycle.watch((state) => {
  if (state !== 'active') app.persistence.flush().catch(report)
})

const fontsReady = Promise.race([
  fontsLoaded.catch(report),
  new Promise((resolve) => setTimeout(resolve, FONT_LIMIT)),
])

export const source = new ScreenSource(firstScreens, otherScreens)

const firstScreenLoaded = app.persistence.restored
  .then(() => source.fetch(...firstRoutes(store.getState())))
  // The screen shows the failure.
  .catch(() => undefined)

/** Resolves when the first screen can be rendered. */
export const ready = Promise.all([firstScreenLoaded, fontsReady])

let work: Promise<void> | undefined

/** Starts the sagas once, after the first screen is painted. */
export function startTasks() {
  work ??= afterPainting()
    .then(() => retryUntilLoaded(() => import('#/app/runTasks')))
    .then(({ runTasks }) => runTasks(app))
  return work
}
