import { requestType } from '#/core/requests/requestType'

/** A switch that the content service sets for a user. */
export interface FeatureToggle {
  name: string
  value?: unknown
}

export const GET_FEATURE_TOGGLES = requestType<undefined, FeatureToggle[]>('GET_FEATURE_TOGGLES')

export const FEATURES = {
  SHOW_NEW_QR_CODES: 'showNewQrCodes',
  ENABLE_QR_DROP_OFF: 'enableQrDropOff',
} as const
