import { config } from '#/core/config/config'
import type { HttpResponse } from '#/core/http/HttpRequests'
import { HttpService } from '#/core/http/HttpService'
import { isRecord, type Schema } from '#/core/http/schemas'
import { encoded, type Query } from '#/core/http/url'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

const { vdreCmsServiceApiUrl, vdreCmsServiceUrl } = config.urls
const { useNewCms } = config.features

interface Pagination {
  /** Counted from 1. */
  page: number
  pageCount: number
  /** How many records match. */
  total: number
}

/** A list or a record of the content service, in the same form from both of its generations. */
export interface CmsListResponse<T = unknown> {
  data: T
  meta?: { pagination?: Pagination }
}

/** Picks by the build's generation of the content service, which is being migrated. */
export const inUse = <T>(newer: T, legacy: T) => (useNewCms ? newer : legacy)

export const newCms = (path: string) => `${vdreCmsServiceApiUrl}/${path}`
export const oldCms = (path: string) => `${vdreCmsServiceUrl}/${path}`
export const cms = (path: string, oldPath: string) => inUse(newCms(path), oldCms(oldPath))

export type Id = string | number

/** The number in a search result's id: 123 for "flightsV2_123". */
const digits = (id: Id) => String(id).replace(/\D+(V2)*\D+/gi, '')

/** The path of one record, in the new generation. */
export const byId = (collection: string, id: Id) =>
  `${collection}${encoded`/${digits(id)}`}?populate=*`
export const byLegacyId = (collection: string, id: Id) => collection + encoded`/${id}`

/** The query for the records with these ids, in the new generation. */
export const byIds = (ids: readonly string[]) =>
  ids.map((id, at) => encoded`filters[id][$in][${at}]=${id}`).join('&')

/** For the few endpoints whose body is the content itself. The content service gets no token in a header. */
export function* readBody<T>(
  schema: Schema<T>,
  url: string,
  query?: Query,
): SagaGenerator<HttpResponse<T>> {
  const { status, data } = yield* HttpService.get(url, query)
  return { status, data: schema(data) }
}

/** Checks and types a list or a record, which the new generation sends under `data`, the legacy bare. */
export function parseContent<T>(
  schema: Schema<T>,
  url: string,
  { status, data: body }: HttpResponse,
): HttpResponse<CmsListResponse<T>> {
  if (!url.startsWith(newCms(''))) return { status, data: { data: schema(body) } }
  const { data, meta } = isRecord(body) ? body : {}
  return { status, data: { data: schema(data), meta: isRecord(meta) ? meta : undefined } }
}

/** Fetches a list or a record each time; `cachedDaily` and `cachedNightly` keep lists on the device. */
export function* readContent<T>(
  schema: Schema<T>,
  url: string,
  query?: Query,
): SagaGenerator<HttpResponse<CmsListResponse<T>>> {
  return parseContent(schema, url, yield* HttpService.get(url, query))
}
