import { Record, type RecordOf } from 'immutable'
import { slice } from '#/core/store/slice'
import type { FitnessPlan } from '#/fitness/plans/records'
import { fitnessPlanActions } from '#/fitness/plans/requests'

export type FitnessPlanState = RecordOf<{ fitnessPlans: readonly FitnessPlan[] }>

declare module '#/core/store/state' {
  interface RootState {
    fitnessPlanStore: FitnessPlanState
  }
}

export const FitnessPlanState = Record<{ fitnessPlans: readonly FitnessPlan[] }>({
  fitnessPlans: [],
})

export const fitnessPlanStore = slice(FitnessPlanState(), (on) => {
  on(fitnessPlanActions.GET_FITNESS_PLANS, (state, plans) => state.set('fitnessPlans', plans))
})
