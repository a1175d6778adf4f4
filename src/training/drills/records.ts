export interface DrillStep {
  /** May hold character references. */
  label: string
  description: string
  /** A moving picture of this step alone. */
  image: number
}

/** A movement, or a position. */
export interface Drill {
  image: number
  imageLabel: string
  steps: readonly DrillStep[]
}
