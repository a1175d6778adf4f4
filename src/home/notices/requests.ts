import { requestType } from '#/core/requests/requestType'

export const noticeActions = {
  GET_NOTICES: requestType<undefined, unknown>('GET_NOTICES'),
}
