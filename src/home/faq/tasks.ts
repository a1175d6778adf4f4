/*
 * Loads the FAQ categories, and the questions of one category, from the content service. Each saga
 * looks into the store first and ends early if it finds what was asked for; otherwise it fetches,
 * and its success carries the data to the slice.
 */
import { put, select } from 'typed-redux-saga'
import { CmsService } from '#/core/cms/CmsService'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import { noLoadingOverlay } from '#/core/requests/request'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import {
  faqActions,
  isSameId,
  selectSelectedFAQCategory,
  selectSortedFAQCategories,
} from '#/home/faq/slice'

const fetchFAQCategories = new AsyncSaga(
  faqActions.FETCH_FAQ_CATEGORIES,
  function* (): SagaGenerator {
    // Counts just the categories that hold something, so if the stored ones are all empty they are
    // fetched again.
    if ((yield* select(selectSortedFAQCategories)).length > 0) return
    const { data: categories } = yield* CmsService.getFAQCategories()
    yield* put(fetchFAQCategories.success({ categories }))
  },
  noLoadingOverlay,
)

const initializeFAQCategory = new AsyncSaga(
  faqActions.INIT_FAQ_CATEGORY,
  function* ({ params: { id } }): SagaGenerator {
    if (isSameId((yield* select(selectSelectedFAQCategory))?.id, id)) return
    // The last category's questions would show under this one's title.
    yield* put({ type: faqActions.CLEAR_FAQ_CATEGORY })
    // If this fails, the selection stays cleared, so a later request for the same id passes the
    // check above and fetches again.
    const { data } = yield* CmsService.getFAQCategory(id)
    yield* put(initializeFAQCategory.success(data.data))
  },
  noLoadingOverlay,
)

export function* faqSagas(): SagaGenerator {
  yield* latestRequest(fetchFAQCategories, initializeFAQCategory)
}
