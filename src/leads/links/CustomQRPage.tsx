/*
 * Shows the QR code of one event's application link together with its event type and notes, and
 * offers to share the link or save a picture of it. The route parameters and the store are
 * combined into one address and one label, which feed both the visible card and a second
 * rendering, CustomQrViewShot. That second rendering is what gets saved: its ref comes from the
 * save hook, and a press on the save button captures it. Address or label changes therefore belong
 * in the shared constants, or the screen and the saved picture would differ.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { Button } from '#/components/base/Button'
import { Text } from '#/components/base/Text'
import { MoreText } from '#/components/layout/MoreText'
import { ContentPanel } from '#/components/panels/ContentPanel'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { BilletCodeWarning, StudentRecruiterWarning } from '#/leads/banners'
import { ShareLinkButton } from '#/leads/links/ShareLinkButton'
import { useSaveQrImage } from '#/leads/links/useSaveQrImage'
import { mapEventTypeValueToLabel } from '#/leads/options'
import { useRecruiterCard } from '#/leads/recruiterCard'
import { selectSecondarySources } from '#/leads/selectors'
import { recruiterProfileUrl } from '#/leads/urls'
import { loggedInUserIdSelector } from '#/profile/selectors'
import { CustomQrViewShot } from '#/qrcodes/card/CustomQrViewShot'
import { CustomApplicationPageTextContainer } from '#/qrcodes/card/customQrParts'
import { QRCodeCard } from '#/qrcodes/card/QRCodeCard'

/** The second step: the application link of an event as a code, to share and to save. */
export function CustomQRPage({ route }: ScreenProps<'CustomQRPage'>) {
  // The fallback object lets the page render without parameters. The event type is then an empty
  // string, and the notes block is left out.
  const { id, userId, secondarySource = '', notes } = route.params ?? {}
  // Used only when the route names no user; a `userId` in the parameters wins.
  const ownId = useSelector(loggedInUserIdSelector) ?? ''
  const eventTypes = useSelector(selectSecondarySources)
  // Falls back to the raw value when no label is found: a value of 'OV' without a match is shown
  // as "Event Type: OV". The result can still be an empty string, which `??` lets through, so the
  // save button uses `||` to name the file 'Event' in that case.
  const eventType = mapEventTypeValueToLabel(secondarySource, eventTypes) ?? secondarySource
  const url = recruiterProfileUrl(userId ?? ownId, id)
  // `component` is taken out because the picture expects it under the name `recruiterComponent`.
  // The rest is spread before the explicit props, so those win if a name occurs in both.
  const { component, ...recruiter } = useRecruiterCard()
  // The ref has to reach CustomQrViewShot below, since `saveQrImage` captures whatever view it
  // points to.
  const { qrRef, saveQrImage } = useSaveQrImage()

  return (
    <ContentPanel>
      <ScrollView contentContainerStyle={styles.content}>
        <BilletCodeWarning />
        <StudentRecruiterWarning />
        <CustomApplicationPageTextContainer style={styles.center}>
          <Text weight="heading" scale="l" tone="subtle">
            2 of 2
          </Text>
          <QRCodeCard
            url={url}
            header="Send custom application link"
            headerTextColor={LightPalette.text.default}
            fixedQrSize={200}
          />
          <Text
            accessibilityLabel="Event Type"
            accessibilityValue={{ text: eventType }}
            style={styles.line}
          >
            <Text weight="bold">Event Type</Text>
            {`: ${eventType}`}
          </Text>
          {notes ? (
            <View style={styles.notes}>
              <Text weight="bold" accessibilityLabel="Notes">
                Notes:
              </Text>
              <MoreText text={notes} scale="m" tone="default" />
            </View>
          ) : null}
        </CustomApplicationPageTextContainer>
        <View style={styles.buttons}>
          <ShareLinkButton url={url} analyticId={NAV_ROUTES.CUSTOM_QR_PAGE} />
          <Button
            variant="ghost-bold"
            tone="subtle"
            accessibilityLabel="Save QR Image to Phone Button"
            onPress={() => void saveQrImage(eventType || 'Event')}
          >
            Save QR Image to phone
          </Button>
        </View>
      </ScrollView>
      <CustomQrViewShot
        {...recruiter}
        qrRef={qrRef}
        url={url}
        eventTypeLabel={eventType}
        description={notes}
        recruiterComponent={component}
      />
    </ContentPanel>
  )
}

CustomQRPage.navigationOptions = {
  title: 'Send Application',
  palette: LightPalette,
}

const styles = StyleSheet.create({
  content: { paddingBottom: Spacing.l },
  center: { marginHorizontal: Spacing.m },
  line: { textAlign: 'center' },
  notes: { alignItems: 'center', width: '100%', marginTop: Spacing.m },
  buttons: { gap: Spacing.s, padding: Spacing.m },
})
