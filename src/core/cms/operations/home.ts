import * as keys from '#/core/cache/keys'
import { cachedDaily, cachedNightly, orQuery } from '#/core/cms/cached'
import {
  byId,
  byLegacyId,
  cms,
  type Id,
  inUse,
  newCms,
  readBody,
  readContent,
} from '#/core/cms/content'
import { list, number, record } from '#/core/http/schemas'
import type { Query } from '#/core/http/url'

export const home = {
  getNews: orQuery(cachedNightly, list, keys.NEWS_KEY, cms('news-items', 'news'), {
    [inUse('sort', '_sort')]: 'publicationDate:desc',
  }),
  getChannels: orQuery(
    cachedNightly,
    list,
    keys.CHANNELS_KEY,
    cms('channels?populate=*', 'channels'),
  ),
  getChannel: (id: Id) =>
    readContent(record, cms(byId('channels', id), byLegacyId('channels', id))),
  getGames: orQuery(
    cachedDaily,
    list,
    keys.GAMES_KEY,
    cms('games?populate=image&sort=order:asc', 'games?_sort=order:asc'),
  ),
  getRecommendations: (query: Query) =>
    readContent(list, cms('recommendations', 'recommendations'), query),
  getNotices: (query: Query) => readContent(list, newCms('notices'), query),
  getAppQuestions: cachedDaily(
    list,
    keys.APP_QUESTIONS_KEY,
    cms('app-questions?populate=nextSteps', 'appquestions'),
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
