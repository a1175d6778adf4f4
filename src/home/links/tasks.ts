import { put, select } from 'typed-redux-saga'
import { CmsService } from '#/core/cms/CmsService'
import { inUse } from '#/core/cms/content'
import type { Query } from '#/core/http/url'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import { noLoadingOverlay } from '#/core/requests/request'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { uniqueArrayOfLatestValuesByProp } from '#/core/utils/merge'
import type { LinkCategory } from '#/home/links/records'
import { linkActions } from '#/home/links/requests'
import { selectLink } from '#/home/links/selectors'
import { LinkState } from '#/home/links/slice'

const PAGE_SIZE = 25

const mergeCategories = uniqueArrayOfLatestValuesByProp(({ id }: LinkCategory) => id)

function* getPage(loaded: number, query?: Query): SagaGenerator<LinkCategory[]> {
  const paging = inUse<Query>(
    { 'pagination[pageSize]': PAGE_SIZE, 'pagination[page]': Math.floor(loaded / PAGE_SIZE) + 1 },
    { _start: loaded },
  )
  return (yield* CmsService.getLinkCategories({ ...query, ...paging })).data.data
}

const fetchLinkCategories = new AsyncSaga(
  linkActions.GET_LINK_CATEGORIES,
  function* ({ params: { initial, query } = {} }): SagaGenerator {
    const held = initial ? LinkState() : yield* select(selectLink)
    const { categories, categoriesCount, loadedCount } = held
    if (query) {
      const selected = yield* getPage(0, query)
      const merged = mergeCategories(categories, selected)
      yield* put(fetchLinkCategories.success({ categories: merged }))
      return
    }
    const count = categoriesCount ?? (yield* CmsService.getLinkCategoriesCount()).data
    const page = loadedCount < count ? yield* getPage(loadedCount) : []
    const merged = mergeCategories(categories, page)
    const loaded = loadedCount + page.length
    yield* put(fetchLinkCategories.success({ categories: merged, count, loaded }))
  },
  noLoadingOverlay,
).catchWith('Error getting links')

export function* linkSagas(): SagaGenerator {
  yield* latestRequest(fetchLinkCategories)
}
