/*
 * Lists the recruiter's events in sections made from the current time, and opens the details of
 * the one that is pressed. A single query feeds both the load state and the list, and the list is
 * mounted only once there is at least one event. The title of a section decides how its rows and
 * its empty message look, so the comparison with UPCOMING ties the parts together. Each row works
 * out its own date and time text.
 */
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Heading } from '#/components/base/Heading'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { LoadState } from '#/components/lists/LoadState'
import { ListItemDivider } from '#/components/lists/listParts'
import { PrimarySectionList } from '#/components/lists/PrimarySectionList'
import { ThemedRefreshControl } from '#/components/lists/ThemedRefreshControl'
import { useRefresh } from '#/components/lists/useRefresh'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { queryLoad } from '#/core/queries/queryLoad'
import type { Load } from '#/core/requests/useLoad'
import { useNow } from '#/core/useNow'
import { AngleRight } from '#/design/icons/AngleRight'
import { LightPalette } from '#/design/palettes'
import { IconSizes, Spacing } from '#/design/tokens'
import {
  type EventSection,
  eventSections,
  eventTimes,
  PLAIN_DATE,
  UPCOMING,
  WEEKDAY_DATE,
} from '#/leads/events/eventTimes'
import type { TalluxCalendarEvent } from '#/leads/events/records'
import { useTalluxEvents } from '#/leads/events/useTalluxEvents'

/** The recruiter's events of the recruiting system. */
export function TalluxEventsPage() {
  const query = useTalluxEvents()
  const load = queryLoad(query)
  // The message for no events and the list exclude each other: an empty array mounts no list, so
  // its note and section headers don't appear around the message either.
  return (
    <View style={styles.page}>
      <LoadState load={load} what="events" empty={<NoEvents />} />
      {query.data?.length ? <EventList events={query.data} load={load} /> : null}
    </View>
  )
}

TalluxEventsPage.navigationOptions = { palette: LightPalette }

const NoEvents = () => (
  <View style={styles.message}>
    <Heading>No Events Scheduled</Heading>
    <Text style={styles.centered}>
      Create an event in TALLUX to view your upcoming events in Vantor.
    </Text>
  </View>
)

/**
 * Expects at least one event, which the page checks before mounting it. A section can still be
 * empty, for example when all events are over.
 */
function EventList({ events, load }: { events: readonly TalluxCalendarEvent[]; load: Load }) {
  const dispatch = useDispatch()
  // The sections are worked out from this time in each render rather than stored, so they follow
  // the clock as well as the data.
  const now = useNow()
  return (
    <PrimarySectionList
      level={0}
      accessibilityLabel="Events Section List"
      sections={eventSections(events, now)}
      keyExtractor={({ eventId }) => eventId}
      stickySectionHeadersEnabled={false}
      ListHeaderComponent={
        <Text accessibilityLabel="Events Banner" scale="s" tone="subtle" style={styles.banner}>
          Please Note: Events may take up to 24 hours to appear in Vantor after being created in
          TALLUX.
        </Text>
      }
      renderSectionHeader={({ section }) => <SectionTop section={section} />}
      renderItem={({ item, section }) => (
        <>
          <TalluxEventRow
            event={item}
            isUpcoming={section.title === UPCOMING}
            onPress={() => dispatch(navigate(NAV_ROUTES.TALLUX_EVENT_DETAILS, { event: item }))}
          />
          <ListItemDivider />
        </>
      )}
      refreshControl={<ThemedRefreshControl {...useRefresh(load)} />}
    />
  )
}

/**
 * The message for an empty section is part of its header, because a section list renders no items
 * for a section without data but still renders its header. Only the upcoming section adds the hint
 * on how to create an event.
 */
function SectionTop({ section: { title, data } }: { section: EventSection }) {
  const isUpcoming = title === UPCOMING
  return (
    <>
      <SectionHeader scale="m">{title}</SectionHeader>
      {data.length ? null : (
        <View style={styles.emptySection}>
          <Text weight="heading">
            {isUpcoming ? 'No Upcoming Events' : 'No Past Events to Display'}
          </Text>
          {isUpcoming ? (
            <Text scale="s" style={styles.centered}>
              To create a new event, visit your TALLUX calendar.
            </Text>
          ) : null}
        </View>
      )}
    </>
  )
}

type TalluxEventRowProps = {
  event: TalluxCalendarEvent
  /**
   * Taken from the section the row stands in, not worked out again from the clock, so the style of
   * a row agrees with the header above it.
   */
  isUpcoming: boolean
  onPress: () => void
}

function TalluxEventRow({ event, isUpcoming, onPress }: TalluxEventRowProps) {
  // Upcoming events get the format with the weekday and the others the plain one. The row passes
  // the current time as well, as eventTimes needs it next to the event.
  const times = eventTimes(event, useNow(), isUpcoming ? WEEKDAY_DATE : PLAIN_DATE)
  // An event without usable times still gets a row. One titled "Job Fair" then shows "N/A" above
  // its title, and its accessibility value is "Job Fair, N/A".
  const line = times ? `${times.date} • ${times.time}` : 'N/A'
  return (
    <Touchable
      accessibilityLabel="Event Row"
      accessibilityValue={{ text: `${event.title}, ${line}` }}
      underlayColor={LightPalette.background.highlight}
      style={styles.row}
      onPress={onPress}
    >
      <View style={styles.texts}>
        <Text scale="s" weight="bold" tone={isUpcoming ? 'action' : 'default'}>
          {line}
        </Text>
        <Text weight="heading" scale="l" tone="contrast">
          {event.title}
        </Text>
        {event.address ? <Text scale="s">{event.address}</Text> : null}
      </View>
      <AngleRight size={IconSizes.m} tone="nonessential" />
    </Touchable>
  )
}

/**
 * Takes its colours from the callback's argument, unlike the styles below, which are bound to
 * LightPalette when the module loads.
 */
const SectionHeader = styled(Heading, ({ background }) => ({
  paddingHorizontal: Spacing.m,
  paddingVertical: Spacing.s,
  borderBottomWidth: 1,
  borderBottomColor: background.level2,
  backgroundColor: background.level1,
}))

/**
 * In a row, "texts" takes the space beside the arrow, so long titles wrap and the arrow keeps its
 * place at the right edge. "message" fills the page to centre its text, while "emptySection" is
 * only as high as its content, because the other section may follow it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: LightPalette.background.level0 },
  message: {
    flex: 1,
    justifyContent: 'center',
    alignItems: 'center',
    gap: Spacing.m,
    padding: Spacing.l,
  },
  centered: { textAlign: 'center' },
  banner: { padding: Spacing.m },
  emptySection: { alignItems: 'center', gap: Spacing.xs, padding: Spacing.l },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s, padding: Spacing.m },
  texts: { flex: 1, gap: Spacing.xs },
})
