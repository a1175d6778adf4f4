import type { RootState } from '#/core/store/state'

export const selectRawBMTWeeks = (state: RootState) => state.bmt.BMTWeeks
