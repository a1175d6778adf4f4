import { Record, type RecordOf } from 'immutable'
import { slice } from '#/core/store/slice'
import type { BmtWeek, OtsModule } from '#/flights/weeks/records'
import { bmtActions, otsActions } from '#/flights/weeks/requests'

interface BmtFields {
  BMTWeeks: readonly BmtWeek[]
}
interface OtsFields {
  otsModules: readonly OtsModule[]
}

export type BmtState = RecordOf<BmtFields>
export type OtsState = RecordOf<OtsFields>

declare module '#/core/store/state' {
  interface RootState {
    bmt: BmtState
    ots: OtsState
  }
}

export const BmtState = Record<BmtFields>({ BMTWeeks: [] })
export const OtsState = Record<OtsFields>({ otsModules: [] })

export const bmt = slice(BmtState(), (on) => {
  on(bmtActions.FETCH_BMT_WEEKS, (state, weeks) => state.set('BMTWeeks', weeks))
})

export const ots = slice(OtsState(), (on) => {
  on(otsActions.FETCH_OFFICER_TRAINING_SCHOOL_MODULES, (state, modules) =>
    state.set('otsModules', modules),
  )
})
