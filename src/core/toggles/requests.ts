import type { featureToggle } from '#/core/cms/operations/app'
import { requestType } from '#/core/requests/requestType'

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
