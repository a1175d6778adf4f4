import { createSelector } from 'reselect'
import type { RootState } from '#/core/store/state'
import type {
  FitnessProgramProgress,
  FitnessRoutine,
  Id,
  ProgramWithProgress,
  RoutineWithProgress,
} from '#/fitness/programs/records'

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
