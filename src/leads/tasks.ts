import { put } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { ownId } from '#/core/auth/currentUser'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import type { Task } from '#/core/requests/Task'
import { referralActions } from '#/leads/requests'

export const getReferralStats = new AsyncSaga(
  referralActions.GET_REFERRAL_STATS,
  function* (): Task {
    const { data } = yield* ApiService.getReferralStats(yield* ownId())
    yield* put(getReferralStats.success({ stats: data.data }))
  },
).catch(function* (): Task {
  yield* put(getReferralStats.error('Error getting referral stats'))
})

export function* referralSagas(): Task {
  yield* latestRequest(getReferralStats)
}
