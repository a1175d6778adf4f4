import { put } from 'typed-redux-saga'
import { failIfUserChanged } from '#/core/api/failIfUserChanged'
import { CmsService } from '#/core/cms/CmsService'
import { cancelOnNewerLink } from '#/core/navigation/cancelOnNewerLink'
import { inTab, navigationActions } from '#/core/navigation/requests'
import { NAV_ROUTES, TAB_ROUTES } from '#/core/navigation/routes'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import { noLoadingOverlay, request } from '#/core/requests/request'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { basicFlightDetails, type Flight } from '#/flights/records'
import { flightActions } from '#/flights/requests'
import { bmtActions } from '#/flights/weeks/requests'

export const selectFlight = new AsyncSaga(
  flightActions.SELECT_FLIGHT,
  function* ({ params: { flight: record } }): SagaGenerator {
    yield* put(request(bmtActions.FETCH_BMT_WEEKS, undefined, noLoadingOverlay))
    const flight = record ? yield* cancelOnNewerLink(() => getFlight(record)) : null
    if (flight === undefined) return
    yield* put(selectFlight.success({ flight }))
    const analytics = { fromRqdApi: flight?.fromRqdApi ?? false, flightName: flight?.name }
    const page = inTab(TAB_ROUTES.MENU_TAB, NAV_ROUTES.BMT_LANDING, { analytics })
    yield* put(request(navigationActions.NAVIGATE, page))
  },
).catch(function* (): SagaGenerator {
  yield* put(selectFlight.error('Error selecting flight'))
})

function* getFlight(record: object): SagaGenerator<Flight> {
  // A notification's record comes from outside.
  const { id, searchId } = record as { id?: unknown; searchId?: unknown }
  const key = id || searchId
  if (!key) throw new Error('The record tells no flight')
  const { data } = yield* failIfUserChanged(CmsService.getFlight(String(key)))
  return basicFlightDetails(data.data)
}

export function* flightSagas(): SagaGenerator {
  yield* latestRequest(selectFlight)
}
