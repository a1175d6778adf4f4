/*
 * Reads the loaded fitness plans out of the store.
 */
import type { RootState } from '#/core/store/state'

export const selectFitnessPlans = (state: RootState) => state.fitnessPlanStore.fitnessPlans
