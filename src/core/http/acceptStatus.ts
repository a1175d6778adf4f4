import { responseStatus } from '#/core/http/HttpFailure'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

/**
 * Sends a change that may have been made before, such as on another device. The backend refuses it with
 * this status then, which counts as a success without a response.
 */
export function* acceptStatus<T>(
  status: number,
  change: SagaGenerator<T>,
): SagaGenerator<T | undefined> {
  try {
    return yield* change
  } catch (error) {
    if (responseStatus(error) !== status) throw error
    return undefined
  }
}
