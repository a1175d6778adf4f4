/*
 * Asks the backend which orders the account is linked to, telling "none" apart from a failure. The
 * token is part of the query key, so a new token means a new check.
 */
import { useSelector } from 'react-redux'
import { selectAuthUserToken } from '#/core/auth/selectors'
import { responseErrorText, responseStatus } from '#/core/http/HttpFailure'
import { type BackendClient, useBackendQuery } from '#/core/queries/backend'
import { idle } from '#/core/utils/whenIdle'
import { ordersCheck } from '#/flights/orders/records'

const NO_ORDERS = [
  'No current orders could be found for your account.',
  'No connected orders could be found for your account.',
]

async function checkOrders(backend: BackendClient) {
  await idle()
  try {
    // A query may not resolve to undefined, so an empty answer becomes null.
    return (await backend.get(ordersCheck, '/wenlo/checkAccountOrders')) ?? null
  } catch (error) {
    // The status alone is not enough: a 404 with any other text is thrown on as a failure.
    const hasNone =
      responseStatus(error) === 404 && NO_ORDERS.includes(responseErrorText(error) ?? '')
    if (hasNone) return null
    throw error
  }
}

export const ORDERS_CHECK_KEY = 'checkOrders'

/** Whether the account has orders, and which; without a data record it has none. */
export function useOrdersCheck() {
  const token = useSelector(selectAuthUserToken)
  return useBackendQuery([ORDERS_CHECK_KEY, token], checkOrders, {
    enabled: Boolean(token),
    retry: false,
    // Each new token checks again.
    refetchOnWindowFocus: false,
  })
}
