import { useSelector } from 'react-redux'
import { selectAuthUserToken } from '#/core/auth/selectors'
import { responseErrorText, responseStatus } from '#/core/http/HttpFailure'
import { optional, record, type Schema } from '#/core/http/schemas'
import { type BackendClient, useBackendQuery } from '#/core/queries/backend'
import { idle } from '#/core/utils/whenIdle'

/** The orders that a graduate's account is linked to. */
export interface OrdersCheck {
  weekGroupId: string
  orderId: string
  /** Its parts stand apart by ", ". */
  graduateName: string
}

const ordersCheck = optional(record) as Schema<OrdersCheck | undefined>

const NO_ORDERS = [
  'No current orders could be found for your account.',
  'No connected orders could be found for your account.',
]

async function checkOrders(backend: BackendClient) {
  await idle()
  try {
    return (await backend.get(ordersCheck, '/wenlo/checkAccountOrders')) ?? null
  } catch (error) {
    const hasNone =
      responseStatus(error) === 404 && NO_ORDERS.includes(responseErrorText(error) ?? '')
    if (hasNone) return null
    throw error
  }
}

/** Whether the account has orders, and which; without a data record it has none. */
export function useOrdersCheck() {
  const token = useSelector(selectAuthUserToken)
  return useBackendQuery(['checkOrders', token], checkOrders, {
    enabled: Boolean(token),
    retry: false,
  })
}
