/*
 * Keeps the analytics client id in the store, null until it is set and again once it is cleared.
 */
import { Record, type RecordOf } from 'immutable'
import { clearClientId, setClientId } from '#/core/analytics/requests'
import { slice } from '#/core/store/slice'

type AnalyticsState = RecordOf<{ clientId: string | null }>

/**
 * Merged into `RootState` from here, so the state's own file need not list this slice.
 */
declare module '#/core/store/state' {
  interface RootState {
    amplitudeAnalytics: AnalyticsState
  }
}

const AnalyticsState = Record<{ clientId: string | null }>({ clientId: null })

export const amplitudeAnalytics = slice(AnalyticsState(), (on) => {
  on.action(setClientId, (state, { payload }) => state.set('clientId', payload.clientId))
  on.action(clearClientId, (state) => state.set('clientId', null))
})
