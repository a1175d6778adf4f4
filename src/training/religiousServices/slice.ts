import { Record, type RecordOf } from 'immutable'
import { slice } from '#/core/store/slice'
import type {
  ReligiousServiceCategory,
  ReligiousServiceInfo,
} from '#/training/religiousServices/records'
import { religiousServiceActions as actions } from '#/training/religiousServices/requests'

interface ReligiousServiceFields {
  religiousServiceCategories: readonly ReligiousServiceCategory[]
  religiousServiceInfo: ReligiousServiceInfo | null
}

type ReligiousServiceState = RecordOf<ReligiousServiceFields>

declare module '#/core/store/state' {
  interface RootState {
    religiousService: ReligiousServiceState
  }
}

const ReligiousServiceState = Record<ReligiousServiceFields>({
  religiousServiceCategories: [],
  religiousServiceInfo: null,
})

export const religiousService = slice(ReligiousServiceState(), (on) => {
  on(actions.GET_RELIGIOUS_SERVICE_CATEGORIES, (state, categories) =>
    state.set('religiousServiceCategories', categories),
  )
  on(actions.GET_RELIGIOUS_SERVICE_INFO, (state, info) => state.set('religiousServiceInfo', info))
})
