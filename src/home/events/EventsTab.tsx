import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Heading } from '#/components/base/Heading'
import { EmptyResults } from '#/components/lists/EmptyResults'
import { LoadState } from '#/components/lists/LoadState'
import { listContentStyles } from '#/components/lists/listParts'
import { MapItem } from '#/components/lists/MapItem'
import { PrimaryFlatList } from '#/components/lists/PrimaryFlatList'
import { useScrollToRow } from '#/components/lists/useScrollToRow'
import { Map } from '#/components/maps/Map'
import { type MapMarker, PinTypes } from '#/components/maps/records'
import { ContentPanel, PanelTypes } from '#/components/panels/ContentPanel'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { useNow } from '#/core/useNow'
import { FindEvents } from '#/design/icons/FindEvents'
import { LightPalette } from '#/design/palettes'
import { formatEventDay } from '#/home/events/dates'
import { eventComponentOf } from '#/home/events/eventComponents'
import { selectEventMarkers, selectEvents } from '#/home/events/foundEvents'
import { PlaceLabel } from '#/home/events/PlaceLabel'
import { type EventRecord, eventActions } from '#/home/events/requests'
import { LoadingMore } from '#/home/search/LoadingMore'
import { VNA_TYPES } from '#/home/search/records'
import { searchActions } from '#/home/search/requests'
import { useSearchResults } from '#/home/search/useSearchResults'

const repeatSearch = request(
  searchActions.SEARCH,
  { type: VNA_TYPES.EVENT, repeats: true },
  noLoadingOverlay,
)

/** The events that the home page's search finds, on a map and in a list with the same letters. */
export function EventsTab() {
  const events = useSelector(selectEvents)
  const markers = useSelector(selectEventMarkers)
  const found = useSearchResults(VNA_TYPES.EVENT, { isAlwaysShown: true })
  // Behind the search's own hooks: after a failure without a network both load again, and the later one counts.
  useLoad(true, repeatSearch, { refresh: 'onNewDay' })
  const { scrollToRow, list } = useScrollToRow<EventRecord>()

  function markerPressed({ key, type }: MapMarker) {
    if (type !== PinTypes.USER) scrollToRow(events.findIndex(({ slug }) => slug === key))
  }
  return (
    <View style={{ flex: 1 }}>
      {markers.length > 0 && <Map markers={markers} markerPressed={markerPressed} />}
      <ContentPanel type={PanelTypes.SUB_PANEL}>
        {events.length > 0 ? (
          <PrimaryFlatList
            {...found.list}
            {...list}
            key={found.searchKey}
            level={0}
            contentContainerStyle={listContentStyles(LightPalette)}
            data={events}
            keyExtractor={({ searchId }, index) => searchId ?? String(index)}
            renderItem={({ item, index }) => <EventRow event={item} index={index} />}
            ListFooterComponent={<LoadingMore isLoading={found.isLoadingMore} />}
          />
        ) : (
          <LoadState
            load={found.load}
            what="events"
            empty={
              <EmptyResults
                icon={<FindEvents size={140} />}
                header="No Events"
                subHeader="No events were found matching your criteria"
              />
            }
          />
        )}
      </ContentPanel>
    </View>
  )
}

function EventRow({ event, index }: { event: EventRecord; index: number }) {
  const dispatch = useDispatch()
  const { name = '', locationName = '', component } = event
  const day = formatEventDay(event, useNow())
  const { label } = eventComponentOf(component)
  return (
    <MapItem
      accessibilityLabel={`${label} Event, ${name}, ${day}, ${locationName}`}
      accessibilityHint="Double tap to view event details"
      mapItemAvatar={<PlaceLabel place={event} index={index} />}
      onPress={() => dispatch(request(eventActions.SELECT_EVENT, event))}
    >
      <Heading scale="m" tone="default">
        {name}
      </Heading>
      <Heading type="secondary" scale="s">
        {day}
      </Heading>
      <Heading type="secondary" scale="s">
        {locationName}
      </Heading>
    </MapItem>
  )
}
