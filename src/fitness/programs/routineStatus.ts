import type { FitnessExercise, RoutineWithProgress } from '#/fitness/programs/slice'

export type Status = 'START' | 'INCOMPLETE' | 'PAUSE' | 'COMPLETE' | 'NONE'

const isRest = ({ isRestDay, exercises }: RoutineWithProgress) => isRestDay || !exercises?.length

const isComplete = ({ repetitionsCompleted = 0, minimumCompleted }: RoutineWithProgress) =>
  repetitionsCompleted >= (minimumCompleted ?? 1)

export const isStarted = ({ repetitionsCompleted, exerciseCompleted }: RoutineWithProgress) =>
  Boolean(repetitionsCompleted || exerciseCompleted)

/** The first routine that is still to be done. */
export const nextRoutineOf = (routines: readonly RoutineWithProgress[]) =>
  routines.find((routine) => !isRest(routine) && !isComplete(routine))

export function routineStatus(
  routine: RoutineWithProgress,
  next: RoutineWithProgress | undefined,
): Status {
  if (isRest(routine)) return 'NONE'
  if (isComplete(routine)) return 'COMPLETE'
  if (isStarted(routine)) return 'PAUSE'
  return routine === next ? 'START' : 'INCOMPLETE'
}

/** A routine of several days counts the days. */
export function describeProgress(routine: RoutineWithProgress) {
  const { repetitionsCompleted = 0, exerciseCompleted = 0, minimumCompleted } = routine
  return (routine.durationDays ?? 1) > 1
    ? `${repetitionsCompleted} / ${minimumCompleted ?? 1} DAYS COMPLETED`
    : `${exerciseCompleted} / ${routine.exercises?.length ?? 0} EXERCISES COMPLETED`
}

/** The status of the exercise at `index`, counted from 0, when `done` of `count` exercises are done. */
export function exerciseStatus(index: number, done: number, count: number): Status {
  if (done === count || index < done) return 'COMPLETE'
  if (index > done) return 'INCOMPLETE'
  return index === 0 ? 'START' : 'PAUSE'
}

export const exerciseTitle = ({ numberOfReps, title }: FitnessExercise) =>
  numberOfReps ? `${numberOfReps} x ${title}` : title
