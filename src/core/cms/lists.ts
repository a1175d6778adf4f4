/*
 * Builds the ready-made reads of content lists, each tied to a cache key and a URL for the build's
 * generation of the service. `kept` makes a cached read, `part` fetches without a key, and
 * `orPart` chooses between the two by whether a query was given. The shapes asked for are the
 * general `list` and `record`, with no fields named. Every URL is settled when the module loads,
 * except where an argument goes into it.
 */
import * as keys from '#/core/cache/keys'
import { type CachedRead, CmsCache } from '#/core/cms/CmsCache'
import { byIds, type CmsListResponse, cms, inUse, newCms, readContent } from '#/core/cms/content'
import { list, record, type Schema } from '#/core/http/schemas'
import { encoded, type Query, queryStringURL } from '#/core/http/url'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

/**
 * Takes its arguments in three steps: the cache reader, then what to read, then `useCache` at each
 * call. Both branches get the same shape, key and URL, and no query, so a list that needs one
 * can't be built with this.
 */
const kept =
  (read: CachedRead) =>
  (key: string, url: string, shape: Schema = list) =>
  (useCache = true) =>
    (useCache ? read : CmsCache.getDataFromCms)(shape, key, url)

const daily = kept(CmsCache.getCachedCmsData)
const nightly = kept(CmsCache.getCachedCmsCronData)

/** What a query asks for is always fetched and never kept. */
function* part(url: string, query?: Query): SagaGenerator<CmsListResponse> {
  // Drops the HTTP status, so callers get `data` and `meta` directly.
  return (yield* readContent(list, url, query)).data
}

/**
 * Any query object counts, even an empty one, and `useCache` then has no effect. The caller's keys
 * win over `defaults`: news asked for with its own sort key loses newest first. Without a query,
 * an omitted `useCache` falls to the default of true in `kept`.
 */
const orPart =
  (read: ReturnType<typeof daily>, url: string, defaults?: Query) =>
  (query?: Query, useCache?: boolean) =>
    query ? part(url, { ...defaults, ...query }) : read(useCache)

const achievements = cms('achievements', 'achievements')
const channels = cms('channels?populate=*', 'channels')
const events = cms('events?populate=*', 'events')
const games = cms('games?populate=image&sort=order:asc', 'games?_sort=order:asc')
const news = cms('news-items', 'news')
/**
 * The parameter's name depends on the generation, hence the computed key. It is written into the
 * URL of the kept list, and passed as defaults when a query is given, so both come newest first.
 */
const newestFirst = { [inUse('sort', '_sort')]: 'publicationDate:desc' }

/** The collections that the rules of careers look up by name. */
export const COLLECTION_TYPES = {
  HEIGHT_AND_WEIGHTS: inUse('vdr-height-and-weights', 'vdrheightandweights'),
}

/**
 * Stands outside `lists` because `getCollection` uses it too. The name was already picked by
 * `inUse`, so both arguments of `cms` are the same.
 */
const getHeightAndWeights = daily(
  keys.HEIGHT_AND_WEIGHTS_KEY,
  cms(COLLECTION_TYPES.HEIGHT_AND_WEIGHTS, COLLECTION_TYPES.HEIGHT_AND_WEIGHTS),
)

/** Lists that the device keeps. The last argument, when false, has them fetched anew. */
export const lists = {
  fetchPackingLists: daily(keys.PACKING_LIST_KEY, cms('packing-lists?sort=order', 'packinglist')),
  getAchievements: orPart(daily(keys.ACHIEVEMENTS_KEY, achievements), achievements),
  // Written out because the limit is known only at the call and has to travel as a query. A limit
  // of 50 becomes `pagination[pageSize]=50` with `populate=*` in the new generation, `_limit=50`
  // in the legacy one.
  getAllQuestions: (limit: number, useCache = true) => {
    const query = inUse<Query>({ 'pagination[pageSize]': limit, populate: '*' }, { _limit: limit })
    const read = useCache ? CmsCache.getCachedCmsData : CmsCache.getDataFromCms
    return read(list, keys.QUESTIONS_KEY, cms('questions', 'question'), query)
  },
  getAppQuestions: daily(
    keys.APP_QUESTIONS_KEY,
    cms('app-questions?populate=nextSteps', 'appquestions'),
  ),
  getBrennickPoi: daily(
    keys.BRENNICK_POI_KEY,
    cms('brennicks?sort=order:asc&populate=image', 'brennicks?_sort=order:asc'),
  ),
  getChainOfCommand: daily(
    keys.CHAIN_OF_COMMAND_KEY,
    cms('chain-of-commands?sort=order:asc&populate=*', 'chainofcommands?_sort=order:asc'),
  ),
  getChannels: orPart(nightly(keys.CHANNELS_KEY, channels), channels),
  // Only the name in `COLLECTION_TYPES` for the current build reaches the kept list; any other,
  // including the other generation's spelling, is fetched on each call.
  getCollection: (name: string) =>
    name === COLLECTION_TYPES.HEIGHT_AND_WEIGHTS
      ? getHeightAndWeights()
      : part(cms(encoded`${name}`, encoded`${name}`)),
  getEvents: (query: Query) => part(events, query),
  /** By the content service's own ids. */
  getEventsById: (ids: readonly string[]) =>
    part(
      cms(
        `events?populate=*&${byIds(ids)}`,
        `events?${ids.map((id) => encoded`id=${id}`).join('&')}`,
      ),
    ),
  getFAQCategories: nightly(
    keys.FAQ_CATEGORIES_KEY,
    cms('faq-categories?filters[primary][$eq]=true&populate=*', 'faqcategories?primary=true'),
  ),
  getFitnessEvents: nightly(
    keys.FITNESS_EVENTS_KEY,
    cms('fitness-events?populate=*', 'fitness-events'),
  ),
  getFitnessPlans: nightly(
    keys.TRAINING_SCHEDULE_KEY,
    cms('fitness-plans?populate=*', 'fitness-plans'),
  ),
  getGames: orPart(daily(keys.GAMES_KEY, games), games),
  getHeightAndWeights,
  getNews: orPart(nightly(keys.NEWS_KEY, queryStringURL(news, newestFirst)), news, newestFirst),
  getOtherLinks: daily(
    keys.OTHER_LINKS_KEY,
    cms('atp/other-links?populate=image', 'atp/otherlinks'),
  ),
  getOTSModules: daily(
    keys.OTS_MODULES_KEY,
    newCms('ots-phases?sort=order&populate[0]=otsEvents&populate[1]=videoPlaceholder'),
  ),
  getPersonalFinances: daily(
    keys.PERSONAL_FINANCES_KEY,
    cms('atp/personal-finance', 'atp/personal-finances'),
    record,
  ),
  getReligiousServiceCategories: daily(
    keys.RELIGIOUS_SERVICE_CATEGORIES_KEY,
    cms(
      'religious-service-categories?sort=order:asc&populate=religiousServices',
      'religiousservicecategories?_sort=order:asc',
    ),
  ),
  getReligiousServiceInfo: daily(
    keys.RELIGIOUS_SERVICE_INFO_KEY,
    cms('religious-service-info', 'religiousserviceinfo'),
    record,
  ),
  getSecondarySources: daily(
    keys.SECONDARY_SOURCES_KEY,
    cms('secondary-sources', 'secondarySources'),
  ),
  getWorkoutCardSubcategories: nightly(
    keys.WORKOUT_CARD_SUBCATEGORIES_KEY,
    cms('workout-card-subs?populate=*', 'workout-card-subcategories'),
  ),
}
