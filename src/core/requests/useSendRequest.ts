import { useDispatch } from 'react-redux'
import { type ParamsAndMeta, request } from '#/core/requests/request'
import type { RequestType } from '#/core/requests/requestType'
import { type Outcome, Run } from '#/core/requests/runs'

/**
 * For pages that go on once a request has ended. Errors don't reject, since the request shows them:
 *
 *     const { success, queuedOffline } = await sendRequest(actions.SAVE_THING, params)
 *
 * With `queueId` the request takes the place of this item of the offline queue.
 */
export function useSendRequest(queueId?: string) {
  const dispatch = useDispatch()
  return <P, R>(type: RequestType<P, R>, ...args: ParamsAndMeta<P>): Promise<Outcome<R>> => {
    const run = new Run()
    dispatch({ ...request(type, ...args), queueId, run })
    return new Promise((resolve) => run.wait((outcome) => resolve(outcome as Outcome<R>)))
  }
}
