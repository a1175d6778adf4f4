/*
 * Holds the requests about orders and week groups, each pairing an endpoint with the schema that
 * its answer must match. Pages call the hooks and get the state of the query or mutation back.
 * Linking invalidates the orders check, so pages that use it learn of the new orders.
 */
import { HttpFailure } from '#/core/http/HttpFailure'
import { isRecord, listOf, nothing, text } from '#/core/http/schemas'
import { encoded } from '#/core/http/url'
import { useBackendMutation, useBackendQuery } from '#/core/queries/backend'
import { type OrdersCheck, orderSummary, weekGroup } from '#/flights/orders/records'
import { ORDERS_CHECK_KEY } from '#/flights/orders/useOrdersCheck'

const weekGroups = listOf(weekGroup)

export const useWeekGroups = () =>
  useBackendQuery(['weekGroups'], (backend) => backend.get(weekGroups, '/wenlo/weekGroups'))

/**
 * A mutation, not a query, as it runs once for each scan and not on mount.
 */
export const useWeekGroupCodeValidation = () =>
  useBackendMutation(['validateWeekGroups'], (backend, weekGroupId: string) =>
    backend.post(weekGroup, '/wenlo/validateWeekGroup', { weekGroupId }),
  )

/** Links the account to a graduate's orders. The social security number goes nowhere else. */
export const useWeekGroupOrdersConnect = (onSuccess: () => void) =>
  useBackendMutation(
    ['connectWeekGroups'],
    (backend, body: { weekGroupId: string; social: string }) =>
      backend.post(nothing, '/wenlo/linkAccount', body),
    {
      invalidates: [[ORDERS_CHECK_KEY]],
      successToast: { description: 'Orders Successfully Linked' },
      onSuccess,
    },
  )

/**
 * The key holds both ids, so each set of orders has its own cache entry. The optional chaining is
 * for the disabled state, in which the request never runs.
 */
export const useOrderSummary = (orders: OrdersCheck | null | undefined) =>
  useBackendQuery(
    ['fullOrders', orders?.weekGroupId, orders?.orderId],
    (backend) =>
      backend.post(orderSummary, '/wenlo/orderSummary', {
        weekGroupId: orders?.weekGroupId,
        orderId: orders?.orderId,
      }),
    { enabled: Boolean(orders), retry: false },
  )

/** Returns the orders as a PDF in a data URI. */
export const useOrdersDownload = () =>
  useBackendMutation(['downloadOrders'], (backend, { weekGroupId, orderId }: OrdersCheck) =>
    backend.get(text, encoded`/wenlo/userOrders/${weekGroupId}/${orderId}`),
  )

/** What the pages show of a failure: the text of the backend, if it sent one. */
export function errorTextOf(error: unknown) {
  const body = error instanceof HttpFailure ? error.response?.data : undefined
  // A body that is no record, such as the text of an HTML page, becomes an empty object, which
  // leads to the general text.
  const { error: text, message } = isRecord(body) ? body : {}
  // `error` goes before `message`, and empty or non-text values are passed over: an empty `error`
  // with the message "Too many requests" shows the latter.
  const shown = [text, message].find((each) => typeof each === 'string' && each !== '')
  return typeof shown === 'string' ? shown : 'Something went wrong. Please try again later.'
}
