import type { Slices } from '#/core/store/rootReducer'

export const trainingSlices = {
  // Nothing here is built yet.
} satisfies Partial<Slices>
