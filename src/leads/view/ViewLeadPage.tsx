import { useEffect, useRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { CornerButton } from '#/components/base/CornerButton'
import { contactActions } from '#/components/sheets/contactActions'
import { showActionSheet } from '#/components/sheets/showActionSheet'
import type { ScreenNavigation, ScreenProps } from '#/core/navigation/screen'
import { noLoadingOverlay } from '#/core/requests/request'
import { useNow } from '#/core/useNow'
import { HorizontalEllipses } from '#/design/icons/HorizontalEllipses'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { FontSizes, Spacing } from '#/design/tokens'
import type { ReferralListItem } from '#/leads/records'
import { selectReferrals } from '#/leads/selectors'
import { useEventTypes } from '#/leads/useEventTypes'
import { PersonalDataArea } from '#/leads/view/PersonalDataArea'
import { ProspectData } from '#/leads/view/ProspectData'
import { prospectRows } from '#/leads/view/rows'

/** One lead or referral. A referral's personal data is shown after an e-mailed code was entered. */
export function ViewLeadPage({ route, navigation }: ScreenProps<'viewLeadPage'>) {
  const item = route.params?.lead
  return item ? <Prospect item={item} navigation={navigation} /> : null
}

ViewLeadPage.navigationOptions = {
  title: 'View Lead',
  palette: LightPalette,
}

type ProspectProps = { item: ReferralListItem; navigation: ScreenNavigation }

function Prospect({ item, navigation }: ProspectProps) {
  const items = useSelector(selectReferrals)
  const rows = prospectRows(item, useEventTypes(noLoadingOverlay), useNow())

  const isOpening = useRef(true)
  useEffect(() => {
    // After a reload of the list, the header's button must use the item's new values.
    const isFirst = isOpening.current
    isOpening.current = false
    const held = items.find(({ id }) => id === item.id)
    if (isFirst || !held) return
    navigation.setOptions({
      headerRight: held.phoneNumber ? () => <LeadActionsButton item={held} /> : undefined,
    })
  }, [items, item.id, navigation])

  return (
    <View style={styles.page}>
      {item.type === 'LEAD' ? (
        <ScrollView contentContainerStyle={styles.content}>
          <ProspectData item={item} rows={rows} />
        </ScrollView>
      ) : (
        <PersonalDataArea item={item}>
          <ProspectData item={item} rows={rows} />
        </PersonalDataArea>
      )}
    </View>
  )
}

const LeadActionsButton = ({ item }: { item: ReferralListItem }) => (
  <CornerButton
    accessibilityLabel="Lead Actions"
    onPress={() => showActionSheet({ actions: contactActions(item.phoneNumber) })}
  >
    <HorizontalEllipses size={FontSizes.xl} color={DarkPalette.text.contrast} />
  </CornerButton>
)

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: LightPalette.background.level0 },
  content: { paddingBottom: Spacing.l },
})
