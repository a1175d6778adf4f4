import { requestType } from '#/core/requests/requestType'
import type { Training } from '#/profile/records'

export const awaitingTrainingActions = {
  /** Takes what was saved before; whatever is missing starts empty. */
  INITIALIZE_STATE: requestType<Training>('AWAITING_TRAINING_INIT_STATE'),
}
