import { put } from 'typed-redux-saga'
import { CmsService } from '#/core/cms/CmsService'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import { noLoadingOverlay } from '#/core/requests/request'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { newsActions } from '#/home/news/slice'

const getAllNews = new AsyncSaga(
  newsActions.GET_ALL_NEWS,
  function* (): SagaGenerator {
    const { data } = yield* CmsService.getNews()
    yield* put(getAllNews.success(data))
  },
  noLoadingOverlay,
).catchWith('Error getting news')

export function* newsSagas(): SagaGenerator {
  yield* latestRequest(getAllNews)
}
