import { Record, type RecordOf } from 'immutable'
import { createSelector } from 'reselect'
import type { notice as noticeSchema } from '#/core/cms/operations/home'
import { requestType } from '#/core/requests/requestType'
import { slice } from '#/core/store/slice'
import type { RootState } from '#/core/store/state'

/** A short announcement that is shown for a time. */
export type Notice = ReturnType<typeof noticeSchema>

export const noticeActions = {
  /** Loads the present notices that have not been dismissed on this device. */
  GET_NOTICES: requestType<undefined, readonly Notice[]>('GET_NOTICES'),
  MARK_NOTICE_READ: requestType<{ id: number }>('MARK_NOTICE_READ'),
  /** Forgets the dismissed notices that the service no longer has. */
  CLEANUP_ALREADY_READ_NOTICES: requestType('CLEANUP_ALREADY_READ_NOTICES'),
}

interface NoticeFields {
  notices: readonly Notice[]
}

type NoticeState = RecordOf<NoticeFields>

declare module '#/core/store/state' {
  interface RootState {
    notice: NoticeState
  }
}

const NoticeState = Record<NoticeFields>({ notices: [] })

export const notice = slice(NoticeState(), (on) => {
  on(noticeActions.GET_NOTICES, (state, notices) => state.set('notices', notices))
})

/** The latest first. */
export const selectNotices = createSelector(
  (state: RootState) => state.notice.notices,
  (notices) => [...notices].sort((a, b) => (b.startDate ?? '').localeCompare(a.startDate ?? '')),
)
