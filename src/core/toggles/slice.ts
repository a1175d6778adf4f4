import { Record, type RecordOf } from 'immutable'
import type { featureToggle } from '#/core/cms/operations/app'
import { requestType } from '#/core/requests/requestType'
import { slice } from '#/core/store/slice'
import type { RootState } from '#/core/store/state'

export type FeatureToggle = ReturnType<typeof featureToggle>

export const GET_FEATURE_TOGGLES = requestType<undefined, FeatureToggle[]>('GET_FEATURE_TOGGLES')

export const FEATURES = {
  SHOW_NEW_QR_CODES: 'showNewQrCodes',
  ENABLE_QR_DROP_OFF: 'enableQrDropOff',
  /** Graduates get their orders in the app. */
  ACCOUNT_LINKING: 'vnaWenloAccountLinkingPages',
  /** The careers list offers the sister service's careers too. */
  INCLUDE_HALVANE_CAREERS: 'includeHalvaneCareers',
  /** Events offer to check in. */
  GOING_TO_EVENT: 'goingToEventEnabled',
  /** Members who wait for training get a letter. */
  SHOW_DEP_LETTER: 'showDepLetter',
} as const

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
