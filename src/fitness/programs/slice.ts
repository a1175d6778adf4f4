import { Record, type RecordOf } from 'immutable'
import { createSelector } from 'reselect'
import type { fitnessProgram, fitnessRoutine } from '#/core/cms/operations/fitness'
import { requestType } from '#/core/requests/requestType'
import { slice } from '#/core/store/slice'
import type { RootState } from '#/core/store/state'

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
export type FitnessProgramProgress = {
  readonly [programId: string]: { readonly [routineId: string]: RoutineProgress }
}

export type RoutineWithProgress = FitnessRoutine & RoutineProgress
export type ProgramWithProgress = Omit<FitnessProgram, 'routines'> & {
  routines: RoutineWithProgress[]
}

export const TIMER_TYPE = {
  COUNT_DOWN: 'countDown',
  STOP_WATCH: 'stopwatch',
  NONE: 'none',
} as const

type ProgramDay = { program: FitnessProgram; routine: FitnessRoutine }

export const fitnessProgramActions = {
  GET_FITNESS_PROGRAMS: requestType<undefined, readonly FitnessProgram[]>('GET_FITNESS_PROGRAMS'),
  /** `programId` finds the progress of a routine that the content service sends without its program. */
  GET_FITNESS_ROUTINE: requestType<{ routineId: Id; programId?: Id }, FitnessRoutine>(
    'GET_FITNESS_ROUTINE',
  ),
  GET_SAVED_PROGRAMS: requestType<undefined, FitnessProgramProgress>('GET_SAVED_PROGRAMS'),
  /** `exerciseCompleted` is how many exercises are done. */
  SET_EXERCISE_COMPLETE: requestType<ProgramDay & { exerciseCompleted: number }>(
    'SET_EXERCISE_COMPLETE',
  ),
  SET_ROUTINE_COMPLETE: requestType<ProgramDay>('SET_ROUTINE_COMPLETE'),
  RESET_PROGRAM_PROGRESS: requestType<{ programId: Id }>('RESET_PROGRAM_PROGRESS'),
}

interface FitnessProgramFields {
  programs: readonly FitnessProgram[]
  /** The one that was loaded last, with the exercise types that `programs` lacks. */
  routine: FitnessRoutine | null
  /** A copy of what the device keeps. */
  progress: FitnessProgramProgress
}

type FitnessProgramState = RecordOf<FitnessProgramFields>

declare module '#/core/store/state' {
  interface RootState {
    fitnessProgramStore: FitnessProgramState
  }
}

const FitnessProgramState = Record<FitnessProgramFields>({
  programs: [],
  routine: null,
  progress: {},
})

export const fitnessProgramStore = slice(FitnessProgramState(), (on) => {
  on(fitnessProgramActions.GET_FITNESS_PROGRAMS, (state, programs) =>
    state.set('programs', programs),
  )
  on(fitnessProgramActions.GET_FITNESS_ROUTINE, (state, routine) => state.set('routine', routine))
  on(fitnessProgramActions.GET_SAVED_PROGRAMS, (state, progress) => state.set('progress', progress))
})

export const selectPrograms = (state: RootState) => state.fitnessProgramStore.programs
const selectProgress = (state: RootState) => state.fitnessProgramStore.progress
export const selectRoutineDetails = (state: RootState) => state.fitnessProgramStore.routine

const withProgress = (
  routine: FitnessRoutine,
  programId: Id | null | undefined,
  progress: FitnessProgramProgress,
): RoutineWithProgress => ({
  ...routine,
  ...(progress[String(programId)]?.[routine.id] ?? {
    repetitionsCompleted: 0,
    exerciseCompleted: 0,
  }),
})

export const selectProgramsWithProgress = createSelector(
  selectPrograms,
  selectProgress,
  (programs, progress): readonly ProgramWithProgress[] =>
    programs.map((program) => ({
      ...program,
      routines: program.routines.map((routine) => withProgress(routine, program.id, progress)),
    })),
)

export const selectRoutineDetailsWithProgress = createSelector(
  selectRoutineDetails,
  selectProgress,
  (routine, progress) => routine && withProgress(routine, routine.program, progress),
)
