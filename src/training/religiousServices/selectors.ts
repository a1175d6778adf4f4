/*
 * Reads the two religious service fields directly from the state, so a result keeps its reference
 * until the field is replaced.
 */
import type { RootState } from '#/core/store/state'

export const selectReligiousServiceCategories = (state: RootState) =>
  state.religiousService.religiousServiceCategories
export const selectReligiousServiceInfo = (state: RootState) =>
  state.religiousService.religiousServiceInfo
