/*
 * Defines the messages of analytics: requests to log something, which sagas carry out, and two
 * plain actions that set and clear the client id in the store.
 */
import type { AnalyticsEvent } from '#/core/analytics/records'
import type { RouteChange } from '#/core/navigation/requests'
import { actionType, requestType } from '#/core/requests/requestType'

export const analyticsActions = {
  LOG_PAGE_VIEW: requestType<{ route?: string }>('LOG_PAGE_VIEW'),
  LOG_EVENT: requestType<AnalyticsEvent>('LOG_EVENT'),
  LOG_NAVIGATION: requestType<RouteChange>('LOG_NAVIGATION'),
}

export const setClientId = actionType<{ payload: { clientId: string } }>('SET_CLIENT_ID')
export const clearClientId = actionType('CLEAR_CLIENT_ID')
