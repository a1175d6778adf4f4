import { requestType } from '#/core/requests/requestType'
import type {
  FitnessProgram,
  FitnessProgramProgress,
  FitnessRoutine,
  Id,
} from '#/fitness/programs/records'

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
