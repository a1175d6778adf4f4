import type { RequestAction } from '#/core/requests/request'
import { action, actionType } from '#/core/requests/requestType'

export const queueActions = {
  ADD_TO_QUEUE: actionType<{ payload: RequestAction; id: string }>('OFFLINE_ADD_TO_QUEUE'),
  CLEAR_QUEUE: actionType('OFFLINE_CLEAR_QUEUE'),
}

/** Keeps a request to be sent again once the app is online. */
export const parkRequest = (payload: RequestAction) =>
  action(queueActions.ADD_TO_QUEUE, { payload, id: payload.type })
