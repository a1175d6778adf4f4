import { call, put, select, takeEvery } from 'typed-redux-saga'
import { successToast } from '#/core/common/actions'
import { selectIsOnline } from '#/core/common/selectors'
import { getFormById } from '#/core/forms/registry'
import { goBack, navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { queuedOfflineAction } from '#/core/offline/actions'
import { reporter } from '#/core/reporting/reporter'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { everyRequest } from '#/core/requests/register'
import { NETWORK_ERROR } from '#/core/requests/SagaError'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { feedbackActions } from '#/home/feedback/requests'
import { keyboard } from '#/platform/keyboard'
import { loggedInUserSelector } from '#/profile/selectors'

const { SUBMIT_FEEDBACK } = feedbackActions

const submitFeedback = new AsyncSaga(
  SUBMIT_FEEDBACK,
  function* ({ params: { type, message }, meta }): SagaGenerator {
    const user = yield* select(loggedInUserSelector)
    if (!(yield* select(selectIsOnline))) throw new Error(NETWORK_ERROR)
    yield* call(() =>
      reporter.captureMessage(`[${type}]: ${message}`, {
        level: 'info',
        tags: { type },
        fingerprint: [user?.email ?? 'not-logged-in'],
      }),
    )
    yield* put(submitFeedback.success())
    yield* put(successToast('Feedback Received', `Your ${type} has been sent.`))
    // Sent later, from the queue, the user is elsewhere by now.
    if (meta?.isRetry) return
    keyboard.dismiss()
    getFormById(SUBMIT_FEEDBACK)?.restart()
    yield* put(user ? goBack() : navigate(NAV_ROUTES.MENU_PAGE))
  },
).catchWith('Error submitting feedback')

function* submitFeedbackQueuedOffline(): SagaGenerator {
  const text = 'Your feedback will be sent when you are online'
  yield* put(successToast('Added to Queue', text))
  yield* put(goBack())
}

export function* feedbackSagas(): SagaGenerator {
  // Each is sent: several may come from the offline queue at once.
  yield* everyRequest(submitFeedback)
  yield* takeEvery(queuedOfflineAction(SUBMIT_FEEDBACK), submitFeedbackQueuedOffline)
}
