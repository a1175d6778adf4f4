import { createSelector } from 'reselect'
import type { RootState } from '#/core/store/state'

/** The latest first. */
export const selectNotices = createSelector(
  (state: RootState) => state.notice.notices,
  (notices) => [...notices].sort((a, b) => (b.startDate ?? '').localeCompare(a.startDate ?? '')),
)
