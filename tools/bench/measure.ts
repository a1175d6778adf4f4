/** One row of the benchmark: a figure of the app, beside the least it could be where there is one. */
export interface Figure {
  name: string
  /** Empty for a plain number. */
  unit: 'ms' | 'kB' | 'frames' | ''
  app: number
  floor?: number
  /** At most so many times the floor; without a floor, at most so much. */
  goal?: number
}

/** Measures one thing, the app and its floor in the same run, and gives one row or several. */
export type Measure = () => Promise<Figure[]>

export const FLOOR_APP = 'tools/bench/FloorApp.tsx'

export function median(values: number[]): number {
  const sorted = values.toSorted((a, b) => a - b)
  const middle = sorted.length / 2
  const low = sorted[Math.ceil(middle) - 1] ?? Number.NaN
  const high = sorted[Math.floor(middle)] ?? low
  return (low + high) / 2
}
