import { put, select } from 'typed-redux-saga'
import { CmsService } from '#/core/cms/CmsService'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { bmtActions, otsActions } from '#/flights/weeks/requests'
import { selectRawBMTWeeks } from '#/flights/weeks/selectors'

const fetchBMTWeeks = new AsyncSaga(bmtActions.FETCH_BMT_WEEKS, function* (): SagaGenerator {
  // The introduction and at least two weeks: then they are all there.
  if ((yield* select(selectRawBMTWeeks)).length > 2) return
  const { data } = yield* CmsService.getBMTWeeks()
  yield* put(fetchBMTWeeks.success(data.data))
})

export function* bmtWeekSagas(): SagaGenerator {
  yield* latestRequest(fetchBMTWeeks)
}

const fetchOTSModules = new AsyncSaga(
  otsActions.FETCH_OFFICER_TRAINING_SCHOOL_MODULES,
  function* (): SagaGenerator {
    const { data } = yield* CmsService.getOTSModules()
    yield* put(fetchOTSModules.success(data))
  },
)

export function* otsSagas(): SagaGenerator {
  yield* latestRequest(fetchOTSModules)
}
