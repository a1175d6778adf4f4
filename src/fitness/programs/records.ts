import type { fitnessProgram, fitnessRoutine } from '#/core/cms/operations/fitness'

/** A training program: one routine a day. */
export type FitnessProgram = ReturnType<typeof fitnessProgram>
export type FitnessRoutine = ReturnType<typeof fitnessRoutine>
export type FitnessExercise = NonNullable<FitnessRoutine['exercises']>[number]
export type Id = FitnessProgram['id']

export interface RoutineProgress {
  /** The exercises that are done in the current pass through the routine. */
  readonly exerciseCompleted?: number
  /** How many times the whole routine was done. */
  readonly repetitionsCompleted?: number
}

/** By the ids of the program and of the routine. */
export type FitnessProgramProgress = Readonly<
  Record<string, Readonly<Record<string, RoutineProgress>>>
>

export type RoutineWithProgress = FitnessRoutine & RoutineProgress
export type ProgramWithProgress = Omit<FitnessProgram, 'routines'> & {
  routines: RoutineWithProgress[]
}

export const TIMER_TYPE = {
  COUNT_DOWN: 'countDown',
  STOP_WATCH: 'stopwatch',
  NONE: 'none',
} as const
