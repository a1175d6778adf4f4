import type { Slices } from '#/core/store/rootReducer'

export const fitnessSlices = {
  // Nothing here is built yet.
} satisfies Partial<Slices>
