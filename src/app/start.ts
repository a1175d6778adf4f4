import { createAppStore } from '#/app/createAppStore'
import { analytics } from '#/core/analytics/client'
import { config } from '#/core/config/config'
import { reporter } from '#/core/reporting/reporter'
import { request } from '#/core/requests/request'
import { GET_FEATURE_TOGGLES } from '#/core/toggles/requests'
import { GET_VERSION_CHECKS } from '#/core/versions/requests'
import { fonts } from '#/design/fonts'
import { build } from '#/platform/build'
import { fonts as deviceFonts } from '#/platform/fonts'
import { keyValueStore } from '#/platform/keyValueStore'
import { lifecycle } from '#/platform/lifecycle'
import { secureStore } from '#/platform/secureStore'
import { uncaughtErrors } from '#/platform/uncaughtErrors'

/** The app does without its own fonts when they take longer, in milliseconds. */
const FONT_LIMIT = 5000

const report = (error: unknown) => reporter.captureException(error)

reporter.init(config.reporting)
uncaughtErrors.watch(report)

export const { store, persistence } = createAppStore({ keyValueStore, secureStore })

analytics.init({ ...config.analyticsConfig, appVersion: build.appVersion })
store.dispatch(request(GET_FEATURE_TOGGLES))
store.dispatch(request(GET_VERSION_CHECKS))

// The phone may end the app once it is out of sight.
lifecycle.watch((state) => {
  if (state !== 'active') persistence.flush().catch(report)
})

const fontsLoaded = Promise.race([
  deviceFonts.load(fonts).catch(report),
  new Promise((resolve) => setTimeout(resolve, FONT_LIMIT)),
])

/** When the first screen can be drawn. */
export const ready = Promise.all([persistence.restored, fontsLoaded])
