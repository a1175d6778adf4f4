import { requestType } from '#/core/requests/requestType'
import type { Completion } from '#/training/programTraining/records'

export const programTrainingActions = {
  /** Saves a completion, with the time that it holds; without a network later. */
  COMPLETE: requestType<Completion>('COMPLETE_PROGRAM_TRAINING'),
}
