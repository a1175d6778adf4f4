import * as keys from '#/core/cache/keys'
import { cachedNightly } from '#/core/cms/cached'
import { byLegacyId, cms, type Id, readContent } from '#/core/cms/content'
import { list, optional, record } from '#/core/http/schemas'

export const fitness = {
  getFitnessEvents: cachedNightly(
    list,
    keys.FITNESS_EVENTS_KEY,
    cms('fitness-events?populate=*', 'fitness-events'),
  ),
  getFitnessPlans: cachedNightly(
    list,
    keys.TRAINING_SCHEDULE_KEY,
    cms('fitness-plans?populate=*', 'fitness-plans'),
  ),
  getWorkoutCardSubcategories: cachedNightly(
    list,
    keys.WORKOUT_CARD_SUBCATEGORIES_KEY,
    cms('workout-card-subs?populate=*', 'workout-card-subcategories'),
  ),
  getFitnessPrograms: () =>
    readContent(
      list,
      cms(
        'fitness-programs?populate=routines&populate[1]=routines.exercises&populate[2]=image&populate[3]=pdf',
        'fitnessPrograms',
      ),
    ),
  getFitnessRoutine: (id: Id) =>
    readContent(
      record,
      cms(
        `${byLegacyId('fitness-routines', id)}?populate[0]=exercises&populate[1]=exercises.exerciseType`,
        byLegacyId('fitnessRoutines', id),
      ),
    ),
  getBeginnerWorkoutPdf: () =>
    readContent(
      optional(record),
      cms('beginner-fitness-plan-pdf?populate=*', 'beginner-fitness-plan-pdf'),
    ),
  getIftRequirements: () => readContent(list, cms('ifts', 'initialFitnessTests')),
}
