import type { Slices } from '#/core/store/rootReducer'
import { flight } from '#/flights/slice'
import { bmt } from '#/flights/weeks/slice'

export const flightSlices = {
  bmt,
  flight,
} satisfies Partial<Slices>
