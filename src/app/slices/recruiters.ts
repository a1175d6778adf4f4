import type { Slices } from '#/core/store/rootReducer'
import { connect } from '#/recruiters/connections/slice'

export const recruiterSlices = {
  connect,
} satisfies Partial<Slices>
