import * as keys from '#/core/cache/keys'
import { cachedDaily, cachedNightly, fetchList, orQuery } from '#/core/cms/cached'
import {
  byId,
  byIds,
  byLegacyId,
  cms,
  type Id,
  inUse,
  newCms,
  readBody,
  readContent,
} from '#/core/cms/content'
import {
  all,
  list,
  listOf,
  nullable,
  number,
  record,
  recordOf,
  text,
  textOrNumber,
} from '#/core/http/schemas'
import { encoded, type Query, queryStringURL } from '#/core/http/url'

/** A public event. Check-ins know it by `searchId`, which only search results carry. */
export const event = recordOf(
  {},
  {
    id: textOrNumber,
    ...all(text, 'searchId', 'slug', 'name', 'startDate', 'endDate', 'locationName', 'zipCode'),
    ...all(text, 'eventTypeCd'),
    image: nullable(recordOf({}, { url: text })),
  },
)

const channels = cms('channels?populate=*', 'channels')
const events = cms('events?populate=*', 'events')
const games = cms('games?populate=image&sort=order:asc', 'games?_sort=order:asc')
const news = cms('news-items', 'news')
const newestFirst = { [inUse('sort', '_sort')]: 'publicationDate:desc' }

export const home = {
  getNews: orQuery(
    cachedNightly(list, keys.NEWS_KEY, queryStringURL(news, newestFirst)),
    list,
    news,
    newestFirst,
  ),
  getChannels: orQuery(cachedNightly(list, keys.CHANNELS_KEY, channels), list, channels),
  getChannel: (id: Id) =>
    readContent(record, cms(byId('channels', id), byLegacyId('channels', id))),
  getGames: orQuery(cachedDaily(list, keys.GAMES_KEY, games), list, games),
  getRecommendations: (query: Query) =>
    readContent(list, cms('recommendations', 'recommendations'), query),
  getNotices: (query: Query) => readContent(list, newCms('notices'), query),
  getAppQuestions: cachedDaily(
    list,
    keys.APP_QUESTIONS_KEY,
    cms('app-questions?populate=nextSteps', 'appquestions'),
  ),

  getEvent: (id: Id) =>
    readContent(event, cms(`${byLegacyId('events', id)}?populate=*`, byLegacyId('events', id))),
  getEvents: (query: Query) => fetchList(listOf(event), events, query),
  /** By the content service's own ids. */
  getEventsById: (ids: readonly string[]) =>
    fetchList(
      listOf(event),
      cms(
        `events?populate=*&${byIds(ids)}`,
        `events?${ids.map((id) => encoded`id=${id}`).join('&')}`,
      ),
    ),
  getBrennickPoi: cachedDaily(
    list,
    keys.BRENNICK_POI_KEY,
    cms('brennicks?sort=order:asc&populate=image', 'brennicks?_sort=order:asc'),
  ),

  getFAQCategories: cachedNightly(
    list,
    keys.FAQ_CATEGORIES_KEY,
    cms('faq-categories?filters[primary][$eq]=true&populate=*', 'faqcategories?primary=true'),
  ),
  getFAQCategory: (id: Id) =>
    readContent(record, cms(byId('faq-categories', id), byLegacyId('faqcategories', id))),
  getLinkCategories: (query?: Query) =>
    readContent(list, cms('vn-link-categories', 'vnlinkcategories'), {
      ...query,
      populate: 'vnLinks',
    }),
  getLinkCategoriesCount: () =>
    readBody(number, cms('vn-link-categories/count', 'vnlinkcategories/count')),
}
