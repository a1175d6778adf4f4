/*
 * Sends an address to the geocoding service and checks the shape of the response before handing it
 * on with its status. The request goes through `HttpService` directly, without a token.
 */
import { geolocatingUrl } from '#/core/config/config'
import type { HttpResponse } from '#/core/http/HttpRequests'
import { HttpService } from '#/core/http/HttpService'
import { listOf, number, recordOf } from '#/core/http/schemas'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

/**
 * A result may lack its `geometry` or `location`, so test both before reading; a location that is
 * there has both `lat` and `lng`.
 */
const geocoding = recordOf({
  results: listOf(
    recordOf({}, { geometry: recordOf({}, { location: recordOf({ lat: number, lng: number }) }) }),
  ),
})

/** Geocodes an address: the places that it may mean, the likeliest first. */
export function* geolocateUser(
  address: string,
  key?: string,
): SagaGenerator<HttpResponse<ReturnType<typeof geocoding>>> {
  const { status, data } = yield* HttpService.get(geolocatingUrl, { address, key })
  return { status, data: geocoding(data) }
}
