import { put } from 'typed-redux-saga'
import { failIfUserChanged } from '#/core/api/failIfUserChanged'
import { CmsService } from '#/core/cms/CmsService'
import { leaveScreen } from '#/core/navigation/leaveScreen'
import { NavigationService } from '#/core/navigation/NavigationService'
import { prepareScreen } from '#/core/navigation/prepareScreen'
import { inTab, navigate, navigationActions } from '#/core/navigation/requests'
import { NAV_ROUTES, TAB_ROUTES } from '#/core/navigation/routes'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import { noLoadingOverlay, request } from '#/core/requests/request'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { basicFlightDetails, type Flight } from '#/flights/records'
import { flightActions } from '#/flights/requests'
import { bmtActions } from '#/flights/weeks/requests'
import { keyboard } from '#/platform/keyboard'

const fetchActiveFlights = new AsyncSaga(
  flightActions.FETCH_ACTIVE_FLIGHTS,
  function* (): SagaGenerator {
    const { data } = yield* CmsService.getCurrentFlights()
    yield* put(fetchActiveFlights.success({ flights: data.data.map(basicFlightDetails) }))
  },
).catchWith('Error fetching active flights')

const fetchRecentlyUpdatedFlights = new AsyncSaga(
  flightActions.FETCH_RECENTLY_UPDATED_FLIGHTS,
  function* (): SagaGenerator {
    const { data } = yield* CmsService.getFlightsWithRecentlyUpdatedPhotos()
    yield* put(fetchRecentlyUpdatedFlights.success({ flights: data.data.map(basicFlightDetails) }))
  },
).catchWith('Error fetching recently updated flights')

const landingOf = (flight: Flight | null) => ({
  flight,
  analytics: { fromRqdApi: flight?.fromRqdApi ?? false, flightName: flight?.name },
})

const selectFlight = new AsyncSaga(
  flightActions.SELECT_FLIGHT,
  function* ({ params: { flight: record } }): SagaGenerator {
    yield* put(request(bmtActions.FETCH_BMT_WEEKS, undefined, noLoadingOverlay))
    const flight = record ? yield* prepareScreen(() => getFlight(record)) : null
    if (flight === undefined) return
    yield* put(selectFlight.success({ flight }))
    const page = inTab(TAB_ROUTES.MENU_TAB, NAV_ROUTES.BMT_LANDING, landingOf(flight))
    yield* put(request(navigationActions.NAVIGATE, page))
  },
).catchWith('Error selecting flight')

function* getFlight(record: object): SagaGenerator<Flight> {
  // A notification's record comes from outside.
  const { id, searchId } = record as { id?: unknown; searchId?: unknown }
  const key = id || searchId
  if (!key) throw new Error('The record has no flight id')
  const { data } = yield* failIfUserChanged(CmsService.getFlight(String(key)))
  return basicFlightDetails(data.data)
}

const FLIGHT_NUMBER_LENGTH = 3

const searchFlights = new AsyncSaga(
  flightActions.SEARCH_FLIGHTS,
  function* ({ params: { code } }): SagaGenerator {
    if (code.length < FLIGHT_NUMBER_LENGTH) return
    keyboard.dismiss()
    const from = NavigationService.getCurrentRoute()?.key
    const { data } = yield* failIfUserChanged(CmsService.getFlightByCode({ name: code }))
    const [entry] = data.data
    if (!entry) throw new Error(`Flight ${code} not found`)
    const flight = basicFlightDetails(entry)
    yield* put(searchFlights.success({ flight }))
    yield* leaveScreen(from, navigate(NAV_ROUTES.BMT_LANDING, landingOf(flight)))
  },
)

export function* flightSagas(): SagaGenerator {
  yield* latestRequest(fetchActiveFlights, fetchRecentlyUpdatedFlights, selectFlight, searchFlights)
}
