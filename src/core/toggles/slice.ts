import { Record, type RecordOf } from 'immutable'
import { slice } from '#/core/store/slice'
import type { RootState } from '#/core/store/state'
import { type FeatureToggle, GET_FEATURE_TOGGLES } from '#/core/toggles/requests'

type FeatureToggleState = RecordOf<{ features: readonly FeatureToggle[] }>

declare module '#/core/store/state' {
  interface RootState {
    featureToggleStore: FeatureToggleState
  }
}

const FeatureToggleState = Record<{ features: readonly FeatureToggle[] }>({ features: [] })

export const featureToggleStore = slice(FeatureToggleState(), (on) => {
  on(GET_FEATURE_TOGGLES, (state, features) => state.set('features', features))
})

/** Unknown toggles are off. */
export const selectFeatureEnabled = (state: RootState, name: string) =>
  Boolean(state.featureToggleStore.features.find((toggle) => toggle.name === name)?.value)
