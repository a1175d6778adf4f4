import { Record, type RecordOf } from 'immutable'
import { slice } from '#/core/store/slice'
import type { BmtWeek } from '#/flights/weeks/records'
import { bmtActions } from '#/flights/weeks/requests'

interface BmtFields {
  BMTWeeks: readonly BmtWeek[]
}

export type BmtState = RecordOf<BmtFields>

declare module '#/core/store/state' {
  interface RootState {
    bmt: BmtState
  }
}

export const BmtState = Record<BmtFields>({ BMTWeeks: [] })

export const bmt = slice(BmtState(), (on) => {
  on(bmtActions.FETCH_BMT_WEEKS, (state, weeks) => state.set('BMTWeeks', weeks))
})
