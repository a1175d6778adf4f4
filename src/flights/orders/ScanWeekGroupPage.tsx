/*
 * Turns a scanned code into one of three outcomes. The backend first validates the code, then the
 * orders check tells whether the account is linked already. An account without orders goes on to
 * the page that links them, one linked to this same week group goes straight to its orders, and
 * one linked to another group stays here with a message and a link.
 */
import { useState } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { QRScanner } from '#/components/media/QRScanner'
import { useInFront } from '#/components/navigation/useInFront'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { Spacing } from '#/design/tokens'
import { ordersOptions } from '#/flights/orders/ordersOptions'
import { errorTextOf, useWeekGroupCodeValidation } from '#/flights/orders/queries'
import { useOrdersCheck } from '#/flights/orders/useOrdersCheck'
import { keyboard } from '#/platform/keyboard'
import {
  ConnectCardDescriptionContainer,
  ConnectContainer,
} from '#/recruiters/connections/connectParts'

/** Reads the code of a week group, to which graduates then link their account. */
export function ScanWeekGroupPage() {
  const dispatch = useDispatch()
  const { refetch: checkOrders } = useOrdersCheck()
  const { mutate: validate } = useWeekGroupCodeValidation()
  const { openInFront } = useInFront()
  const [error, setError] = useState('')
  const [hasOtherOrders, setHasOtherOrders] = useState(false)
  // One action for two uses: the scan opens it in front, and the link in the message dispatches
  // it.
  const viewOrders = navigate(NAV_ROUTES.VIEW_ORDERS_PAGE)

  // Validation comes first, so a code that the backend refuses never reaches the orders check.
  const scan = (scannedWeekGroupId: string) =>
    validate(scannedWeekGroupId, {
      // Callbacks given to `mutate` run only while this page is mounted, so a late answer does not
      // navigate after it is gone.
      onError: (failure) => setError(errorTextOf(failure)),
      async onSuccess(weekGroup) {
        // An account that is linked already needs no social security number again.
        const { data: orders } = await checkOrders({ cancelRefetch: false })
        // An earlier error stays visible until a later code has been validated and the orders
        // check has settled.
        setError('')
        // If the scanned id is "A", orders of "B" show the message and orders of "A" open the
        // orders page. `orders` is null for an account without any and undefined when the check
        // holds no data; both lead to the link page. The message case returns early, so it never
        // navigates.
        if (orders && orders.weekGroupId !== scannedWeekGroupId) return setHasOtherOrders(true)
        const link = navigate(NAV_ROUTES.LINK_ORDERS_PAGE, { weekGroup, scannedWeekGroupId })
        openInFront(orders ? viewOrders : link)
      },
    })
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <ConnectContainer>
        <ConnectCardDescriptionContainer>
          <Text weight="bold" style={styles.centred}>
            Scan QR to Retrieve Orders
          </Text>
        </ConnectCardDescriptionContainer>
        <ScannerContainer>
          <Pressable accessible={false} tabIndex={-1} onPress={() => keyboard.dismiss()}>
            <QRScanner onQRCodeScanned={scan} />
          </Pressable>
          {error ? (
            <Text tone="negative" style={styles.centred}>
              {error}
            </Text>
          ) : null}
          {hasOtherOrders ? (
            <Text tone="negative" style={styles.centred}>
              {
                'Orders for this account have already been retrieved. To view your current order, please visit the\u00a0'
              }
              <Text tone="action" onPress={() => dispatch(viewOrders)}>
                {'View Orders\u00a0'}
              </Text>
              page.
            </Text>
          ) : null}
        </ScannerContainer>
      </ConnectContainer>
    </ScrollView>
  )
}

ScanWeekGroupPage.navigationOptions = ordersOptions('SCAN WEEK GROUP')

const ScannerContainer = styled(View, {
  alignItems: 'center',
  gap: Spacing.l,
  padding: Spacing.l,
})

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  centred: { textAlign: 'center' },
})
