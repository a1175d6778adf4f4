import { Record, type RecordOf } from 'immutable'
import { slice } from '#/core/store/slice'
import type { Notice } from '#/home/notices/records'
import { noticeActions } from '#/home/notices/requests'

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
