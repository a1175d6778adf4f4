import * as keys from '#/core/cache/keys'
import { CmsCache } from '#/core/cms/CmsCache'
import { cachedDaily } from '#/core/cms/cached'
import { cms, inUse, newCms, oldCms, readBody, readContent } from '#/core/cms/content'
import { list, listOf, number, optional, record, recordOf, text } from '#/core/http/schemas'
import type { Query } from '#/core/http/url'

export const otherLink = recordOf({ title: text, link: text }, { image: recordOf({ url: text }) })

export const training = {
  fetchPackingLists: cachedDaily(
    list,
    keys.PACKING_LIST_KEY,
    cms('packing-lists?sort=order', 'packinglist'),
  ),
  getPackingListPdf: () => readContent(optional(record), newCms('packing-list-pdf?populate=*')),
  getPersonalFinances: cachedDaily(
    record,
    keys.PERSONAL_FINANCES_KEY,
    cms('atp/personal-finance', 'atp/personal-finances'),
  ),
  getOtherLinks: cachedDaily(
    listOf(otherLink),
    keys.OTHER_LINKS_KEY,
    cms('atp/other-links?populate=image', 'atp/otherlinks'),
  ),
  getChainOfCommand: cachedDaily(
    list,
    keys.CHAIN_OF_COMMAND_KEY,
    cms('chain-of-commands?sort=order:asc&populate=*', 'chainofcommands?_sort=order:asc'),
  ),
  getReligiousServiceCategories: cachedDaily(
    list,
    keys.RELIGIOUS_SERVICE_CATEGORIES_KEY,
    cms(
      'religious-service-categories?sort=order:asc&populate=religiousServices',
      'religiousservicecategories?_sort=order:asc',
    ),
  ),
  getReligiousServiceInfo: cachedDaily(
    record,
    keys.RELIGIOUS_SERVICE_INFO_KEY,
    cms('religious-service-info', 'religiousserviceinfo'),
  ),

  getAllQuestions: (limit: number, useCache = true) => {
    const query = inUse<Query>({ 'pagination[pageSize]': limit, populate: '*' }, { _limit: limit })
    const read = useCache ? CmsCache.getCachedCmsData : CmsCache.getDataFromCms
    return read(list, keys.QUESTIONS_KEY, cms('questions', 'question'), query)
  },
  getAllQuestionsCount: () => readBody(number, oldCms('question/count')),
}
