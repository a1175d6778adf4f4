import { pinLabel } from '#/components/maps/pinLabel'
import { type Coordinate, type MapMarker, PinTypes } from '#/components/maps/records'
import type { EventRecord } from '#/home/events/records'

/** The service sends a missing position as coordinates of 0. */
function positionOf({ loc, lat, lng }: EventRecord): Coordinate | undefined {
  const [longitude, latitude] = loc?.coordinates ?? []
  if (latitude !== undefined && longitude !== undefined) return { latitude, longitude }
  return lat && lng ? { latitude: lat, longitude: lng } : undefined
}

/** Events without a position keep their letter, which their rows in the list show too. */
export const eventMarkers = (events: readonly EventRecord[]): MapMarker[] =>
  events.flatMap((event, index) => {
    const coordinate = positionOf(event)
    return coordinate
      ? {
          key: event.slug ?? index,
          coordinate,
          title: event.name ?? '',
          type: PinTypes.DEFAULT,
          pinLabel: pinLabel(index),
        }
      : []
  })
