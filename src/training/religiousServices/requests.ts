/*
 * Defines the two religious service requests, which take no parameters, together with the type of
 * the result that each delivers.
 */
import { requestType } from '#/core/requests/requestType'
import type {
  ReligiousServiceCategory,
  ReligiousServiceInfo,
} from '#/training/religiousServices/records'

export const religiousServiceActions = {
  GET_RELIGIOUS_SERVICE_CATEGORIES: requestType<undefined, readonly ReligiousServiceCategory[]>(
    'GET_RELIGIOUS_SERVICES_CATEGORIES',
  ),
  GET_RELIGIOUS_SERVICE_INFO: requestType<undefined, ReligiousServiceInfo>(
    'GET_RELIGIOUS_SERVICES_INFO',
  ),
}
