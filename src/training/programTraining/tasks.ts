import { call, put } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { ownId } from '#/core/auth/currentUser'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { everyRequest } from '#/core/requests/register'
import { SagaError } from '#/core/requests/SagaError'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { programTrainingActions } from '#/training/programTraining/requests'
import { storeCompletion } from '#/training/programTraining/useProgramTrainings'

/** The backend keeps one completion of a training and of each item: a repeat replaces the first. */
const completeProgramTraining = new AsyncSaga(
  programTrainingActions.COMPLETE,
  function* ({ params }): SagaGenerator {
    yield* ApiService.completeProgramTraining(yield* ownId(), params)
    yield* call(storeCompletion, params)
    yield* put(completeProgramTraining.success())
  },
  { retryOnFail: true, lane: programTrainingActions.COMPLETE },
).catch(function* (): SagaGenerator {
  const message = 'Your progress was not saved. Please try again.'
  yield* put(
    completeProgramTraining.error(new SagaError({ title: 'Failed to Save Training', message })),
  )
})

export function* programTrainingSagas(): SagaGenerator {
  yield* everyRequest(completeProgramTraining)
}
