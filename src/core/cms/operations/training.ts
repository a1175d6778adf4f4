/*
 * Describes the training content and offers the readers that fetch and check it. Most readers are
 * built by `cachedDaily` under a key of their own, with the new service's address before the
 * legacy one. The PDF of the packing list is asked of the new service alone, and the number of
 * questions of the legacy one alone.
 */
import * as keys from '#/core/cache/keys'
import { CmsCache } from '#/core/cms/CmsCache'
import { cachedDaily } from '#/core/cms/cached'
import { cms, inUse, newCms, oldCms, readBody, readContent } from '#/core/cms/content'
import {
  all,
  flag,
  listOf,
  mapOf,
  nullable,
  number,
  optional,
  recordOf,
  text,
  textOrNumber,
  texts,
  unchecked,
} from '#/core/http/schemas'
import type { Query } from '#/core/http/url'

/** A text that the content service may send as a number. */
const asText = (data: unknown) => String(textOrNumber(data))

/** Ticked items are saved by their ids, as texts. */
const item = recordOf({ id: asText, name: text })

/**
 * Both kinds of id end up as text: an item sent with the id 7 or "7" comes out as "7", so a saved
 * tick still finds it.
 */
export const packingList = recordOf(
  { title: text },
  {
    description: nullable(text),
    /** Shown as packed already; its items don't count. */
    readOnly: nullable(flag),
    items: listOf(item),
    footerText: nullable(text),
    /** `page` is a route name. */
    footerButton: nullable(recordOf({}, all(text, 'title', 'page'))),
  },
)

export const packingListPdf = recordOf({}, { pdf: nullable(recordOf({ url: text })) })

export const personalFinances = recordOf(
  {},
  {
    ...all(nullable(text), 'overviewIntroTitle', 'overviewIntroDescription'),
    ...all(nullable(text), 'todoListTitle', 'todoListDescription'),
    /** By group. */
    todoItems: mapOf(listOf(item)),
  },
)

/**
 * `question` holds this under two spellings, one for each service, so code that reads the category
 * has to look at both fields.
 */
const questionCategory = recordOf({ category: text, displayName: text })

/** Refused when one is unreadable: without it, `answer` would name another choice. */
const choices = (data: unknown) => listOf(unchecked)(data).map(asText)

/** A question of the flash cards and quizzes; `answer` is the index of the right choice. */
export const question = recordOf(
  { slug: text, question: text, choices, answer: number },
  {
    image: nullable(recordOf({ url: text })),
    questionCategory: nullable(questionCategory),
    /** The legacy service's name for it. */
    questioncategory: nullable(questionCategory),
  },
)

/** `memorizedByEndOfFirstWeek`: trainees must know it by heart by then. */
export const chainOfCommandEntry = recordOf(
  { id: textOrNumber, title: text },
  {
    image: nullable(recordOf({}, { url: text })),
    positions: nullable(texts),
    memorizedByEndOfFirstWeek: nullable(flag),
  },
)

const religiousService = recordOf(
  { name: text },
  { services: listOf(recordOf({ details: text }, { multipleDates: nullable(texts) })) },
)
/**
 * The new service's address names `religiousServices` in its `populate`, so a change of this
 * field's name has to be made there too.
 */
export const religiousServiceCategory = recordOf(
  { name: text },
  { religiousServices: nullable(listOf(religiousService)) },
)
export const religiousServiceInfo = recordOf(
  {},
  all(nullable(text), 'title', 'description', 'phoneNumber'),
)

export const otherLink = recordOf({ title: text, link: text }, { image: recordOf({ url: text }) })

/**
 * The `cachedDaily` entries are built once, when the module loads, together with their addresses;
 * the arrow functions build theirs at each call.
 */
export const training = {
  fetchPackingLists: cachedDaily(
    listOf(packingList),
    keys.PACKING_LIST_KEY,
    cms('packing-lists?sort=order', 'packinglist'),
  ),
  getPackingListPdf: () =>
    readContent(optional(packingListPdf), newCms('packing-list-pdf?populate=*')),
  getPersonalFinances: cachedDaily(
    optional(personalFinances),
    keys.PERSONAL_FINANCES_KEY,
    cms('atp/personal-finance', 'atp/personal-finances'),
  ),
  getOtherLinks: cachedDaily(
    listOf(otherLink),
    keys.OTHER_LINKS_KEY,
    cms('atp/other-links?populate=image', 'atp/otherlinks'),
  ),
  getChainOfCommand: cachedDaily(
    listOf(chainOfCommandEntry),
    keys.CHAIN_OF_COMMAND_KEY,
    cms('chain-of-commands?sort=order:asc&populate=*', 'chainofcommands?_sort=order:asc'),
  ),
  getReligiousServiceCategories: cachedDaily(
    optional(listOf(religiousServiceCategory)),
    keys.RELIGIOUS_SERVICE_CATEGORIES_KEY,
    cms(
      'religious-service-categories?sort=order:asc&populate=religiousServices',
      'religiousservicecategories?_sort=order:asc',
    ),
  ),
  getReligiousServiceInfo: cachedDaily(
    optional(religiousServiceInfo),
    keys.RELIGIOUS_SERVICE_INFO_KEY,
    cms('religious-service-info', 'religiousserviceinfo'),
  ),

  // `limit` is the page size, so a lower one than the number of questions leaves some out. Without
  // `useCache` the same arguments go to the reader that skips the cached copy.
  getAllQuestions: (limit: number, useCache = true) => {
    // The two services page differently: a limit of 50 becomes `pagination[pageSize]: 50` for one
    // and `_limit: 50` for the other.
    const query = inUse<Query>({ 'pagination[pageSize]': limit, populate: '*' }, { _limit: limit })
    // The method is taken off `CmsCache` and called on its own, so neither of the two may rely on
    // `this`.
    const read = useCache ? CmsCache.getCachedCmsData : CmsCache.getDataFromCms
    return read(listOf(question), keys.QUESTIONS_KEY, cms('questions', 'question'), query)
  },
  getAllQuestionsCount: () => readBody(number, oldCms('question/count')),
}
