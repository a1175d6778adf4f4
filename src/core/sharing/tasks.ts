import { call, delay, put, takeLeading } from 'typed-redux-saga'
import { reporter } from '#/core/reporting/reporter'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import { noLoadingOverlay, type RequestAction } from '#/core/requests/request'
import { action } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { sheetOf } from '#/core/sharing/content'
import { contentShared, type SharedContent, shareActions } from '#/core/sharing/requests'
import { share } from '#/platform/share'

/** Without a toast: the user sees that no share sheet opened. */
function* report(error: unknown): SagaGenerator {
  yield* call([reporter, 'captureException'], error)
}

const shareContent = new AsyncSaga(
  shareActions.SHARE_CONTENT,
  function* ({ params: content }): SagaGenerator {
    const outcome = yield* call(share.open, ...sheetOf(content))
    if (outcome === 'shared') yield* put(action(contentShared, { content }))
  },
  noLoadingOverlay,
).catch(report)

const shareReferral = new AsyncSaga(
  shareActions.SHARE_REFERRAL,
  function* ({ params: { url } }): SagaGenerator {
    yield* call(
      share.open,
      {
        message: `Fill out this form and an Valdren or Halvane advisor will contact you. ${url}`,
        title: 'Vantor Referral',
      },
      { dialogTitle: 'Fill out a referral', subject: 'Fill out a referral' },
    )
  },
  noLoadingOverlay,
).catch(report)

/** Android answers before its sheet covers the button, in milliseconds. */
const SHEET_OPENING_MS = 1000

/** A double tap opens one sheet. */
export function* shareSagas(): SagaGenerator {
  yield* takeLeading(shareContent.REQUEST, function* (shared: RequestAction<SharedContent>) {
    yield* shareContent.saga(shared)
    yield* delay(SHEET_OPENING_MS)
  })
  yield* latestRequest(shareReferral)
}
