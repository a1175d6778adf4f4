import { shuffle } from '#/core/utils/shuffle'
import type { PointOfInterest } from '#/home/poi/records'

const MAX_OTHERS = 2

/** Up to two random others, no two of the same name. */
export function otherPoints(points: readonly PointOfInterest[], shown: PointOfInterest) {
  const others = new Map(points.map((point) => [point.name, point]))
  others.delete(shown.name)
  return shuffle([...others.values()]).slice(0, MAX_OTHERS)
}
