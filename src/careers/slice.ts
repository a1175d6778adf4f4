import { Record, type RecordOf } from 'immutable'
import type { Career } from '#/careers/records'
import { careersActions } from '#/careers/requests'
import { slice } from '#/core/store/slice'

interface CareersFields {
  /** Every career there is, for pickers of specialty codes. */
  allCareers: readonly Career[]
  /** The fields of study that a degree can be in; null until they are asked for. */
  specialties: readonly string[] | null
}

export type CareersState = RecordOf<CareersFields>

declare module '#/core/store/state' {
  interface RootState {
    careers: CareersState
  }
}

export const CareersState = Record<CareersFields>({ allCareers: [], specialties: null })

export const careers = slice(CareersState(), (on) => {
  on(careersActions.GET_ALL_CAREERS, (state, allCareers) => state.merge({ allCareers }))
  on(careersActions.GET_CAREER_SPECIALTIES, (state, { specialties }) =>
    state.merge({ specialties }),
  )
})
