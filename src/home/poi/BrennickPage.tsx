/*
 * Loads the points of interest into the store and reads them back through two selectors, one for
 * the rows of the list and one for the markers of the map. A press on a marker scrolls the list to
 * the matching row, while a press on a row dispatches `SELECT_POI`, whose saga opens the page of
 * that point. Until the points are loaded, `LoadState` takes the place of the list.
 */
import { StyleSheet, View } from 'react-native'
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
import { Alert } from '#/design/icons/Alert'
import { LightPalette } from '#/design/palettes'
import { PlaceLabel } from '#/home/events/PlaceLabel'
import type { PointOfInterest } from '#/home/poi/records'
import { brennickActions } from '#/home/poi/requests'
import { poiSelector, selectPoiMarkers } from '#/home/poi/selectors'

/** What there is to see on the training base, on a map and in a list with the same letters. */
export function BrennickPage() {
  // Holds only points with coordinates, so a point without them is missing from the list as well
  // as from the map.
  const points = useSelector(poiSelector)
  // Made from the same filtered list in the same order: the third marker and the third row both
  // have index 2, which keeps their letters equal.
  const markers = useSelector(selectPoiMarkers)
  const load = useLoad(points, request(brennickActions.FETCH_BRENNICK_POI, {}, noLoadingOverlay))
  const { scrollToRow, list } = useScrollToRow<PointOfInterest>()

  function markerPressed({ key, type }: MapMarker) {
    // Marker keys are ids turned into strings, so the ids are converted before they are compared.
    // The pin of the user stands for no point and has no row to scroll to.
    if (type !== PinTypes.USER) scrollToRow(points.findIndex(({ id }) => String(id) === key))
  }
  return (
    <View style={styles.page}>
      {markers.length > 0 && <Map markers={markers} markerPressed={markerPressed} />}
      <ContentPanel type={PanelTypes.SUB_PANEL}>
        {load.state === 'loaded' ? (
          <PrimaryFlatList
            {...list}
            level={0}
            contentContainerStyle={listContentStyles(LightPalette)}
            data={points}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item, index }) => <PointRow point={item} index={index} />}
          />
        ) : (
          <LoadState
            load={load}
            what="points of interest"
            loading={<EmptyResults header="Loading Points of Interest..." />}
            empty={
              <EmptyResults
                icon={<Alert size={140} />}
                header="No Points of Interest"
                subHeader="Please try again later"
              />
            }
          />
        )}
      </ContentPanel>
    </View>
  )
}

BrennickPage.navigationOptions = {
  title: 'Brennick Valdren Base | Marrowford, Veldris, USA',
}

/**
 * `index` must be the position in the filtered list, or the label would differ from the pin on the
 * map. The spoken text leaves out an empty part: a point with the name "Gate" and no description
 * reads "Gate", without a trailing comma.
 */
function PointRow({ point, index }: { point: PointOfInterest; index: number }) {
  const dispatch = useDispatch()
  return (
    <MapItem
      accessibilityLabel={[point.name, point.description].filter(Boolean).join(', ')}
      mapItemAvatar={<PlaceLabel place={point} index={index} />}
      onPress={() => dispatch(request(brennickActions.SELECT_POI, point))}
    >
      <Heading scale="m" tone="default">
        {point.name}
      </Heading>
      <Heading type="secondary" scale="s" numberOfLines={2}>
        {point.description}
      </Heading>
    </MapItem>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
