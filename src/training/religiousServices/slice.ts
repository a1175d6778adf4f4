/*
 * Keeps the religious service content in the store. The two requests declared here are handled by
 * the reducer below, where a successful result replaces its field whole and leaves the other
 * alone. The selectors then hand the fields to the page.
 */
import { Record, type RecordOf } from 'immutable'
import type { religiousServiceCategory, religiousServiceInfo } from '#/core/cms/operations/training'
import { requestType } from '#/core/requests/requestType'
import { slice } from '#/core/store/slice'
import type { RootState } from '#/core/store/state'

export type ReligiousServiceCategory = ReturnType<typeof religiousServiceCategory>
export type ReligiousServiceInfo = ReturnType<typeof religiousServiceInfo>

/**
 * The type strings say SERVICES where the keys say SERVICE, so a search for one spelling misses
 * the other.
 */
export const religiousServiceActions = {
  GET_RELIGIOUS_SERVICE_CATEGORIES: requestType<undefined, readonly ReligiousServiceCategory[]>(
    'GET_RELIGIOUS_SERVICES_CATEGORIES',
  ),
  GET_RELIGIOUS_SERVICE_INFO: requestType<undefined, ReligiousServiceInfo>(
    'GET_RELIGIOUS_SERVICES_INFO',
  ),
}

interface ReligiousServiceFields {
  religiousServiceCategories: readonly ReligiousServiceCategory[]
  religiousServiceInfo: ReligiousServiceInfo | null
}

type ReligiousServiceState = RecordOf<ReligiousServiceFields>

/**
 * Adds the field to the type alone; the reducer must be mounted under the same key for the
 * selectors to find it.
 */
declare module '#/core/store/state' {
  interface RootState {
    religiousService: ReligiousServiceState
  }
}

/**
 * The empty list lets readers filter and map before anything is loaded, while the info needs a
 * null check.
 */
const ReligiousServiceState = Record<ReligiousServiceFields>({
  religiousServiceCategories: [],
  religiousServiceInfo: null,
})

export const religiousService = slice(ReligiousServiceState(), (on) => {
  on(religiousServiceActions.GET_RELIGIOUS_SERVICE_CATEGORIES, (state, categories) =>
    state.set('religiousServiceCategories', categories),
  )
  on(religiousServiceActions.GET_RELIGIOUS_SERVICE_INFO, (state, info) =>
    state.set('religiousServiceInfo', info),
  )
})

export const selectReligiousServiceCategories = (state: RootState) =>
  state.religiousService.religiousServiceCategories
export const selectReligiousServiceInfo = (state: RootState) =>
  state.religiousService.religiousServiceInfo
