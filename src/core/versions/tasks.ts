import { compareVersions, validateStrict } from 'compare-versions'
import { call, delay, put, select, takeEvery } from 'typed-redux-saga'
import { ACTION, CATEGORY } from '#/core/analytics/records'
import { analyticsActions } from '#/core/analytics/requests'
import { selectIsSignedIn } from '#/core/auth/selectors'
import { CmsService } from '#/core/cms/CmsService'
import { NavigationService } from '#/core/navigation/NavigationService'
import { navigationActions, resetAndNavigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { untilAtHome } from '#/core/navigation/untilAtHome'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { everyRequest, latestRequest, latestSuccess } from '#/core/requests/register'
import { noLoadingOverlay, request } from '#/core/requests/request'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { storeActions } from '#/core/store/actions'
import {
  CHECK_MAIN_VERSION,
  GET_VERSION_CHECKS,
  selectMinimumVersion,
  selectRoute,
} from '#/core/versions/slice'
import { build } from '#/platform/build'
import { updates } from '#/platform/updates'

const version = build.appVersion

/** Throws for a malformed minimum version: an editor's typo must not lock users out. */
function isTooOld(minimumVersion: string | undefined) {
  if (!minimumVersion) return false
  if (!validateStrict(minimumVersion)) throw new Error(`Not a version: ${minimumVersion}`)
  return compareVersions(version, minimumVersion) < 0
}

const runningUpdate = {
  isEmergencyLaunch: updates.isEmergencyLaunch,
  version,
  releaseChannel: updates.channel,
}

function* ignore(): SagaGenerator {}

export const getVersionChecks = new AsyncSaga(GET_VERSION_CHECKS, function* (): SagaGenerator {
  const { data: versions } = yield* CmsService.getVersionChecks()
  const { data: routes } = yield* CmsService.getRouteVersions()
  const latest = versions.data?.[0]
  if (latest) yield* put(getVersionChecks.success({ ...latest, routes: routes.data ?? [] }))

  const minimumVersion = yield* select(selectMinimumVersion)
  const updateForced = isTooOld(minimumVersion)
  yield* put(
    request(analyticsActions.LOG_EVENT, {
      category: CATEGORY.STARTUP,
      action: ACTION.OPEN_APP,
      value: { ...runningUpdate, updateForced, minimumVersion },
    }),
  )
}).catch(ignore)

export const checkMainVersion = new AsyncSaga(
  CHECK_MAIN_VERSION,
  function* (): SagaGenerator {
    // Lets a GET_VERSION_CHECKS that was dispatched just before store its result.
    yield* delay(0)
    if (isTooOld(yield* select(selectMinimumVersion)))
      yield* put(resetAndNavigate(NAV_ROUTES.UPDATE_APP_PAGE))
  },
  noLoadingOverlay,
).catch(ignore)

const enforceMinimumVersion = new AsyncSaga(
  navigationActions.AFTER_NAVIGATE,
  function* ({ params: { route } }): SagaGenerator {
    const minimumVersion = (yield* select(selectRoute, route))?.minimumVersion
    if (!isTooOld(minimumVersion)) return
    yield* put(resetAndNavigate(NAV_ROUTES.UPDATE_APP_PAGE))
    yield* put(
      request(analyticsActions.LOG_EVENT, {
        category: CATEGORY.NAVIGATION,
        action: ACTION.UPDATE_CHECK,
        value: { ...runningUpdate, route, minimumVersion },
      }),
    )
  },
).catch(ignore)

/**
 * The first screen doesn't wait for the versions, and without a network they can arrive hours later. Blocking the app
 * at once would then discard a half-filled form, such as a new lead.
 */
function* checkWhenLoaded(): SagaGenerator {
  yield* call([NavigationService, 'reachable'], NAV_ROUTES.UPDATE_APP_PAGE)
  if (yield* select(selectIsSignedIn)) yield* untilAtHome()
  yield* put(checkMainVersion.request())
}

/** The reset of a sign-out clears the versions too. */
function* reloadVersions(): SagaGenerator {
  yield* put(getVersionChecks.request(undefined, noLoadingOverlay))
}

export function* versionCheckSagas(): SagaGenerator {
  yield* latestRequest(getVersionChecks, checkMainVersion)
  yield* everyRequest(enforceMinimumVersion)
  yield* latestSuccess(GET_VERSION_CHECKS, checkWhenLoaded)
  yield* takeEvery(storeActions.RESET_STORE, reloadVersions)
}
