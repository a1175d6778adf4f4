import { put } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { ownId } from '#/core/auth/currentUser'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { referralActions } from '#/leads/requests'

export const getReferralStats = new AsyncSaga(
  referralActions.GET_REFERRAL_STATS,
  function* (): SagaGenerator {
    const { data } = yield* ApiService.getReferralStats(yield* ownId())
    yield* put(getReferralStats.success({ stats: data.data }))
  },
).catch(function* (): SagaGenerator {
  yield* put(getReferralStats.error('Error getting referral stats'))
})

export function* referralSagas(): SagaGenerator {
  yield* latestRequest(getReferralStats)
}
