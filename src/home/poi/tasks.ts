/*
 * Carries out the two requests: the fetch passes its data on as a success for the slice to store,
 * and a selection becomes a navigation.
 */
import { put } from 'typed-redux-saga'
import { CmsService } from '#/core/cms/CmsService'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import { SafeSaga } from '#/core/requests/SafeSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { brennickActions } from '#/home/poi/requests'

const fetchBrennickPoi = new AsyncSaga(
  brennickActions.FETCH_BRENNICK_POI,
  function* (): SagaGenerator {
    const { data } = yield* CmsService.getBrennickPoi()
    // May refer to the constant being defined, because the generator's body runs only after the
    // assignment.
    yield* put(fetchBrennickPoi.success(data))
  },
)

/**
 * The whole point travels in the route params, so its page needs no lookup.
 */
export const selectPoi = new SafeSaga(
  brennickActions.SELECT_POI,
  function* ({ params: point }): SagaGenerator {
    yield* put(navigate(NAV_ROUTES.BRENNICK_POI_PAGE, { point }))
  },
)

export function* pointOfInterestSagas(): SagaGenerator {
  yield* latestRequest(fetchBrennickPoi, selectPoi)
}
