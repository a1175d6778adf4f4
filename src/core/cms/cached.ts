import { type CachedRead, CmsCache } from '#/core/cms/CmsCache'
import { type CmsListResponse, readContent } from '#/core/cms/content'
import type { Schema } from '#/core/http/schemas'
import { type Query, queryStringURL } from '#/core/http/url'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

type CachedList<T> = (useCache?: boolean) => SagaGenerator<CmsListResponse<T>>

const cachedBy =
  (read: CachedRead) =>
  <T>(schema: Schema<T>, key: string, url: string): CachedList<T> =>
  (useCache = true) =>
    (useCache ? read : CmsCache.getDataFromCms)(schema, key, url)

/** A list that is fetched at most once a day; `useCache` false fetches it anew. */
export const cachedDaily = cachedBy(CmsCache.getCachedCmsData)

/** A list that is fetched again after each night. */
export const cachedNightly = cachedBy(CmsCache.getCachedCmsCronData)

export function* fetchList<T>(
  schema: Schema<T>,
  url: string,
  query?: Query,
): SagaGenerator<CmsListResponse<T>> {
  return (yield* readContent(schema, url, query)).data
}

/** A cached list that also takes a query; what a query selects is fetched each time, never cached. */
export function orQuery<T>(
  cached: typeof cachedDaily,
  schema: Schema<T>,
  key: string,
  url: string,
  defaults?: Query,
) {
  const wholeList = cached(schema, key, queryStringURL(url, defaults))
  return (query?: Query, useCache?: boolean) =>
    query ? fetchList(schema, url, { ...defaults, ...query }) : wholeList(useCache)
}
