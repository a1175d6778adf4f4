import type { Slices } from '#/core/store/rootReducer'

export const qrCodeSlices = {
  // Nothing here is built yet.
} satisfies Partial<Slices>
