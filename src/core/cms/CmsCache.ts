import { call } from 'typed-redux-saga'
import { LocalCache } from '#/core/cache/LocalCache'
import { type CmsListResponse, readContent } from '#/core/cms/content'
import { type Freshness, sinceNight, withinDay } from '#/core/cms/freshness'
import { getDate, getDateIsoString, isDateAfter } from '#/core/dates/dates'
import { isRecord, type Schema } from '#/core/http/schemas'
import type { Query } from '#/core/http/url'
import { reporter } from '#/core/reporting/reporter'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { parseJson } from '#/core/utils/parseJson'
import { build } from '#/platform/build'

export type CachedRead = <T>(
  schema: Schema<T>,
  key: string,
  url: string,
  query?: Query,
) => SagaGenerator<CmsListResponse<T>>

/** The cached content, unless it is stale, unreadable or from another version of the app. */
async function readCache<T>(
  isFresh: Freshness,
  schema: Schema<T>,
  key: string,
  query: Query | undefined,
): Promise<{ data: T } | undefined> {
  const entry = parseJson(await LocalCache.get(key).catch(() => undefined))
  const { lastUpdated, version, count, data } = isRecord(entry) ? entry : {}
  const isValid =
    typeof lastUpdated === 'string' &&
    lastUpdated !== '' &&
    version === build.appVersion &&
    (!query?._limit || query._limit === count) &&
    isFresh(lastUpdated) &&
    // An entry written while the device's clock ran ahead would otherwise stay fresh until that date.
    !isDateAfter(lastUpdated, getDate())
  if (!isValid) return undefined
  try {
    return { data: schema(data) }
  } catch {
    return undefined
  }
}

const cached = (isFresh: Freshness): CachedRead =>
  function* <T>(schema: Schema<T>, key: string, url: string, query?: Query) {
    const hit = yield* call(() => readCache(isFresh, schema, key, query))
    return hit ?? (yield* CmsCache.getDataFromCms(schema, key, url, query))
  }

/** A read-through cache for lists of the content service, on the device. */
export const CmsCache = {
  /** Fetched at most once a day. */
  getCachedCmsData: cached(withinDay),

  /** Fetched again after each night. */
  getCachedCmsCronData: cached(sinceNight),

  /** Fetches the list and caches it. A missing record is not cached: it may be added any time. */
  *getDataFromCms<T>(
    schema: Schema<T>,
    key: string,
    url: string,
    query?: Query,
  ): SagaGenerator<CmsListResponse<T>> {
    const { data: content } = yield* readContent(schema, url, query)
    if (content.data === undefined) return content
    const entry = {
      lastUpdated: getDateIsoString(),
      data: content.data,
      version: build.appVersion,
      count: query ? query._limit : false,
    }
    try {
      yield* call(LocalCache.set, key, JSON.stringify(entry))
    } catch (error) {
      // A failed write, on a full device say, must not hide what was fetched.
      reporter.captureException(error)
    }
    return content
  },
}
