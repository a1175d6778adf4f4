/*
 * Shows the name of a week group and its id as a QR code. Both come from the route, so nothing is
 * loaded here. The text in the code is what ScanWeekGroupPage reads and sends to the backend.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { Text } from '#/components/base/Text'
import { QrPicture } from '#/components/media/QrPicture'
import type { ScreenProps } from '#/core/navigation/screen'
import { DarkPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { ordersOptions } from '#/flights/orders/ordersOptions'
import {
  ConnectCardDescriptionContainer,
  ConnectContainer,
} from '#/recruiters/connections/connectParts'

/** The code of a week group, for its graduates to scan. */
export function ShareWeekGroupPage({ route }: ScreenProps<'ShareWeekGroupPage'>) {
  // This hook renders the page again when the window changes, for instance on rotation, so the
  // code is resized with it.
  const { width, height } = useWindowDimensions()
  const { weekGroupName, selectedWeekGroup } = route.params
  // The code takes half of the shorter side: a window of 400 by 800 gives 200, and turning the
  // device keeps it at 200. A missing or empty id gets a message, as there would be nothing to
  // encode.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <ConnectContainer>
        <ConnectCardDescriptionContainer style={{ gap: Spacing.m }}>
          <Text weight="heading" scale="xl" style={styles.centred}>
            {weekGroupName}
          </Text>
          <Text style={styles.centred}>Scan QR to retrieve your orders.</Text>
        </ConnectCardDescriptionContainer>
        {selectedWeekGroup ? (
          <View style={styles.code}>
            <QrPicture
              value={selectedWeekGroup}
              size={Math.min(width, height) / 2}
              color={DarkPalette.background.level1}
            />
          </View>
        ) : (
          <ConnectCardDescriptionContainer>
            <Text style={styles.centred}>
              There was an issue displaying the QR code for this week group.
            </Text>
          </ConnectCardDescriptionContainer>
        )}
      </ConnectContainer>
    </ScrollView>
  )
}

ShareWeekGroupPage.navigationOptions = ordersOptions('SHARE WEEK GROUP')

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  centred: { textAlign: 'center' },
  code: { alignItems: 'center', padding: Spacing.l },
})
