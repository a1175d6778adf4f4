import { useSelector } from 'react-redux'
import { backendUrl } from '#/core/api/backend'
import { selectAuthUserToken } from '#/core/auth/selectors'
import { responseErrorText, responseStatus } from '#/core/http/HttpFailure'
import { HttpRequests } from '#/core/http/HttpRequests'
import { useQuery } from '#/core/queries/queries'
import { idle } from '#/core/utils/whenIdle'

/** The orders that a graduate's account is linked to. */
export interface OrdersCheck {
  weekGroupId: string
  orderId: string
  /** Its parts stand apart by ", ". */
  graduateName: string
}

const NO_ORDERS = [
  'No current orders could be found for your account.',
  'No connected orders could be found for your account.',
]

async function checkOrders(token: string | null) {
  await idle()
  try {
    const { data } = await HttpRequests.getRequest<{ data?: OrdersCheck }>(
      backendUrl('/wenlo/checkAccountOrders'),
      {},
      token,
    )
    return data?.data ?? null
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
  return useQuery({
    queryKey: ['checkOrders', token],
    queryFn: () => checkOrders(token),
    enabled: Boolean(token),
    retry: false,
  })
}
