import type { Slices } from '#/core/store/rootReducer'
import { otherLinks } from '#/training/otherLinks/slice'
import { awaitingTraining } from '#/training/slice'

export const trainingSlices = {
  awaitingTraining,
  otherLinks,
} satisfies Partial<Slices>
