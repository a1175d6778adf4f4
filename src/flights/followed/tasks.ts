/*
 * Answers the requests to load, follow and unfollow flights. The full list takes two reads in a
 * row: the ids from the backend, then the matching entries from the content service. Each saga
 * reports its result by putting its own success action, and the screens see the outcome through
 * the store. Following a flight that is followed already ends in a new request for the full list.
 */
import { put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { failIfUserChanged } from '#/core/api/failIfUserChanged'
import { selectIsAuthenticated } from '#/core/auth/selectors'
import { CmsService } from '#/core/cms/CmsService'
import { byIds } from '#/core/cms/content'
import { responseStatus } from '#/core/http/HttpFailure'
import { navigate } from '#/core/navigation/requests'
import { MODAL_ROUTES } from '#/core/navigation/routes'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { refetchIfStale } from '#/core/requests/refetchIfStale'
import { latestRequest } from '#/core/requests/register'
import { noLoadingOverlay, request } from '#/core/requests/request'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { basicFlightDetails } from '#/flights/records'
import { flightActions } from '#/flights/requests'
import { selectCmsFollowedFlights } from '#/flights/selectors'

/** The backend holds the ids of the flights that the user follows, the content service the flights. */
export const getFollowedFlights = new AsyncSaga(
  flightActions.FETCH_FOLLOWED_FLIGHTS,
  function* (): SagaGenerator {
    const followed = yield* refetchIfStale(selectCmsFollowedFlights, readFollowedFlights)
    yield* put(getFollowedFlights.success(followed))
  },
).catchWith('Error getting followed flights')

function* readFollowedFlights() {
  const flights = (yield* ApiService.getFollowedFlights()).data.data
  // Entries without a flight id are dropped, since flatMap flattens the empty array away: the ids
  // 7, null and 9 become [7, 9].
  const ids = flights.flatMap(({ flightId }) => flightId || [])
  // With no ids left the content service is not asked at all, and the list of entries is empty.
  const entries = ids.length
    ? (yield* failIfUserChanged(CmsService.getHttpFlights(byIds(ids)))).data.data
    : []
  return { flights, cmsFollowedFlights: entries.map(basicFlightDetails) }
}

/** A failure changes nothing and is shown nowhere. */
export const getFollowedFlight = new AsyncSaga(
  flightActions.GET_FOLLOWED_FLIGHT,
  function* ({ params: { flight } }): SagaGenerator {
    try {
      const { data } = yield* ApiService.getFollowedFlight(flight.id)
      yield* put(getFollowedFlight.success({ flights: data.data }))
    } catch {}
  },
)

export const followFlight = new AsyncSaga(
  flightActions.FOLLOW_FLIGHT,
  function* ({ params: { flight } }): SagaGenerator {
    // Guests get the login modal and the saga ends here, so neither the backend call nor the
    // success action happens for them.
    if (!(yield* select(selectIsAuthenticated))) {
      yield* put(navigate(MODAL_ROUTES.ENCOURAGE_LOGIN_MODAL))
      return
    }
    yield* ApiService.followFlight(flight.name ?? '', String(flight.id))
    yield* put(followFlight.success({ flight }))
  },
).catch(function* (error): SagaGenerator {
  // Any failure but a 409 is thrown on.
  if (responseStatus(error) !== 409) throw error
  // The flight is followed already: the list is missing or outdated.
  yield* put(request(flightActions.FETCH_FOLLOWED_FLIGHTS, undefined, noLoadingOverlay))
})

export const unfollowFlight = new AsyncSaga(
  flightActions.UNFOLLOW_FLIGHT,
  function* ({ params: { flight } }): SagaGenerator {
    yield* ApiService.unfollowFlight(flight.id)
    yield* put(unfollowFlight.success({ flight }))
  },
)

export function* followedFlightSagas(): SagaGenerator {
  yield* latestRequest(getFollowedFlights, getFollowedFlight, followFlight, unfollowFlight)
}
