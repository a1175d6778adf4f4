import { useMemo } from 'react'
import { Dimensions, StyleSheet, View } from 'react-native'
import { LazyMapView, MapLoadingIndicator } from '#/components/maps/LazyMapView'
import type { MapViewProps } from '#/components/maps/MapView'
import { boundsToRegion, MapService } from '#/components/maps/mapService'
import type { MapMarker } from '#/components/maps/records'
import { DarkPalette } from '#/design/palettes'

type MapProps = Omit<Partial<MapViewProps>, 'region' | 'markerPressed'> & {
  markerPressed: (marker: MapMarker) => void
  /** How much more than the markers' own area is shown. */
  buffer?: number
  height?: number
}

const DEFAULT_BUFFER = 1.5
const DEFAULT_HEIGHT = Dimensions.get('window').height / 3

/** Places with lettered pins. Another list of markers moves the view to them. */
export function Map({
  markers,
  buffer = DEFAULT_BUFFER,
  height = DEFAULT_HEIGHT,
  ...view
}: MapProps) {
  // A new region moves the map, so it has to stay the same object while the markers do.
  const region = useMemo(() => {
    const bounds = MapService.getBounds(markers?.map(({ coordinate }) => coordinate) ?? [])
    return bounds && boundsToRegion(bounds, buffer || DEFAULT_BUFFER)
  }, [markers, buffer])

  return (
    <View style={[styles.wrapper, { height }]}>
      {region && markers ? (
        <LazyMapView
          accessibilityLabel="Map of Events"
          style={StyleSheet.absoluteFill}
          {...view}
          region={region}
          markers={markers}
        />
      ) : (
        <MapLoadingIndicator />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  // Dark in both palettes, or the light spinner could not be seen.
  wrapper: { justifyContent: 'center', backgroundColor: DarkPalette.background.level1 },
})
