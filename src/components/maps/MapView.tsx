import { useEffect, useRef, useState } from 'react'
import type { ViewProps } from 'react-native'
import SystemMapView, { Marker } from 'react-native-maps'
import { PIN_SIZE, Pin } from '#/components/maps/Pin'
import type { MapMarker, Region } from '#/components/maps/records'

export interface MapViewProps extends Pick<ViewProps, 'style' | 'testID' | 'accessibilityLabel'> {
  /** Another object than before moves the view; until then the user may move it freely. */
  region: Region
  markers: readonly MapMarker[]
  markerPressed?: (marker: MapMarker) => void
  /** Shows the region only: no panning and no zooming. */
  isFixed?: boolean
}

const MOVE_MS = 500

/** The system's map: Apple's on iOS, Google's on Android, which needs `androidMapsApiKey`. */
export function MapView({
  region,
  markers,
  markerPressed,
  isFixed = false,
  ...view
}: MapViewProps) {
  const map = useRef<SystemMapView>(null)
  const [initialRegion] = useState(region)
  const [isReady, setReady] = useState(false)

  useEffect(() => {
    if (isReady && region !== initialRegion) map.current?.animateToRegion(region, MOVE_MS)
  }, [isReady, region, initialRegion])

  return (
    <SystemMapView
      {...view}
      ref={map}
      initialRegion={initialRegion}
      onMapReady={() => setReady(true)}
      userInterfaceStyle="light"
      scrollEnabled={!isFixed}
      zoomEnabled={!isFixed}
      rotateEnabled={!isFixed}
      pitchEnabled={!isFixed}
      toolbarEnabled={false}
    >
      {markers.map((marker) => (
        <Marker
          // Events that recur may share their slug.
          key={`${marker.key} ${marker.pinLabel}`}
          coordinate={marker.coordinate}
          title={marker.title}
          description={marker.description}
          // The tip marks the place: Google's map takes the first, Apple's the second.
          anchor={{ x: 0.5, y: 1 }}
          centerOffset={{ x: 0, y: -PIN_SIZE / 2 }}
          tracksViewChanges={false}
          onPress={() => markerPressed?.(marker)}
        >
          <Pin label={marker.pinLabel} />
        </Marker>
      ))}
    </SystemMapView>
  )
}
