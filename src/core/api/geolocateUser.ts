import { geolocatingUrl } from '#/core/config/config'
import type { HttpResponse } from '#/core/http/HttpRequests'
import { HttpService } from '#/core/http/HttpService'
import { isRecord, list } from '#/core/http/schemas'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

export interface GeocodingAnswer {
  results: { geometry?: { location?: { lat: number; lng: number } } }[]
}

/** Asks the maps provider for the places that a text may mean, the likeliest first. */
export function* geolocateUser(
  address: string,
  key?: string,
): SagaGenerator<HttpResponse<GeocodingAnswer>> {
  const { status, data } = yield* HttpService.get(geolocatingUrl, { address, key })
  return { status, data: { results: list(isRecord(data) ? data.results : undefined) } }
}
