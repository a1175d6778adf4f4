import { responseStatus } from '#/core/http/HttpFailure'
import type { HttpResponse } from '#/core/http/HttpRequests'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

/**
 * Sends a change that may have been made before, such as on another device. The backend refuses it with
 * this status then, which counts as a success.
 */
export function* acceptStatus<T>(
  status: number,
  change: SagaGenerator<HttpResponse<T>>,
): SagaGenerator<HttpResponse<T | undefined>> {
  try {
    return yield* change
  } catch (error) {
    if (responseStatus(error) !== status) throw error
    return { status: 204, data: undefined }
  }
}
