/*
 * Shows the signed-in user's connection code as a QR picture and as grouped digits, and hands it
 * to the platform's share dialog. The code comes from the store on each render, so the page
 * follows the profile. Without a code the picture and the digits are left out, and SHARE acts only
 * on a complete one.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSelector } from 'react-redux'
import { SubmitButton } from '#/components/base/SubmitButton'
import { Text } from '#/components/base/Text'
import { QrPicture } from '#/components/media/QrPicture'
import { deepLinkingPaths } from '#/core/navigation/deepLinkingPaths'
import { reporter } from '#/core/reporting/reporter'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { appLinks } from '#/platform/appLinks'
import { share } from '#/platform/share'
import { connectionCodeSelector } from '#/profile/selectors'
import { formatConnectCode, isCompleteCode } from '#/recruiters/connections/connectCode'
import {
  ConnectCardDescriptionContainer,
  ConnectContainer,
} from '#/recruiters/connections/connectParts'

const TITLE = 'Vantor App Connection Code'

function shareCode(code: string) {
  // The message and the link both carry the dashed form: 310044200103 goes out as 3100-4420-0103.
  // The receiving saga removes the dashes again.
  const shown = formatConnectCode(code)
  const link = appLinks.url(deepLinkingPaths.CONNECT, { code: shown })
  const message = `Connect with me on the Vantor App. My connection code is ${shown}. ${link}`
  const options = { dialogTitle: 'Share This Code', subject: TITLE }
  // Nobody awaits the promise, so a rejection has to be caught here and reported, or it would go
  // unhandled.
  share
    .open({ message, title: TITLE }, options)
    .catch((error: unknown) => reporter.captureException(error))
}

/** The user's own code, for others to scan, type or get as a link. */
export function ShareCodePage() {
  // This can be empty, which is why the rendering and the button below each test it;
  // isCompleteCode also narrows the type to the string that shareCode needs.
  const code = useSelector(connectionCodeSelector)
  // Half of the shorter side keeps the picture inside the screen in both orientations: 390 by 844
  // gives a size of 195.
  const { width, height } = useWindowDimensions()
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <ConnectContainer>
          <ConnectCardDescriptionContainer>
            <Text weight="subheading" style={styles.centred}>
              Your future connection can scan this QR code, or enter the 12-digit code below.
            </Text>
          </ConnectCardDescriptionContainer>
          {code ? (
            <View style={styles.code}>
              <QrPicture
                value={code}
                size={Math.min(width, height) / 2}
                color={DarkPalette.background.level1}
              />
              <Text weight="heading" scale="l" accessibilityLabel="Connection Code">
                {formatConnectCode(code)}
              </Text>
            </View>
          ) : null}
        </ConnectContainer>
      </ScrollView>
      <SubmitButton onPress={() => isCompleteCode(code) && shareCode(code)}>SHARE</SubmitButton>
    </View>
  )
}

ShareCodePage.navigationOptions = { title: 'SHARE CODE', palette: LightPalette }

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: LightPalette.background.level0 },
  content: { flexGrow: 1 },
  centred: { textAlign: 'center' },
  code: { alignItems: 'center', gap: Spacing.l, padding: Spacing.l },
})
