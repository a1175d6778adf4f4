import { call } from 'typed-redux-saga'
import { LocalCache } from '#/core/cache/LocalCache'
import { type CmsListResponse, readContent } from '#/core/cms/content'
import { type Freshness, sinceNight, withinDay } from '#/core/cms/freshness'
import { getDate, getDateIsoString, isDateAfter } from '#/core/dates/dates'
import { isRecord, type Schema } from '#/core/http/schemas'
import type { Query } from '#/core/http/url'
import { reporter } from '#/core/reporting/reporter'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { build } from '#/platform/build'

export type CachedRead = (
  shape: Schema,
  key: string,
  url: string,
  query?: Query,
) => SagaGenerator<CmsListResponse>

const parse = (text: string | undefined): Record<string, unknown> => {
  try {
    const entry: unknown = JSON.parse(text ?? '')
    return isRecord(entry) ? entry : {}
  } catch {
    return {}
  }
}

/** What the device keeps under the key, when it is still good. */
async function keptContent(isFresh: Freshness, shape: Schema, key: string, query?: Query) {
  const { lastUpdated, version, count, data } = parse(
    await LocalCache.get(key).catch(() => undefined),
  )
  const isGood =
    typeof lastUpdated === 'string' &&
    lastUpdated !== '' &&
    version === build.appVersion &&
    (!query?._limit || query._limit === count) &&
    isFresh(lastUpdated) &&
    // Fetched while the device's clock ran ahead, it would stay good until that day.
    !isDateAfter(lastUpdated, getDate())
  if (!isGood) return undefined
  try {
    return { data: shape(data) }
  } catch {
    return undefined
  }
}

const cached = (isFresh: Freshness): CachedRead =>
  function* (shape, key, url, query) {
    const kept = yield* call(keptContent, isFresh, shape, key, query)
    return kept ?? (yield* CmsCache.getDataFromCms(shape, key, url, query))
  }

/** Lists of the content service that the device keeps. */
export const CmsCache = {
  /** Fetched at most once a day. */
  getCachedCmsData: cached(withinDay),

  /** Fetched again after each night. */
  getCachedCmsCronData: cached(sinceNight),

  /** Fetches the list and keeps it. */
  *getDataFromCms(
    ...[shape, key, url, query]: Parameters<CachedRead>
  ): SagaGenerator<CmsListResponse> {
    const { data: content } = yield* readContent(shape, url, query)
    const entry = {
      lastUpdated: getDateIsoString(),
      data: content.data,
      version: build.appVersion,
      count: query ? query._limit : false,
    }
    try {
      yield* call(LocalCache.set, key, JSON.stringify(entry))
    } catch (error) {
      // A full device still shows what was fetched.
      reporter.captureException(error)
    }
    return content
  },
}
