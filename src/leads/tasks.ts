import { takeEvery, takeLatest, throttle } from 'typed-redux-saga'
import { authActions } from '#/core/auth/actions'
import { queuedOfflineAction } from '#/core/offline/actions'
import { everyRequest, latestRequest, latestSuccess } from '#/core/requests/register'
import { successType } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import * as capture from '#/leads/captureTasks'
import * as list from '#/leads/listTasks'
import { referralActions } from '#/leads/requests'

/** A batch of text messages creates many leads in a row, and each success would load the whole list. */
const RELOAD_THROTTLE_MS = 2000

export function* referralSagas(): SagaGenerator {
  yield* latestRequest(capture.createLead, capture.sendMessagesViaSMS)
  yield* everyRequest(capture.submitLead, capture.sendMessageViaSMS)
  yield* latestRequest(list.getReferralStats, list.getReferrals)
  // `takeLatest` would cancel the first delete and leave its row listed.
  yield* everyRequest(list.hideReferral, list.hideLead)
  yield* latestRequest(list.setReferralLogFilters, list.resetFilters)
  yield* takeLatest(
    queuedOfflineAction(referralActions.SEND_MESSAGE_VIA_SMS),
    capture.sendMessageViaSMSQueuedOffline,
  )
  yield* takeEvery(
    queuedOfflineAction(referralActions.SUBMIT_LEAD),
    capture.submitLeadQueuedOffline,
  )
  yield* throttle(
    RELOAD_THROTTLE_MS,
    [referralActions.SUBMIT_LEAD, referralActions.SEND_MESSAGE_VIA_SMS].map(successType),
    list.reloadReferrals,
  )
  yield* latestRequest(list.getPiiData)
  yield* latestSuccess(authActions.GRANT_PII_ACCESS, list.getPiiDataOnSuccess)
  yield* latestRequest(list.getSecondarySources, capture.createQr, capture.saveQRImage)
}
