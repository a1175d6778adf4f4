/*
 * Turns the camera's QR scans into connection requests and offers typing the code as the other way
 * in. Both paths go through dispatch: a scan sends INITIATE_CONNECTION, the button navigates to
 * the entry page. The page shows no result itself; toasts and refusals come from the saga that
 * handles the request.
 */
import { ScrollView, StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import { SubmitButton } from '#/components/base/SubmitButton'
import { QRScanner } from '#/components/media/QRScanner'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { LightPalette } from '#/design/palettes'
import { CenteredConnectContainer } from '#/recruiters/connections/connectParts'
import { userConnectionActions } from '#/recruiters/connections/requests'

/** Requests a connection with the person whose QR code the camera sees. */
export function ScanCodePage() {
  const dispatch = useDispatch()
  // The scanned text is passed on unchecked, since the saga strips all but the digits and tests
  // the length.
  const connect = (code: string) =>
    dispatch(request(userConnectionActions.INITIATE_CONNECTION, { code }, noLoadingOverlay))
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <CenteredConnectContainer>
        <QRScanner onQRCodeScanned={connect} />
      </CenteredConnectContainer>
      <SubmitButton onPress={() => dispatch(navigate(NAV_ROUTES.ENTER_CODE_PAGE))}>
        ENTER A CODE
      </SubmitButton>
    </ScrollView>
  )
}

ScanCodePage.navigationOptions = { title: 'SCAN A CODE', palette: LightPalette }

const styles = StyleSheet.create({ page: { flexGrow: 1 } })
