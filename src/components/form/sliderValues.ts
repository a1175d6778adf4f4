/** From the lowest to the highest value that can be chosen. */
export type SliderScale = { minimumValue: number; maximumValue: number; step: number }

/** The thumb that a finger takes: the nearest, or of two on one spot the one that can follow it. */
export function nearestThumb(values: readonly number[], at: number, movement: number): number {
  const distances = values.map((value) => Math.abs(value - at))
  const least = Math.min(...distances)
  return movement > 0 ? distances.lastIndexOf(least) : distances.indexOf(least)
}

/** Moves one thumb to the step nearest to `to`, but never past its neighbour. */
export function moveThumb(
  values: readonly number[],
  thumb: number,
  to: number,
  { minimumValue, maximumValue, step }: SliderScale,
): number[] {
  const lowest = values[thumb - 1] ?? minimumValue
  const highest = values[thumb + 1] ?? maximumValue
  const onStep = minimumValue + Math.round((to - minimumValue) / step) * step
  const moved = Math.min(highest, Math.max(lowest, onStep))
  return values.map((value, index) => (index === thumb ? moved : value))
}

/** Where a key moves a thumb, or nothing when the key does something else. */
export function valueAfterKey(
  key: string,
  value: number,
  { minimumValue, maximumValue, step }: SliderScale,
): number | undefined {
  const page = Math.max(step, (maximumValue - minimumValue) / 10)
  const moves: Record<string, number> = {
    ArrowRight: value + step,
    ArrowUp: value + step,
    ArrowLeft: value - step,
    ArrowDown: value - step,
    PageUp: value + page,
    PageDown: value - page,
    Home: minimumValue,
    End: maximumValue,
  }
  return moves[key]
}
