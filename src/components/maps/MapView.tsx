import { NavigationContext } from '@react-navigation/core'
import {
  type RefObject,
  use,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react'
import { Platform, type ViewProps } from 'react-native'
import SystemMapView, { type Camera, Marker } from 'react-native-maps'
import { PIN_SIZE, Pin } from '#/components/maps/Pin'
import type { MapMarker, Region } from '#/components/maps/records'
import { NavigationService } from '#/core/navigation/NavigationService'
import { MODAL_ROUTES } from '#/core/navigation/routes'

export interface MapViewProps extends Pick<ViewProps, 'style' | 'testID' | 'accessibilityLabel'> {
  /** Another object than before moves the view; until then the user may move it freely. */
  region: Region
  markers: readonly MapMarker[]
  markerPressed?: (marker: MapMarker) => void
  /** Shows the region only: no panning and no zooming. */
  isFixed?: boolean
}

/** The region that was shown when the page was left, and where the user had moved the map since. */
interface LeftView {
  region: Region
  camera: Camera
}

const MOVE_MS = 500

/** Longer than the transition to another page, which still shows the map. */
const LEAVE_MS = 500

/** The system's map: Apple's on iOS, Google's on Android, which needs `androidMapsApiKey`. */
export function MapView(props: MapViewProps) {
  const { region } = props
  const map = useRef<SystemMapView>(null)
  const [left, setLeft] = useState<LeftView>()
  const isDrawn = useIsDrawn(async () => {
    // Fails before the map is ready.
    const camera = await map.current?.getCamera().catch(() => undefined)
    if (camera) setLeft({ region, camera })
  })
  return isDrawn ? <DrawnMap {...props} map={map} left={left} /> : null
}

/**
 * On Android, a map whose page was covered creates a second Google map on return, and never frees the first. So it
 * is unmounted while the user is on another page; a modal leaves it in view. It is first mounted with its page in
 * view: in a hidden tab it would have no height, and show the wrong area.
 */
function useIsDrawn(beforeRemoval: () => Promise<void>) {
  const screen = use(NavigationContext)
  const place = useSyncExternalStore(watchScreens, () => {
    if (Platform.OS !== 'android' || screen?.isFocused() !== false) return 'in front'
    return isModalOpen() ? 'behind a modal' : 'away'
  })
  const [isDrawn, setIsDrawn] = useState(place === 'in front')
  if (place === 'in front' && !isDrawn) setIsDrawn(true)

  const remove = useEffectEvent(async () => {
    await beforeRemoval()
    setIsDrawn(false)
  })
  useEffect(() => {
    if (place !== 'away') return
    const timer = setTimeout(() => remove(), LEAVE_MS)
    return () => clearTimeout(timer)
  }, [place])
  return isDrawn
}

const watchScreens = (onChange: () => void) =>
  NavigationService.navigationRef.addListener('state', onChange)

const isModalOpen = () => {
  const name = NavigationService.getCurrentRoute()?.name
  return Object.values<string>(MODAL_ROUTES).some((modal) => modal === name)
}

type DrawnMapProps = MapViewProps & { map: RefObject<SystemMapView | null>; left?: LeftView }

function DrawnMap({
  map,
  left,
  region,
  markers,
  markerPressed,
  isFixed = false,
  ...view
}: DrawnMapProps) {
  const [{ region: initialRegion, camera }] = useState({ region, ...left })
  const [isReady, setReady] = useState(false)

  useEffect(() => {
    if (isReady && region !== initialRegion) map.current?.animateToRegion(region, MOVE_MS)
  }, [map, isReady, region, initialRegion])

  return (
    <SystemMapView
      {...view}
      ref={map}
      // Android prefers the region when it gets both.
      initialRegion={camera ? undefined : initialRegion}
      initialCamera={camera}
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
