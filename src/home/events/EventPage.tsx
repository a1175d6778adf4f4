import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Heading } from '#/components/base/Heading'
import { Text } from '#/components/base/Text'
import { DetailContent } from '#/components/layout/DetailContent'
import { DetailHeading } from '#/components/layout/DetailHeading'
import { HeaderShareButton } from '#/components/layout/HeaderShareButton'
import { TrackedScrollView } from '#/components/layout/TrackedScrollView'
import { getDirections } from '#/components/maps/getDirections'
import { getMap } from '#/components/maps/getMap'
import { transparentHeaderNavigationOptions } from '#/components/navigation/options'
import { Panel, PanelHead, PanelNavIcon, PanelNavItem } from '#/components/panels/Panel'
import { event as eventSchema } from '#/core/cms/operations/places'
import { handleOpenLinkInBrowser } from '#/core/links/links'
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { request } from '#/core/requests/request'
import { FEATURES } from '#/core/toggles/slice'
import { useFeatureEnabled } from '#/core/toggles/useFeatureEnabled'
import { useLocalTime } from '#/core/useNow'
import type { IconComponent } from '#/design/icons/icon'
import { LocalCalendar } from '#/design/icons/LocalCalendar'
import { Location } from '#/design/icons/Location'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { formatEventDateRange } from '#/home/events/dates'
import { getEventImage } from '#/home/events/eventImage'
import { GoingButton } from '#/home/events/GoingButton'
import { MapPanel } from '#/home/events/MapPanel'
import { positionOf } from '#/home/events/markers'
import { PicturesAndVideos } from '#/home/events/PicturesAndVideos'
import { type EventRecord, eventActions, searchIdOf } from '#/home/events/requests'

type PageProps = ScreenProps<(typeof NAV_ROUTES)['EVENT_PAGE']>

/** Without an event, the page is empty but for its header. */
export function EventPage({ route, navigation }: PageProps) {
  const given = route.params?.event
  // A search result's fields may be null, which the schema leaves out.
  const event = given && eventSchema(given)
  const canCheckIn = useFeatureEnabled(FEATURES.GOING_TO_EVENT)
  const title = event?.name
  useEffect(() => navigation.setOptions({ title }), [navigation, title])
  if (!event) return null
  return (
    <View style={styles.page}>
      {/* Another event that opens in this page begins at its top. */}
      <TrackedScrollView key={searchIdOf(event)} title={title}>
        <DetailHeading source={getEventImage(event)}>
          <Heading type="secondary">VDX</Heading>
          <Heading>{title}</Heading>
        </DetailHeading>
        <DetailContent>
          <Details event={event} />
          <PicturesAndVideos pictures={event.pictures} videos={event.videos} />
          <EventMap event={event} height={canCheckIn ? 205 : 260} />
        </DetailContent>
      </TrackedScrollView>
      {canCheckIn && <GoingButton event={event} />}
    </View>
  )
}

EventPage.navigationOptions = {
  ...transparentHeaderNavigationOptions,
  headerRight: () => <HeaderShareButton shareContentType="EVENT" />,
}

const openDirections = (event: EventRecord) => getDirections({ ...event, ...positionOf(event) })

function Details({ event }: { event: EventRecord }) {
  const dispatch = useDispatch()
  const { eventVirtual, eventVirtualUrl, address1, address2, city, state, zipCode } = event
  const dates = useLocalTime(() => formatEventDateRange(event))
  return (
    <Panel>
      <PanelHead>
        <Heading type="secondary">Event Details</Heading>
      </PanelHead>
      {event.startDate ? (
        <PanelAction
          icon={LocalCalendar}
          accessibilityHint="Double tap to add to calendar"
          onPress={() => dispatch(request(eventActions.ADD_EVENT_TO_CALENDAR, { event }))}
        >
          <Text>{dates}</Text>
        </PanelAction>
      ) : null}
      {eventVirtual && eventVirtualUrl ? (
        <PanelAction
          icon={Location}
          accessibilityHint="Tap to open event link"
          onPress={() => handleOpenLinkInBrowser(eventVirtualUrl)}
        >
          <Text tone="action">{eventVirtualUrl}</Text>
        </PanelAction>
      ) : address1 && !eventVirtual ? (
        <PanelAction
          icon={Location}
          accessibilityHint="Double tap to get directions"
          onPress={() => openDirections(event)}
        >
          <Text>{[address1, address2].filter(Boolean).join(', ')}</Text>
          {city && state ? (
            <Text tone="nonessential">{`${city}, ${state} ${zipCode ?? ''}`.trim()}</Text>
          ) : null}
        </PanelAction>
      ) : null}
    </Panel>
  )
}

interface PanelActionProps {
  icon: IconComponent
  accessibilityHint: string
  onPress: () => void
  children: React.ReactNode
}

const PanelAction = ({ icon: Icon, children, ...rest }: PanelActionProps) => (
  <PanelNavItem {...rest} style={styles.action}>
    <View style={styles.actionText}>{children}</View>
    <PanelNavIcon>
      <Icon size={16} tone="utility" />
    </PanelNavIcon>
  </PanelNavItem>
)

function EventMap({ event, height }: { event: EventRecord; height: number }) {
  const [longitude, latitude] = event.loc?.coordinates ?? []
  if (event.eventVirtual || longitude === undefined || latitude === undefined) return null
  return (
    <View style={styles.map}>
      <MapPanel height={height} onPress={() => openDirections(event)}>
        {getMap({ name: event.name ?? '' }, latitude, longitude)}
      </MapPanel>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: LightPalette.background.level0 },
  action: { gap: Spacing.m, paddingVertical: Spacing.s },
  actionText: { flex: 1 },
  map: { paddingVertical: Spacing.m },
})
