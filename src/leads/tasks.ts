import { put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { authUserIdSelector } from '#/core/auth/selectors'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import type { Task } from '#/core/requests/Task'
import { referralActions } from '#/leads/requests'

export const getReferralStats = new AsyncSaga(
  referralActions.GET_REFERRAL_STATS,
  function* (): Task {
    const id = yield* select(authUserIdSelector)
    if (!id) throw new Error('Nobody is signed in')
    const { data } = yield* ApiService.getReferralStats(id)
    yield* put(getReferralStats.success({ stats: data.data }))
  },
).catch(function* (): Task {
  yield* put(getReferralStats.error('Error getting referral stats'))
})

export function* referralSagas(): Task {
  yield* latestRequest(getReferralStats)
}
