/*
 * Lists the leads of the event given in the route, with a button below that opens the log of all
 * leads. The rows come from a hook that selects by event id, while a separate load supplies the
 * failure message and the pull to refresh. Pressing a row opens that lead, and its further actions
 * are built from the same item.
 */
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { SubmitButton } from '#/components/base/SubmitButton'
import { Text } from '#/components/base/Text'
import { ListItem } from '#/components/lists/ListItem'
import { LoadState } from '#/components/lists/LoadState'
import { ListItemDivider } from '#/components/lists/listParts'
import { PrimaryFlatList } from '#/components/lists/PrimaryFlatList'
import { ThemedRefreshControl } from '#/components/lists/ThemedRefreshControl'
import { useRefresh } from '#/components/lists/useRefresh'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { formatPhoneNumber } from '#/core/utils/format'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { useTalluxEventLeads } from '#/leads/events/useTalluxEvents'
import { prospectActions } from '#/leads/log/prospectActions'
import { prospectName } from '#/leads/prospect'
import type { ReferralListItem } from '#/leads/records'
import { useReferralLoad } from '#/leads/useReferralLoad'

/** The prospects who were met at one event. */
export function TalluxEventLeadsPage({ route }: ScreenProps<'Event Leads'>) {
  // Used by the button below the list; each row gets a dispatch of its own.
  const dispatch = useDispatch()
  // The "?." covers a page opened without params. If there are params, they must hold an event,
  // since its id is read without a further check.
  const leads = useTalluxEventLeads(route.params?.event.eventId)
  const load = useReferralLoad()
  // The load state is passed as the empty component, so it appears only while there are no rows:
  // leads already on the page are not replaced when a refresh fails. Loading and empty are set to
  // null, which leaves the note above and the button below to stand alone in those cases.
  return (
    <>
      <PrimaryFlatList
        level={0}
        style={styles.list}
        data={leads}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <EventLeadRow item={item} />}
        ItemSeparatorComponent={ListItemDivider}
        ListHeaderComponent={
          <>
            <Text tone="subtle" scale="s" style={styles.header}>
              Leads below have been acquired through the Vantor app and sent to TALLUX. Lead
              information is synced to TALLUX every 10 minutes.
            </Text>
            <ListItemDivider />
          </>
        }
        contentContainerStyle={styles.content}
        ListEmptyComponent={<LoadState load={load} what="leads" loading={null} empty={null} />}
        ListFooterComponent={<ListItemDivider />}
        refreshControl={<ThemedRefreshControl {...useRefresh(load)} />}
      />
      <SubmitButton onPress={() => dispatch(navigate(NAV_ROUTES.REFERRAL_LOG_PAGE))}>
        View All Leads
      </SubmitButton>
    </>
  )
}

TalluxEventLeadsPage.navigationOptions = { palette: LightPalette }

/**
 * The whole item goes along to the lead's page, so that page needs no lookup by id. A lead without
 * an email still keeps its line, which then reads "Email: " with nothing after it.
 */
function EventLeadRow({ item }: { item: ReferralListItem }) {
  const dispatch = useDispatch()
  const { email, phoneNumber } = item
  return (
    <ListItem
      primary={{
        title: prospectName(item),
        tone: 'contrast',
        detail: (
          <View style={styles.contact}>
            <Text scale="s">{`Email: ${email ?? ''}`}</Text>
            <Text scale="s">{`Phone: ${formatPhoneNumber(phoneNumber)}`}</Text>
          </View>
        ),
      }}
      actions={{ actions: prospectActions(item, dispatch) }}
      onPress={() => dispatch(navigate(NAV_ROUTES.VIEW_LEAD_PAGE, { lead: item }))}
    />
  )
}

/**
 * With flexGrow the content fills the height of the list even when there are few rows or none, and
 * it can still grow beyond that and scroll.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  list: { flex: 1, backgroundColor: LightPalette.background.level0 },
  header: { padding: Spacing.m },
  contact: { flex: 1, gap: Spacing.xxs },
})
