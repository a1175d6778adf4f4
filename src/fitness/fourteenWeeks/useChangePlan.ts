import { useState } from 'react'
import { useStore } from 'react-redux'
import { selectSessionUserId } from '#/core/auth/selectors'
import { type RequestMeta, request } from '#/core/requests/request'
import type { RequestType } from '#/core/requests/requestType'
import type { RootState } from '#/core/store/state'
import type { PlanState } from '#/fitness/fourteenWeeks/requests'
import { selectIsMembersPlanKnown } from '#/fitness/fourteenWeeks/selectors'

/**
 * Returns a function that changes the 14-week plan. A member's changes wait for a network, in order, but
 * only once the plan is known: a step of week 1 would move back a member who is in week 6.
 */
export function useChangePlan() {
  const store = useStore<RootState>()
  const [user] = useState(() => selectSessionUserId(store.getState()))
  return <P>(type: RequestType<P, PlanState>, params: P, meta?: RequestMeta) => {
    const state = store.getState()
    // Signing in or out closes pages, which then save: that must not change the next user's plan.
    if (selectSessionUserId(state) !== user) return
    const retryOnFail = selectIsMembersPlanKnown(state)
    store.dispatch(request<unknown>(type, params, { ...meta, retryOnFail, lane: 'workoutPlan' }))
  }
}
