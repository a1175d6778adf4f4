import * as keys from '#/core/cache/keys'
import { cachedNightly } from '#/core/cms/cached'
import { byLegacyId, cms, type Id, readContent } from '#/core/cms/content'
import {
  all,
  flag,
  list,
  listOf,
  mapOf,
  nullable,
  number,
  oneOf,
  optional,
  recordOf,
  type Schema,
  text,
  textOrNumber,
  texts,
} from '#/core/http/schemas'

/** A list that is refused as a whole when an entry doesn't match: a plan with gaps would mislead. */
const completeListOf =
  <T>(entry: Schema<T>): Schema<T[]> =>
  (data) =>
    list(data).map(entry)

const media = nullable(recordOf({ url: text }))
const videoLinks = nullable(listOf(recordOf({ url: text }, { title: nullable(text) })))

/** Minutes, then seconds; the first that is set counts. */
const lengths = all(nullable(number), 'duration', 'timeLimit')

const workoutCard = recordOf({ id: textOrNumber, name: text, slug: text }, { image: media })

/** Has either weeks or cards. `routeSlug` "ift" opens the initial fitness test. */
export const fitnessPlan = recordOf(
  { id: textOrNumber },
  {
    ...all(nullable(text), 'title', 'difficulty', 'description', 'routeSlug'),
    image: media,
    /** Titled "Week 3". */
    fitnessWeeks: nullable(completeListOf(recordOf({ title: text }))),
    workoutCards: completeListOf(workoutCard),
  },
)

/** An activity of a week of the 14-week plan. */
export const fitnessEvent = recordOf(
  { title: text, fitnessWeek: recordOf({ title: text }) },
  { ...all(nullable(text), 'type', 'description', 'url'), ...lengths, videoLinks },
)

export const workoutCardExercise = recordOf(
  { id: textOrNumber, slug: text, name: text },
  {
    sets: nullable(number),
    reps: nullable(textOrNumber),
    /** By the number of the week. */
    repsByWeek: nullable(mapOf(recordOf({ reps: textOrNumber }))),
    isRepsEach: nullable(flag),
    ...all(nullable(text), 'exerciseType', 'description'),
    ...lengths,
    videoLinks,
    image: media,
  },
)

/** One routine of a workout card. */
export const workoutCardSubcategory = recordOf(
  {
    id: textOrNumber,
    name: text,
    slug: text,
    workoutCardExercises: completeListOf(workoutCardExercise),
  },
  { description: nullable(text), workoutCard: nullable(workoutCard) },
)

const fitnessExercise = recordOf(
  { id: textOrNumber, title: text },
  {
    numberOfReps: nullable(textOrNumber),
    exerciseType: nullable(recordOf({ iconType: text })),
    exerciseSubTitles: nullable(texts),
    timerType: nullable(text),
    ...all(nullable(number), 'durationInSeconds', 'postRestPeriodInSeconds'),
  },
)

/** One day of a program. */
export const fitnessRoutine = recordOf(
  { id: textOrNumber, title: text },
  {
    exercises: listOf(fitnessExercise),
    /** `minimumCompleted`: how many times it must be done. */
    ...all(nullable(number), 'order', 'minimumCompleted', 'durationDays'),
    isRestDay: nullable(flag),
    /** The id of its program, in a routine that is read alone. */
    program: nullable(textOrNumber),
  },
)

export const fitnessProgram = recordOf(
  { id: textOrNumber, title: text, routines: listOf(fitnessRoutine) },
  { ...all(nullable(text), 'description', 'difficulty'), order: number, image: media, pdf: media },
)

export const beginnerWorkoutPdf = recordOf({}, { pdf: media })

/** A step of the initial fitness test. Its further fields are sent back with the results. */
export const iftRequirement = recordOf(
  { order: number, title: text, type: text },
  {
    /** A step without it is a rest. */
    qualificationType: nullable(oneOf('totalRepetitions', 'timeLimit', 'passFail')),
    /** How many repetitions it takes. */
    qualificationValue: nullable(number),
    durationInSeconds: nullable(number),
    /** Missing until the step is done. */
    results: textOrNumber,
  },
)

/** The test of one career field. */
export const iftRequirementSet = recordOf({
  careerPath: oneOf('Enlisted', 'Officer'),
  careerField: text,
  requirements: completeListOf(iftRequirement),
})
export const iftRequirementSets = completeListOf(iftRequirementSet)

export const fitness = {
  getFitnessEvents: cachedNightly(
    completeListOf(fitnessEvent),
    keys.FITNESS_EVENTS_KEY,
    cms('fitness-events?populate=*', 'fitness-events'),
  ),
  getFitnessPlans: cachedNightly(
    listOf(fitnessPlan),
    keys.TRAINING_SCHEDULE_KEY,
    cms('fitness-plans?populate=*', 'fitness-plans'),
  ),
  getWorkoutCardSubcategories: cachedNightly(
    completeListOf(workoutCardSubcategory),
    keys.WORKOUT_CARD_SUBCATEGORIES_KEY,
    cms('workout-card-subs?populate=*', 'workout-card-subcategories'),
  ),
  getFitnessPrograms: () =>
    readContent(
      optional(completeListOf(fitnessProgram)),
      cms(
        'fitness-programs?populate=routines&populate[1]=routines.exercises&populate[2]=image&populate[3]=pdf',
        'fitnessPrograms',
      ),
    ),
  getFitnessRoutine: (id: Id) =>
    readContent(
      optional(fitnessRoutine),
      cms(
        `${byLegacyId('fitness-routines', id)}?populate[0]=exercises&populate[1]=exercises.exerciseType`,
        byLegacyId('fitnessRoutines', id),
      ),
    ),
  getBeginnerWorkoutPdf: () =>
    readContent(
      optional(beginnerWorkoutPdf),
      cms('beginner-fitness-plan-pdf?populate=*', 'beginner-fitness-plan-pdf'),
    ),
  getIftRequirements: () =>
    readContent(optional(iftRequirementSets), cms('ifts', 'initialFitnessTests')),
}
