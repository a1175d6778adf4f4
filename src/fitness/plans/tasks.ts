/*
 * Fetches the fitness plans, events and card subcategories from the CMS one after the other and
 * joins them into complete plans for the store. The saga passes every outline to joinPlan together
 * with both full lists, so the join itself picks out what belongs to a plan. A plan leaves it with
 * weeks that hold their events, or with cards that hold their subcategories and exercises.
 */
import { put } from 'typed-redux-saga'
import { CmsService } from '#/core/cms/CmsService'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import {
  type FitnessEvent,
  type FitnessPlan,
  fitnessPlanActions,
  hasWeeks,
  type PlanOutline,
  type WorkoutCardExercise,
  type WorkoutCardSubcategory,
} from '#/fitness/plans/slice'

const getFitnessPlans = new AsyncSaga(
  fitnessPlanActions.GET_FITNESS_PLANS,
  function* (): SagaGenerator {
    const { data: plans } = yield* CmsService.getFitnessPlans()
    const { data: events } = yield* CmsService.getFitnessEvents()
    const { data: subcategories } = yield* CmsService.getWorkoutCardSubcategories()
    yield* put(getFitnessPlans.success(plans.map((plan) => joinPlan(plan, events, subcategories))))
  },
).catchWith('Error getting Fitness Plans')

/**
 * Weeks take precedence over cards. Events find their week by the second word of the two titles,
 * compared as text, so "Week 3" and "Week 3 Strength" match through "3". A week without events
 * gets an empty list.
 */
export function joinPlan(
  { fitnessWeeks, workoutCards, ...plan }: PlanOutline,
  events: readonly FitnessEvent[],
  subcategories: readonly WorkoutCardSubcategory[],
): FitnessPlan {
  if (fitnessWeeks && hasWeeks({ ...plan, fitnessWeeks }))
    return {
      ...plan,
      fitnessWeeks: fitnessWeeks.map(({ title }) => ({
        title,
        fitnessEvents: events.filter(
          ({ fitnessWeek }) => weekNumber(fitnessWeek.title) === weekNumber(title),
        ),
      })),
    }
  // Thrown while the plans are being mapped, so one such plan keeps the whole list from reaching
  // the store.
  if (!workoutCards) throw new Error(`The plan ${plan.title} has neither weeks nor cards`)
  return {
    ...plan,
    workoutCards: workoutCards.map((card) => ({
      ...card,
      workoutCardSubcategories: subcategories
        .filter(({ workoutCard }) => workoutCard?.id === card.id)
        .map((subcategory) => ({
          ...subcategory,
          workoutCardExercises: subcategory.workoutCardExercises.flatMap(eachSet),
        })),
    })),
  }
}

/** "3" for "Week 3". */
const weekNumber = (title: string) => title.split(' ')[1]

/** An exercise of several sets is ticked off set by set. */
function eachSet(exercise: WorkoutCardExercise): WorkoutCardExercise[] {
  // With 3 sets, the id 7 becomes "7Set1", "7Set2" and "7Set3". The suffix depends on the position
  // alone, so another load yields the same ids. Missing sets, 0 or 1 leave the exercise and its id
  // as they are.
  const { sets } = exercise
  if (!sets || sets <= 1) return [exercise]
  return Array.from({ length: sets }, (_, index) => ({
    ...exercise,
    id: `${exercise.id}Set${index + 1}`,
    slug: `${exercise.slug}Set${index + 1}`,
    name: `${exercise.name} - Set ${index + 1}`,
  }))
}

export function* fitnessPlanSagas(): SagaGenerator {
  yield* latestRequest(getFitnessPlans)
}
