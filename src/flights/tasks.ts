import { put } from 'typed-redux-saga'
import { whileSignedIn } from '#/core/api/whileSignedIn'
import { CmsService } from '#/core/cms/CmsService'
import { inTab, navigationActions } from '#/core/navigation/requests'
import { NAV_ROUTES, TAB_ROUTES } from '#/core/navigation/routes'
import { unlessOvertaken } from '#/core/navigation/unlessOvertaken'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import { request, unseen } from '#/core/requests/request'
import type { Task } from '#/core/requests/Task'
import { basicFlightDetails, type Flight } from '#/flights/records'
import { flightActions } from '#/flights/requests'
import { bmtActions } from '#/flights/weeks/requests'

export const selectFlight = new AsyncSaga(
  flightActions.SELECT_FLIGHT,
  function* ({ params: { flight: record } }): Task {
    yield* put(request(bmtActions.FETCH_BMT_WEEKS, undefined, unseen))
    const flight = record ? yield* unlessOvertaken(() => getFlight(record)) : null
    if (flight === undefined) return
    yield* put(selectFlight.success({ flight }))
    const analytics = { fromRqdApi: flight?.fromRqdApi ?? false, flightName: flight?.name }
    const page = inTab(TAB_ROUTES.MENU_TAB, NAV_ROUTES.BMT_LANDING, { analytics })
    yield* put(request(navigationActions.NAVIGATE, page))
  },
).catch(function* (): Task {
  yield* put(selectFlight.error('Error selecting flight'))
})

function* getFlight(record: object): Task<Flight> {
  // A notification's record comes from outside.
  const { id, searchId } = record as { id?: unknown; searchId?: unknown }
  const key = id || searchId
  if (!key) throw new Error('The record tells no flight')
  const { data } = yield* whileSignedIn(CmsService.getFlight(String(key)))
  return basicFlightDetails(data.data)
}

export function* flightSagas(): Task {
  yield* latestRequest(selectFlight)
}
