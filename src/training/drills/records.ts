export interface DrillStep {
  /** May contain HTML character references. */
  label: string
  description: string
  /** The animation of this step. */
  image: number
}

/** A movement, or a position. */
export interface Drill {
  image: number
  imageLabel: string
  steps: readonly DrillStep[]
}
