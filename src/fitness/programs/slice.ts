import { Record, type RecordOf } from 'immutable'
import { slice } from '#/core/store/slice'
import type {
  FitnessProgram,
  FitnessProgramProgress,
  FitnessRoutine,
} from '#/fitness/programs/records'
import { fitnessProgramActions as actions } from '#/fitness/programs/requests'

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
  on(actions.GET_FITNESS_PROGRAMS, (state, programs) => state.set('programs', programs))
  on(actions.GET_FITNESS_ROUTINE, (state, routine) => state.set('routine', routine))
  on(actions.GET_SAVED_PROGRAMS, (state, progress) => state.set('progress', progress))
})
