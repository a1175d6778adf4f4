import { put } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { failIfUserChanged } from '#/core/api/failIfUserChanged'
import { CmsService } from '#/core/cms/CmsService'
import { byIds } from '#/core/cms/content'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { basicFlightDetails } from '#/flights/records'
import { flightActions } from '#/flights/requests'

/** The backend knows which flights the user follows, the content service what they are. */
export const getFollowedFlights = new AsyncSaga(
  flightActions.FETCH_FOLLOWED_FLIGHTS,
  function* (): SagaGenerator {
    const flights = (yield* ApiService.getFollowedFlights()).data.data
    const ids = flights.flatMap(({ flightId }) => flightId || [])
    const entries = ids.length
      ? (yield* failIfUserChanged(CmsService.getHttpFlights(byIds(ids)))).data.data
      : []
    const cmsFollowedFlights = entries.map(basicFlightDetails)
    yield* put(getFollowedFlights.success({ flights, cmsFollowedFlights }))
  },
).catch(function* (): SagaGenerator {
  yield* put(getFollowedFlights.error('Error getting followed flights'))
})

export function* followedFlightSagas(): SagaGenerator {
  yield* latestRequest(getFollowedFlights)
}
