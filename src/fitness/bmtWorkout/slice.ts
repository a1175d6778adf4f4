import { Record, type RecordOf } from 'immutable'
import { slice } from '#/core/store/slice'
import type { BmtWorkoutProgress, CurrentWorkoutCard } from '#/fitness/bmtWorkout/records'
import { bmtWorkoutActions as actions } from '#/fitness/bmtWorkout/requests'
import { awaitingTrainingActions } from '#/training/requests'

/** A copy of what the device keeps. */
interface BmtWorkoutFields {
  currentBmtWorkout: CurrentWorkoutCard
  bmtWorkoutProgress: BmtWorkoutProgress
}

type BmtWorkoutState = RecordOf<BmtWorkoutFields>

declare module '#/core/store/state' {
  interface RootState {
    bmtWorkoutStore: BmtWorkoutState
  }
}

const BmtWorkoutState = Record<BmtWorkoutFields>({
  currentBmtWorkout: {},
  bmtWorkoutProgress: {},
})

export const bmtWorkoutStore = slice(BmtWorkoutState(), (on) => {
  on(awaitingTrainingActions.INITIALIZE_STATE, (state, saved) =>
    state.merge({
      currentBmtWorkout: saved.currentBMTWorkout ?? state.currentBmtWorkout,
      bmtWorkoutProgress: saved.bmtWorkoutProgress ?? state.bmtWorkoutProgress,
    }),
  )
  on(actions.SET_CURRENT_BMT_WORKOUT, (state, current) => state.merge(current))
  on(actions.SAVE_BMT_WORKOUT_PROGRESS, (state, progress) =>
    state.set('bmtWorkoutProgress', progress),
  )
})
