/*
 * Defines the request type that starts the clearing of the cache.
 */
import { requestType } from '#/core/requests/requestType'

export const cacheActions = { CLEAR_CACHE: requestType('CLEAR_CACHE') }
