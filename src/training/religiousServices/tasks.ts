/*
 * Fetches the religious service content from the CMS, one saga for each request. A useful answer
 * is put as the success action of its request, which the reducer stores. Both sagas are registered
 * together at the end.
 */
import { put } from 'typed-redux-saga'
import { CmsService } from '#/core/cms/CmsService'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { religiousServiceActions as actions } from '#/training/religiousServices/slice'

const getReligiousServiceCategories = new AsyncSaga(
  actions.GET_RELIGIOUS_SERVICE_CATEGORIES,
  function* (): SagaGenerator {
    const { data } = yield* CmsService.getReligiousServiceCategories()
    // An empty or missing list puts no success here, so the categories already held are not
    // replaced by nothing.
    if (data?.length) yield* put(getReligiousServiceCategories.success(data))
  },
).catchWith('Error getting religious services')

const getReligiousServiceInfo = new AsyncSaga(
  actions.GET_RELIGIOUS_SERVICE_INFO,
  function* (): SagaGenerator {
    const { data } = yield* CmsService.getReligiousServiceInfo()
    if (data) yield* put(getReligiousServiceInfo.success(data))
  },
).catchWith('Error getting religious services information')

export function* religiousServiceSagas(): SagaGenerator {
  yield* latestRequest(getReligiousServiceCategories, getReligiousServiceInfo)
}
