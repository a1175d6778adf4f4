/*
 * Shows the orders of the account in two steps: the orders check says which orders are linked, and
 * these then key the request for the summary. The card and the PDF download appear once both are
 * there. An account without orders gets a hint to connect to a week group. Both the back key and
 * the header button lead to the menu.
 */
import { useState } from 'react'
import { ScrollView, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Button } from '#/components/base/Button'
import { Margin } from '#/components/base/spacing'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { useBackKey } from '#/components/dialogs/useBackKey'
import { LoadState } from '#/components/lists/LoadState'
import { HeaderBackButton } from '#/components/navigation/HeaderBackButton'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { queryLoad } from '#/core/queries/queryLoad'
import { useRefetchOnFocus } from '#/core/queries/useRefetchOnFocus'
import { Spacing } from '#/design/tokens'
import { OrderSummaryCard } from '#/flights/orders/OrderSummaryCard'
import { shareOrders } from '#/flights/orders/orderFile'
import { ordersOptions } from '#/flights/orders/ordersOptions'
import { errorTextOf, useOrderSummary, useOrdersDownload } from '#/flights/orders/queries'
import type { OrdersCheck } from '#/flights/orders/records'
import { useOrdersCheck } from '#/flights/orders/useOrdersCheck'

/** The orders that the account is linked to, in short and as a document to download. */
export function ViewOrdersPage() {
  const dispatch = useDispatch()
  // Opens the menu, like the header's button: the page below may be the one that links the orders.
  useBackKey(() => dispatch(navigate(NAV_ROUTES.MENU_PAGE)))
  const check = useOrdersCheck()
  useRefetchOnFocus(check)
  // Holds the last successful answer, starting from the cached one if there is any. Null means
  // that the account has no orders, undefined that nothing is known yet. Setting the state during
  // render makes React render again at once, and the comparison below keeps that from looping.
  const [orders, setOrders] = useState(check.data)
  // A renewed access token starts the check anew: until it succeeds, the page stays as it is.
  if (check.isSuccess && check.data !== orders) setOrders(check.data)
  // Sends no request as long as `orders` is null or undefined.
  const summary = useOrderSummary(orders)
  // With orders the page waits for the summary, without them for the check. The kept `orders`
  // stand in for the data of the check, so a check that starts over for a new token still carries
  // the earlier answer.
  const load = queryLoad(orders ? summary : { ...check, data: orders })
  // A failed summary has its own text and button, as its request is not retried by itself. Other
  // states, including a failed check, go to LoadState.
  return (
    <OrderSummaryContainer contentContainerStyle={{ flexGrow: 1 }}>
      {orders && summary.data ? (
        <>
          <OrderSummaryCard summary={summary.data} />
          <OrdersDownload orders={orders} />
        </>
      ) : null}
      {orders && load.state === 'failed' ? (
        <DownloadButtonContainer style={Margin.top.xl}>
          <Centred tone="negative">Could not retrieve order summary</Centred>
          <Button onPress={load.reload}>Try Again</Button>
        </DownloadButtonContainer>
      ) : (
        <LoadState
          load={load}
          what="orders"
          empty={<Message>Please connect to a week group to view your orders here.</Message>}
        />
      )}
    </OrderSummaryContainer>
  )
}

ViewOrdersPage.navigationOptions = {
  ...ordersOptions('VIEW ORDERS'),
  // Replaces the usual way back, in step with the back key handled in the page.
  headerLeft: () => <HeaderBackButton routeTo={NAV_ROUTES.MENU_PAGE} />,
}

/**
 * Covers any failure after the download: an answer that is not a PDF, a file that can't be
 * written, or one that can't be opened.
 */
const UNABLE_TO_SAVE = 'Orders are unable to be downloaded on this device.'

function OrdersDownload({ orders }: { orders: OrdersCheck }) {
  const { mutate, isPending } = useOrdersDownload()
  const [error, setError] = useState('')

  function download() {
    setError('')
    // A failure can come at two points. If the backend refuses, `onError` shows its text; if
    // saving or sharing fails afterwards, the `catch` does. The sharing is not awaited, so the
    // button stops loading as soon as the PDF has arrived.
    mutate(orders, {
      onSuccess: (pdf) =>
        void shareOrders(pdf, orders.graduateName).catch(() => setError(UNABLE_TO_SAVE)),
      onError: (failure) => setError(errorTextOf(failure)),
    })
  }
  return (
    <DownloadButtonContainer>
      <Centred scale="s">For full order details, download the PDF</Centred>
      <Button accessibilityLabel="Download PDF" loading={isPending} onPress={download}>
        Download PDF
      </Button>
      {error ? <Centred tone="negative">{error}</Centred> : null}
    </DownloadButtonContainer>
  )
}

const OrderSummaryContainer = styled(ScrollView, (palette) => ({
  flex: 1,
  backgroundColor: palette.background.level1,
}))

const DownloadButtonContainer = styled(View, {
  alignSelf: 'center',
  width: '70%',
  gap: Spacing.m,
  marginBottom: Spacing.xl,
})

const Centred = styled(Text, { textAlign: 'center' })

const Message = styled(Centred, { marginTop: Spacing.xl, marginHorizontal: Spacing.l })
