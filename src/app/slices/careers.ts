import { careers } from '#/careers/slice'
import type { Slices } from '#/core/store/rootReducer'

export const careerSlices = {
  careers,
} satisfies Partial<Slices>
