import { createSelector } from 'reselect'
import { createUnsentSelector } from '#/core/offline/selectors'
import type { RootState } from '#/core/store/state'
import { addEntry, readableEntries, removeEntry } from '#/fitness/weight/log'
import type { WeightLogEntry } from '#/training/records'
import { awaitingTrainingActions as actions } from '#/training/requests'

export type ShownWeightEntry = WeightLogEntry & { isUnsent?: boolean }

/** The saved log with the changes that the backend has not answered yet, newest first. */
export const selectWeightLog = createSelector(
  (state: RootState) => state.awaitingTraining.weightLog,
  createUnsentSelector(actions.LOG_WEIGHT, actions.DELETE_WEIGHT_ENTRY),
  (saved, unsent) =>
    unsent.reduce<ShownWeightEntry[]>((log, { type, params }) => {
      const { weightData } = params as { weightData: WeightLogEntry }
      return type === actions.LOG_WEIGHT
        ? addEntry(log, { ...weightData, isUnsent: true })
        : removeEntry(log, weightData)
    }, readableEntries(saved)),
)
