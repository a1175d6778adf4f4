import { requestType } from '#/core/requests/requestType'
import type { Notice } from '#/home/notices/records'

export const noticeActions = {
  /** Loads the present notices that have not been dismissed on this device. */
  GET_NOTICES: requestType<undefined, readonly Notice[]>('GET_NOTICES'),
  MARK_NOTICE_READ: requestType<{ id: number }>('MARK_NOTICE_READ'),
  /** Forgets the dismissed notices that the service no longer has. */
  CLEANUP_ALREADY_READ_NOTICES: requestType('CLEANUP_ALREADY_READ_NOTICES'),
}
