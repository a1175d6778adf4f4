import type { Slices } from '#/core/store/rootReducer'
import { user } from '#/profile/slice'

export const profileSlices = {
  user,
} satisfies Partial<Slices>
