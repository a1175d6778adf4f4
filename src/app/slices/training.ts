import type { Slices } from '#/core/store/rootReducer'
import { otherLinks } from '#/training/otherLinks/slice'

export const trainingSlices = {
  otherLinks,
} satisfies Partial<Slices>
