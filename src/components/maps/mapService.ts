import type { Coordinate, Region } from '#/components/maps/records'

interface Range {
  min: number
  max: number
  delta: number
  center: number
}

interface Bounds {
  latitude: Range
  longitude: Range
}

/** In miles, as are all distances here. */
const EARTH_RADIUS = 3960
const DEGREES_TO_RADIANS = Math.PI / 180
const RADIANS_TO_DEGREES = 180 / Math.PI

/** The view around places that have no extent of their own. */
const MIN_DISTANCE = 50

function rangeOf(values: number[]): Range {
  const min = Math.min(...values)
  const max = Math.max(...values)
  return { min, max, delta: max - min, center: (min + max) / 2 }
}

export const MapService = {
  EARTH_RADIUS,
  DEGREES_TO_RADIANS,
  RADIANS_TO_DEGREES,

  /** How many degrees a distance spans at a place, or null when a number is missing. */
  calculateDeltas({
    latitude,
    longitude,
    distance,
  }: Partial<Coordinate & { distance: number }>): Coordinate | null {
    if (![latitude, longitude, distance].every((each) => typeof each === 'number')) return null
    const delta = (Number(distance) / EARTH_RADIUS) * RADIANS_TO_DEGREES
    const parallel = Math.cos(Number(latitude) * DEGREES_TO_RADIANS)
    return { latitude: delta, longitude: delta / parallel }
  },

  /** The great-circle distance, by the haversine formula. */
  calculateDistance(a: Coordinate, b: Coordinate): number {
    const sinOfHalf = (from: number, to: number) =>
      Math.sin(((to - from) * DEGREES_TO_RADIANS) / 2) ** 2
    const h =
      sinOfHalf(a.latitude, b.latitude) +
      Math.cos(a.latitude * DEGREES_TO_RADIANS) *
        Math.cos(b.latitude * DEGREES_TO_RADIANS) *
        sinOfHalf(a.longitude, b.longitude)
    return EARTH_RADIUS * 2 * Math.atan2(Math.sqrt(h), Math.sqrt(1 - h))
  },

  getBounds(coordinates: readonly Coordinate[]): Bounds | false {
    if (coordinates.length === 0) return false
    return {
      latitude: rangeOf(coordinates.map(({ latitude }) => latitude)),
      longitude: rangeOf(coordinates.map(({ longitude }) => longitude)),
    }
  },
}

/** Apple's map ends the app when a span is larger than 180 and 360 degrees, or negative. */
const MAX_SPANS = { latitude: 179, longitude: 359 }

/** Places whose latitude and longitude were swapped can lie beyond the poles. */
const toLatitude = (degrees: number) => Math.max(-90, Math.min(degrees, 90))

/** The region that shows these bounds with room around them, a little above the middle. */
export function boundsToRegion({ latitude, longitude }: Bounds, buffer: number): Region {
  const center = { latitude: toLatitude(latitude.center), longitude: longitude.center }
  const isFlat = latitude.delta === 0 || longitude.delta === 0
  const around = isFlat && MapService.calculateDeltas({ ...center, distance: MIN_DISTANCE })
  const spans = around || { latitude: latitude.delta, longitude: longitude.delta }
  return {
    latitude: toLatitude(center.latitude + 0.1 * spans.latitude),
    longitude: center.longitude,
    latitudeDelta: Math.min(spans.latitude * buffer, MAX_SPANS.latitude),
    longitudeDelta: Math.min(spans.longitude * buffer, MAX_SPANS.longitude),
  }
}
