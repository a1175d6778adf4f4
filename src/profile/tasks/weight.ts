/*
 * Saves the newest weight of the log to the user's assessment, passes the returned assessment on
 * to the store and then refreshes the profile form.
 */
import { put } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { ownId } from '#/core/auth/currentUser'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { userActions } from '#/profile/requests'
import { refreshProfileForm } from '#/profile/tasks/form'
import type { WeightLogEntry } from '#/training/records'

/** Expects the newest entry first. */
const getLatestWeightEntry = (log: readonly WeightLogEntry[]) => log[0]?.weight ?? 0

export const updateUserAssessmentWeight = new AsyncSaga(
  userActions.UPDATE_USER_DATA_WEIGHT,
  function* ({ params: { weightLog } }): SagaGenerator {
    // A missing log is an error, whereas an empty one is valid and saves weight 0.
    if (!weightLog) throw new Error('There is no weight log')
    const weight = getLatestWeightEntry(weightLog)
    const { data } = yield* ApiService.updateUserAssessment(yield* ownId(), { weight })
    // Uses the answer and not the sent value, because it holds further fields: sending '180' may
    // return height 70 along with it.
    yield* put(updateUserAssessmentWeight.success({ assessment: data.data }))
    yield* refreshProfileForm()
  },
).catchWith('Error while updating user weight data')
