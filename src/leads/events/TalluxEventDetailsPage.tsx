/*
 * Shows one event with the QR code of its lead form, its date, place and description, and the
 * number of leads it brought. The event comes from the route, either whole or as an id that is
 * looked up in the loaded events. Its id then selects the leads and goes into the link, which the
 * visible card, the share button and the card for the saved image have in common. Pulling down
 * refreshes the leads, and a failed load of the event replaces the whole page.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { IconButton } from '#/components/base/IconButton'
import { Spinner } from '#/components/base/Spinner'
import { SubmitButton } from '#/components/base/SubmitButton'
import { Text } from '#/components/base/Text'
import { PageScroll } from '#/components/layout/PageScroll'
import { LoadState } from '#/components/lists/LoadState'
import { ListItemDivider } from '#/components/lists/listParts'
import { ThemedRefreshControl } from '#/components/lists/ThemedRefreshControl'
import { useRefresh } from '#/components/lists/useRefresh'
import { ContentPanel } from '#/components/panels/ContentPanel'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { queryLoad } from '#/core/queries/queryLoad'
import { request } from '#/core/requests/request'
import { shareActions } from '#/core/sharing/requests'
import { useNow } from '#/core/useNow'
import { CInfo } from '#/design/icons/CInfo'
import { Connections } from '#/design/icons/Connections'
import { DownloadFile } from '#/design/icons/DownloadFile'
import type { IconComponent } from '#/design/icons/icon'
import { LocalCalendar } from '#/design/icons/LocalCalendar'
import { Location } from '#/design/icons/Location'
import { UploadFile } from '#/design/icons/UploadFile'
import { LightPalette } from '#/design/palettes'
import { IconSizes, Spacing } from '#/design/tokens'
import { eventTimes } from '#/leads/events/eventTimes'
import type { TalluxCalendarEvent } from '#/leads/events/records'
import { useTalluxEventLeads, useTalluxEvents } from '#/leads/events/useTalluxEvents'
import { toFileName, useSaveQrImage } from '#/leads/links/useSaveQrImage'
import { useRecruiterCard } from '#/leads/recruiterCard'
import { recruiterProfileUrl } from '#/leads/urls'
import { useReferralLoad } from '#/leads/useReferralLoad'
import { loggedInUserIdSelector } from '#/profile/selectors'
import { CustomQrViewShot } from '#/qrcodes/card/CustomQrViewShot'
import { QRCodeCard } from '#/qrcodes/card/QRCodeCard'

/** One event: the code of its lead form, and who came through it. */
export function TalluxEventDetailsPage({ route }: ScreenProps<'Event Details'>) {
  const dispatch = useDispatch()
  const events = useTalluxEvents()
  // The page can be opened without params, and then no event is chosen. The code below therefore
  // reads the event with "?." throughout.
  const event = chooseEvent(route.params ?? {}, events.data)
  // The chosen event takes the place of the list, so that the load describes this page: a list
  // that arrived without the wanted id hands over no data, although the query itself succeeded.
  const load = queryLoad({ ...events, data: event })
  const leadsLoad = useReferralLoad()
  // The page has more to show than the leads.
  const refresh = useRefresh({ ...leadsLoad, state: 'loaded' })
  const leads = useTalluxEventLeads(event?.eventId)
  const userId = useSelector(loggedInUserIdSelector) ?? ''
  // Built once and passed on, so that a shared link and a scanned code lead to the same form.
  // Without a chosen event the link is built with no event id.
  const url = recruiterProfileUrl(userId, undefined, event?.eventId)
  // Takes "component" out, because the rest is spread into the props of CustomQrViewShot below.
  const { component: _, ...recruiter } = useRecruiterCard()
  // The ref and the save function belong together: the ref goes to CustomQrViewShot at the end of
  // the page, not to the QRCodeCard the user sees.
  const { qrRef, saveQrImage } = useSaveQrImage()
  const now = useNow()
  // Both a missing event and an event without times end in the empty object. Date, time and
  // hasEnded are then undefined, so the notice stays hidden and the date row has no text.
  const { date, time, hasEnded } = (event && eventTimes(event, now)) ?? {}

  // Has to stay below the hooks: returning before one of them would change their number between
  // renders, which React doesn't allow.
  if (load.state === 'failed') return <LoadState load={load} what="event" />
  // The button for the leads is outside the scrolling part, so it stays in reach at the bottom. It
  // needs an event as well as a lead, because the next page gets its event from the params passed
  // here.
  return (
    <ContentPanel>
      <PageScroll refreshControl={<ThemedRefreshControl {...refresh} />}>
        {hasEnded ? (
          <Text weight="heading" tone="warning" style={styles.notice}>
            THIS EVENT HAS ENDED
          </Text>
        ) : null}
        {events.isLoading ? (
          <View style={styles.loading}>
            <Spinner size="large" accessibilityLabel="App Loading" />
          </View>
        ) : (
          <QRCodeCard
            url={url}
            header={event?.title}
            headerTextColor={LightPalette.text.default}
            fixedQrSize={125}
          />
        )}
        <View style={styles.bar}>
          <ShareBarButton
            Icon={UploadFile}
            label="Share Form"
            onPress={() => dispatch(request(shareActions.SHARE_REFERRAL, { url }))}
          />
          <ShareBarButton
            Icon={DownloadFile}
            label="Save QR"
            onPress={() => void saveQrImage(toFileName(event?.title))}
          />
        </View>
        <ListItemDivider />
        <View style={styles.details}>
          <DetailRow Icon={LocalCalendar} title={date}>
            {time}
          </DetailRow>
          <DetailRow Icon={Location} title="Location">
            {event?.address || 'N/A'}
          </DetailRow>
          <DetailRow Icon={CInfo} title="Description">
            {event?.description}
          </DetailRow>
          <DetailRow Icon={Connections} title="Leads" titleLabel="Leads Header">
            <Text scale="s" tone="subtle" accessibilityLabel="Leads Sent to TALLUX Text">
              Leads sent to TALLUX:
            </Text>{' '}
            <Text scale="s" weight="bold" accessibilityLabel="Number of Leads">
              {String(leads.length)}
            </Text>
          </DetailRow>
        </View>
      </PageScroll>
      {event && leads.length ? (
        <SubmitButton onPress={() => dispatch(navigate(NAV_ROUTES.TALLUX_EVENT_LEADS, { event }))}>
          View Event Leads
        </SubmitButton>
      ) : null}
      <CustomQrViewShot
        {...recruiter}
        qrRef={qrRef}
        url={url}
        eventName={event?.title}
        eventDate={date}
      />
    </ContentPanel>
  )
}

TalluxEventDetailsPage.navigationOptions = {
  title: 'Event Details',
  palette: LightPalette,
}

/**
 * The events list passes the whole event. With just an id, the event has to be found among the
 * loaded ones.
 */
type Chosen = { event?: TalluxCalendarEvent; eventId?: string }

/**
 * An id wins over a passed event as soon as there are events to search. With the events "5" and
 * "7", the id "7" gives the second, and the id "9" gives undefined even if an event was passed
 * too. While the list is undefined or empty, the passed event is used, so a page opened with only
 * an id has none until the list arrives.
 */
const chooseEvent = ({ event, eventId }: Chosen, events: readonly TalluxCalendarEvent[] = []) =>
  eventId && events.length ? events.find((one) => one.eventId === eventId) : event

type ShareBarButtonProps = { Icon: IconComponent; label: string; onPress: () => void }

/**
 * The visible label also makes the spoken one: "Save QR" is announced as "Save QR Button".
 */
const ShareBarButton = ({ Icon, label, onPress }: ShareBarButtonProps) => (
  <IconButton
    variant="ghost-bold"
    width="auto"
    accessibilityLabel={`${label} Button`}
    onPress={onPress}
    style={styles.barButton}
  >
    <Icon size={IconSizes.m} tone="action" />
    {label}
  </IconButton>
)

/**
 * The title is optional because the date row uses the event's date, which can be missing. The icon
 * and the row stay in that case.
 */
type DetailRowProps = {
  Icon: IconComponent
  title?: string
  titleLabel?: string
  children: ReactNode
}

/**
 * The children are placed inside a Text, so they should be strings or nested Text elements, as in
 * the row that counts the leads. A View or a block layout would not flow with the line there.
 */
const DetailRow = ({ Icon, title, titleLabel, children }: DetailRowProps) => (
  <View style={styles.row}>
    <Icon size={20} />
    <View style={styles.texts}>
      <Text weight="bold" accessibilityLabel={titleLabel}>
        {title}
      </Text>
      <Text scale="s" tone="subtle">
        {children}
      </Text>
    </View>
  </View>
)

/**
 * In a row, "texts" takes the width that the icon leaves, so a long address or description wraps
 * instead of running off the screen. The bar wraps its buttons when they don't fit side by side,
 * for instance with large fonts.
 */
const styles = StyleSheet.create({
  notice: { padding: Spacing.m, paddingBottom: 0, textAlign: 'center' },
  loading: { padding: Spacing.xxl },
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    paddingBottom: Spacing.s,
  },
  barButton: { gap: Spacing.s, paddingHorizontal: Spacing.m },
  details: { gap: Spacing.m, padding: Spacing.m },
  row: { flexDirection: 'row', gap: Spacing.m },
  texts: { flex: 1, gap: Spacing.xxs },
})
