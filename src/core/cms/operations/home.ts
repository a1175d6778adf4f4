/*
 * Describes the records behind news, channels, games, questions, links, notices and
 * recommendations, and offers the reads that check responses against them. Small schemas are built
 * first and nested in larger ones, so their order in the module matters. Reads made with
 * `cachedDaily`, `cachedNightly` or `orQuery` name a cache key, while the others go through
 * `readContent` or `readBody` on each call.
 */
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
import {
  all,
  flag,
  listOf,
  mapOf,
  nullable,
  number,
  record,
  recordOf,
  text,
  texts,
} from '#/core/http/schemas'
import type { Query } from '#/core/http/url'

const image = nullable(recordOf({}, { url: text }))

export const newsItem = recordOf(
  { id: number, title: text, link: text },
  {
    author: text,
    publicationDate: text,
    contentSnippet: nullable(text),
    imageUrl: nullable(text),
  },
)

export const channelVideo = recordOf(
  /** `videoId` is its id at the public video service. */
  { id: number, videoId: text },
  all(text, 'etag', 'name', 'type', 'thumbnailUrl', 'publishedAt'),
)

export const channel = recordOf(
  { id: number },
  { ...all(text, 'etag', 'name', 'type', 'thumbnailUrl'), videos: listOf(channelVideo) },
)

export const game = recordOf(
  { id: number, title: text, url: text },
  {
    description: nullable(text),
    image,
    /** It runs inside the app and is given the player's name. */
    exchangesData: nullable(flag),
  },
)

export const faqItem = recordOf(
  { id: number, slug: text, question: text },
  /** HTML. */
  { answer: text },
)

/**
 * A child is described by `id` and `name` alone, so the schema doesn't nest within itself.
 * `getFAQCategory` reads one category by such an id.
 */
export const faqCategory = recordOf(
  { id: number, name: text },
  {
    childCategories: listOf(recordOf({ id: number, name: text })),
    faqs: listOf(faqItem),
  },
)

export const contentLink = recordOf(
  { id: number, title: text, url: text },
  { description: nullable(text), image },
)

/**
 * Both spellings are declared, so code that reads the links has to look under either one.
 */
export const linkCategory = recordOf(
  { id: number, name: text, slug: text },
  /** The legacy service writes `vnlinks`. */
  all(listOf(contentLink), 'vnLinks', 'vnlinks'),
)

export const notice = recordOf(
  { id: number, message: text },
  { type: text, startDate: text, ...all(nullable(text), 'title', 'link') },
)

export const recommendation = recordOf(
  { name: text, route: text },
  {
    ...all(nullable(text), 'subhead', 'description', 'icon'),
    image,
    /** What the route takes. */
    routeOptions: nullable(record),
    ...all(nullable(number), 'orderRecruiter', 'orderAtp', 'orderGeneral', 'orderNotLoggedIn'),
  },
)

/**
 * The first `text` is a field of that name, checked by the schema of the same name.
 */
export const nextStep = recordOf(
  { text, answerKey: text },
  {
    ...all(nullable(text), 'link', 'showIfMissingRole'),
    ...all(nullable(flag), 'mustBeLoggedIn', 'showIfNotLoggedIn'),
  },
)

/**
 * The keys in `followUpQuestions` refer to the `key` of other questions: `{ "yes": ["q2"] }` has
 * the answer "yes" lead to the question whose key is "q2".
 */
export const appQuestion = recordOf(
  { key: text, title: text, type: text },
  {
    required: nullable(flag),
    options: listOf(
      recordOf({ value: text, label: text }, all(nullable(text), 'keyboardType', 'validate')),
    ),
    /** By answer, the keys of the questions that follow it. */
    followUpQuestions: nullable(mapOf(texts)),
    nextSteps: nullable(listOf(nextStep)),
  },
)

export const home = {
  getNews: orQuery(cachedNightly, listOf(newsItem), keys.NEWS_KEY, cms('news-items', 'news'), {
    [inUse('sort', '_sort')]: 'publicationDate:desc',
  }),
  getChannels: orQuery(
    cachedNightly,
    listOf(channel),
    keys.CHANNELS_KEY,
    cms('channels?populate=*', 'channels'),
  ),
  // The new generation takes the number alone, the legacy one the id as given: "channels_12"
  // becomes `channels/12?populate=*` or `channels/channels_12`.
  getChannel: (id: Id) =>
    readContent(channel, cms(byId('channels', id), byLegacyId('channels', id))),
  getGames: orQuery(
    cachedDaily,
    listOf(game),
    keys.GAMES_KEY,
    cms('games?populate=image&sort=order:asc', 'games?_sort=order:asc'),
  ),
  // The query is sent as it is to either generation, so the caller must use the spelling that
  // suits the build, such as `sort` or `_sort`.
  getRecommendations: (query: Query) =>
    readContent(listOf(recommendation), cms('recommendations', 'recommendations'), query),
  // Goes to the new generation whatever the build uses. `parseContent` decides by the URL, so the
  // list is still taken from under `data`.
  getNotices: (query: Query) => readContent(listOf(notice), newCms('notices'), query),
  getAppQuestions: cachedDaily(
    listOf(appQuestion),
    keys.APP_QUESTIONS_KEY,
    cms('app-questions?populate=nextSteps', 'appquestions'),
  ),

  getFAQCategories: cachedNightly(
    listOf(faqCategory),
    keys.FAQ_CATEGORIES_KEY,
    cms('faq-categories?filters[primary][$eq]=true&populate=*', 'faqcategories?primary=true'),
  ),
  getFAQCategory: (id: Id) =>
    readContent(faqCategory, cms(byId('faq-categories', id), byLegacyId('faqcategories', id))),
  // `populate` comes after the caller's query and so overrides one given there. Without a query it
  // is the only parameter.
  getLinkCategories: (query?: Query) =>
    readContent(listOf(linkCategory), cms('vn-link-categories', 'vnlinkcategories'), {
      ...query,
      populate: 'vnLinks',
    }),
  // The body is a bare number. `readContent` would look for it under `data` in the new generation
  // and hand the schema undefined, hence `readBody`.
  getLinkCategoriesCount: () =>
    readBody(number, cms('vn-link-categories/count', 'vnlinkcategories/count')),
}
