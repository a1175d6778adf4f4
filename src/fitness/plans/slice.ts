/*
 * Keeps the loaded fitness plans in the store, together with their types, the request that loads
 * them and the selector that reads them. A successful GET_FITNESS_PLANS passes its list to the
 * slice, and the page gets it through `selectFitnessPlans`.
 */
import { Record, type RecordOf } from 'immutable'
import type {
  fitnessEvent,
  fitnessPlan,
  workoutCardExercise,
  workoutCardSubcategory,
} from '#/core/cms/operations/fitness'
import { requestType } from '#/core/requests/requestType'
import { slice } from '#/core/store/slice'
import type { RootState } from '#/core/store/state'

export type FitnessEvent = ReturnType<typeof fitnessEvent>
export type WorkoutCardExercise = ReturnType<typeof workoutCardExercise>
export type WorkoutCardSubcategory = ReturnType<typeof workoutCardSubcategory>

/** A plan as the content service sends it, without the activities and routines. */
export type PlanOutline = ReturnType<typeof fitnessPlan>

interface FitnessWeek {
  title: string
  fitnessEvents: readonly FitnessEvent[]
}

export type WorkoutCard = NonNullable<PlanOutline['workoutCards']>[number] & {
  workoutCardSubcategories: readonly WorkoutCardSubcategory[]
}

/** Has either weeks or cards. */
export interface FitnessPlan extends Omit<PlanOutline, 'fitnessWeeks' | 'workoutCards'> {
  fitnessWeeks?: readonly FitnessWeek[]
  workoutCards?: readonly WorkoutCard[]
}

/**
 * Works on an outline as well as on a joined plan, since it looks only at the number of weeks:
 * `[]` and undefined both give false.
 */
export const hasWeeks = (plan: PlanOutline | FitnessPlan) => Boolean(plan.fitnessWeeks?.length)

export const fitnessPlanActions = {
  GET_FITNESS_PLANS: requestType<undefined, readonly FitnessPlan[]>('GET_FITNESS_PLANS_SAGA'),
}

export type FitnessPlanState = RecordOf<{ fitnessPlans: readonly FitnessPlan[] }>

declare module '#/core/store/state' {
  interface RootState {
    fitnessPlanStore: FitnessPlanState
  }
}

/**
 * The list is empty until the first load, so an empty list alone does not tell whether there are
 * no plans or none were loaded yet.
 */
export const FitnessPlanState = Record<{ fitnessPlans: readonly FitnessPlan[] }>({
  fitnessPlans: [],
})

export const fitnessPlanStore = slice(FitnessPlanState(), (on) => {
  // Replaces the whole list, so plans that are missing from a new answer disappear.
  on(fitnessPlanActions.GET_FITNESS_PLANS, (state, plans) => state.set('fitnessPlans', plans))
})

export const selectFitnessPlans = (state: RootState) => state.fitnessPlanStore.fitnessPlans
