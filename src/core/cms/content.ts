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

/** The content service is moving to a new generation; the build says which of the two is in use. */
export const inUse = <T>(newer: T, legacy: T) => (useNewCms ? newer : legacy)

export const newCms = (path: string) => `${vdreCmsServiceApiUrl}/${path}`
export const oldCms = (path: string) => `${vdreCmsServiceUrl}/${path}`
export const cms = (path: string, oldPath: string) => inUse(newCms(path), oldCms(oldPath))

/** The query for the records with these ids, in the new generation. */
export const byIds = (ids: readonly string[]) =>
  ids.map((id, at) => encoded`filters[id][$in][${at}]=${id}`).join('&')

/** Reads a body as it is. The content service never gets a token in a header. */
export function* readBody(shape: Schema, url: string, query?: Query): SagaGenerator<HttpResponse> {
  const { status, data } = yield* HttpService.get(url, query)
  return { status, data: shape(data) }
}

/** Where a body holds the content: the older generation sends nothing else. */
function open(url: string, body: unknown): { data?: unknown; meta?: unknown } {
  if (!url.startsWith(newCms(''))) return { data: body }
  return isRecord(body) ? body : {}
}

/** Reads a list or a record. */
export function* readContent(
  shape: Schema,
  url: string,
  query?: Query,
): SagaGenerator<HttpResponse<CmsListResponse>> {
  const { status, data: body } = yield* HttpService.get(url, query)
  const { data, meta } = open(url, body)
  return { status, data: { data: shape(data), meta: isRecord(meta) ? meta : undefined } }
}
