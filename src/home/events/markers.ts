import { pinLabel } from '#/components/maps/pinLabel'
import { type Coordinate, type MapMarker, PinTypes } from '#/components/maps/records'
import type { EventRecord } from '#/home/events/requests'

type Positioned = Pick<EventRecord, 'loc' | 'lat' | 'lng'>

/** The service sends a missing position as coordinates of 0. */
export function positionOf({ loc, lat, lng }: Positioned): Coordinate | undefined {
  const [longitude, latitude] = loc?.coordinates ?? []
  if (latitude !== undefined && longitude !== undefined) return { latitude, longitude }
  return lat && lng ? { latitude: lat, longitude: lng } : undefined
}

/** The map draws a pin anew when its marker is another object, and each page brings more events. */
const markers = new WeakMap<EventRecord, MapMarker>()

function markerOf(event: EventRecord, coordinate: Coordinate, index: number): MapMarker {
  const label = pinLabel(index)
  const held = markers.get(event)
  if (held?.pinLabel === label) return held
  const marker = {
    key: event.slug ?? index,
    coordinate,
    title: event.name ?? '',
    type: PinTypes.DEFAULT,
    pinLabel: label,
  }
  markers.set(event, marker)
  return marker
}

/** Events without a position keep their letter, which their rows in the list show too. */
export const eventMarkers = (events: readonly EventRecord[]): MapMarker[] =>
  events.flatMap((event, index) => {
    const coordinate = positionOf(event)
    return coordinate ? markerOf(event, coordinate, index) : []
  })
