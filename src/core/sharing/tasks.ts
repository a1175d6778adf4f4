import { call, put } from 'typed-redux-saga'
import { reporter } from '#/core/reporting/reporter'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import { unseen } from '#/core/requests/request'
import { action } from '#/core/requests/requestType'
import type { Task } from '#/core/requests/Task'
import { sheetOf } from '#/core/sharing/content'
import { contentShared, shareActions } from '#/core/sharing/requests'
import { share } from '#/platform/share'

/** A share that fails is not worth a word to the user, who sees that no sheet opened. */
function* report(error: unknown): Task {
  yield* call([reporter, 'captureException'], error)
}

export const shareContent = new AsyncSaga(
  shareActions.SHARE_CONTENT,
  function* ({ params: content }): Task {
    const outcome = yield* call(share.open, ...sheetOf(content))
    if (outcome === 'shared') yield* put(action(contentShared, { content }))
  },
  unseen,
).catch(report)

export const shareReferral = new AsyncSaga(
  shareActions.SHARE_REFERRAL,
  function* ({ params: { url } }): Task {
    yield* call(
      share.open,
      {
        message: `Fill out this form and an Valdren or Halvane advisor will contact you. ${url}`,
        title: 'Vantor Referral',
      },
      { dialogTitle: 'Fill out a referral', subject: 'Fill out a referral' },
    )
  },
  unseen,
).catch(report)

export function* shareSagas(): Task {
  yield* latestRequest(shareContent, shareReferral)
}
