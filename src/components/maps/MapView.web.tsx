/*
 * Draws the map in browsers: Leaflet owns the map and its pins, React what is drawn inside each
 * pin. One effect creates the map in the `section` and puts it into state, after which the markers
 * render and attach themselves to it. A region is shown through `showRegion`, called at creation,
 * on a change of size and after each render. `shownRegion` remembers which object was fitted last,
 * so that repeated calls leave the user's own moves alone.
 */
import {
  map as createMap,
  marker as createMarker,
  divIcon,
  type Map as LeafletMap,
  latLngBounds,
  popup,
  tileLayer,
} from 'leaflet'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { createPortal } from 'react-dom'
import { StyleSheet, View } from 'react-native'
import { browserMapStyles } from '#/components/maps/browserMapStyles'
import type { MapViewProps } from '#/components/maps/MapView'
import { PIN_SIZE, Pin } from '#/components/maps/Pin'
import type { MapMarker, Region } from '#/components/maps/records'
import { mapTilesUrl } from '#/core/config/config'
import { Spacing } from '#/design/tokens'

const MOVE_SECONDS = 0.5
const MAX_ZOOM = 18

/**
 * The deltas are full spans: latitude 50 with a delta of 2 reaches from 49 to 51.
 */
const boundsOf = ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region) =>
  latLngBounds(
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  )

const isMotionReduced = () => matchMedia('(prefers-reduced-motion: reduce)').matches

export function MapView({
  region,
  markers,
  markerPressed,
  isFixed = false,
  accessibilityLabel,
  ...view
}: MapViewProps) {
  const frame = useRef<HTMLElement>(null)
  const shownRegion = useRef<Region>(undefined)
  const [map, setMap] = useState<LeafletMap>()

  const showRegion = useEffectEvent((map: LeafletMap, isAnimated: boolean) => {
    // A map in a hidden tab or behind another page has no size, and can't fit anything into it.
    if (region === shownRegion.current || map.getSize().y === 0) return
    // Set only once the map has a size: a region refused before that stays pending for the next
    // resize or render.
    shownRegion.current = region
    if (isAnimated && !isMotionReduced())
      map.flyToBounds(boundsOf(region), { duration: MOVE_SECONDS })
    else map.fitBounds(boundsOf(region), { animate: false })
  })

  // The options are given to Leaflet when the map is created, so another `isFixed` means another
  // map.
  useEffect(() => {
    const element = frame.current
    if (!element) return
    const map = createMap(element, {
      attributionControl: false,
      zoomControl: !isFixed,
      dragging: !isFixed,
      keyboard: !isFixed,
      scrollWheelZoom: !isFixed,
      doubleClickZoom: !isFixed,
      touchZoom: !isFixed,
      boxZoom: false,
      // Whole steps would show up to four times the requested area.
      zoomSnap: 0,
      maxZoom: MAX_ZOOM,
    })
    // Markers can only be added to a map that shows something.
    map.setView([0, 0], 0)
    showRegion(map, false)
    tileLayer(mapTilesUrl).addTo(map)
    let isMoving = false
    map.on('movestart moveend', ({ type }) => {
      isMoving = type === 'movestart'
    })
    const sizes = new ResizeObserver(() => {
      // A move that ends while the map is hidden puts its centre into the corner.
      if (isMoving) shownRegion.current = undefined
      // Leaflet caches its size, so this has to come before `showRegion` asks for it.
      map.invalidateSize({ pan: false })
      showRegion(map, false)
    })
    sizes.observe(element)
    setMap(map)
    return () => {
      sizes.disconnect()
      map.remove()
      // Otherwise the next map would take the same region for shown already, and stay at zoom 0.
      shownRegion.current = undefined
    }
  }, [isFixed])

  useEffect(() => {
    if (map) showRegion(map, true)
  })

  return (
    <View {...view}>
      <style href="map" precedence="default">
        {browserMapStyles}
      </style>
      <section ref={frame} aria-label={accessibilityLabel} style={styles.frame} />
      {map &&
        markers.map((each) => (
          <Marker
            key={`${each.key} ${each.pinLabel}`}
            map={map}
            marker={each}
            onPress={() => markerPressed?.(each)}
          />
        ))}
    </View>
  )
}

interface MarkerProps {
  map: LeafletMap
  marker: MapMarker
  onPress: () => void
}

function Marker({ map, marker, onPress }: MarkerProps) {
  const { title, description, pinLabel } = marker
  const { latitude, longitude } = marker.coordinate
  // One element for the marker's whole life: Leaflet places it in the pin, and the portal updates
  // the label there without a new pin.
  const [element] = useState(() => document.createElement('div'))
  // The parent passes a new `onPress` on each render. Read through the ref, it doesn't make the
  // effect below rebuild the pin.
  const press = useRef(onPress)
  useEffect(() => {
    press.current = onPress
  })

  useEffect(() => {
    const icon = divIcon({
      className: '',
      html: element,
      iconSize: [PIN_SIZE, PIN_SIZE],
      iconAnchor: [PIN_SIZE / 2, PIN_SIZE],
    })
    const open = () => {
      // The pin's tip stands on the place, so the callout is raised by the pin's height and a gap.
      popup({ offset: [0, -PIN_SIZE - Spacing.xs] })
        .setLatLng([latitude, longitude])
        .setContent(calloutOf(title, description))
        .openOn(map)
      press.current()
    }
    const pin = createMarker([latitude, longitude], { icon }).on('click', open).addTo(map)
    const button = pin.getElement()
    button?.setAttribute('aria-label', [title, description].filter(Boolean).join(', '))
    button?.addEventListener('keydown', (event) => {
      if (event.key !== 'Enter' && event.key !== ' ') return
      // Keeps the space key from scrolling the page.
      event.preventDefault()
      open()
    })
    // `void` drops the marker that `remove` returns, as a cleanup must return nothing.
    return () => void pin.remove()
  }, [map, element, latitude, longitude, title, description])

  return createPortal(<Pin label={pinLabel} />, element)
}

/** An element and not a text, which the map would read as HTML. */
function calloutOf(title: string, description?: string): HTMLElement {
  const callout = document.createElement('div')
  const heading = callout.appendChild(document.createElement('strong'))
  heading.textContent = title
  if (description) callout.appendChild(document.createElement('div')).textContent = description
  return callout
}

const styles = StyleSheet.create({ frame: { width: '100%', height: '100%' } })
