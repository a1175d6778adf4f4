import type { Slices } from '#/core/store/rootReducer'
import { event } from '#/home/events/slice'

export const homeSlices = {
  event,
} satisfies Partial<Slices>
