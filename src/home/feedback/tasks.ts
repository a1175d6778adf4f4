/*
 * Sends feedback through the reporter and then takes the user off the page. Online,
 * `submitFeedback` waits for the reporter to load, captures the message, shows a toast, empties
 * the form and leaves. Offline it fails with `NETWORK_ERROR`; a request with `retryOnFail` is then
 * queued, and the queue's action runs `submitFeedbackQueuedOffline`, which shows another toast and
 * leaves too.
 */
import { call, delay, put, race, select, takeEvery } from 'typed-redux-saga'
import { successToast } from '#/core/common/actions'
import { selectIsOnline } from '#/core/common/selectors'
import { getFormById } from '#/core/forms/registry'
import { leaveScreen } from '#/core/navigation/leaveScreen'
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

const { SUBMIT_FEEDBACK } = feedbackActions

const TIMEOUT_MS = 60_000

const submitFeedback = new AsyncSaga(
  SUBMIT_FEEDBACK,
  function* ({ params: { type, message, email }, meta }): SagaGenerator {
    // Comes before anything is captured, so feedback that ends up in the queue hasn't been
    // reported already.
    if (!(yield* select(selectIsOnline))) throw new Error(NETWORK_ERROR)
    // Without a limit, the request would not end while a browser can't fetch the client.
    const load = () => reporter.load()
    // Only the winner of the race has a value: `isLate` is undefined if the client loads first,
    // and true if the minute runs out.
    const { isLate } = yield* race({ client: call(load), isLate: delay(TIMEOUT_MS) })
    if (isLate) throw new Error(NETWORK_ERROR)
    // The fingerprint is the sender's address, or one shared text for all who have none.
    reporter.captureMessage(`[${type}]: ${message}`, {
      level: 'info',
      tags: { type },
      fingerprint: [email ?? 'not-logged-in'],
    })
    yield* put(submitFeedback.success())
    yield* put(successToast('Feedback Received', `Your ${type} has been sent.`))
    // By the time the offline queue sends it, the user has left the page.
    if (meta?.isRetry) return
    keyboard.dismiss()
    // The form is looked up by id and may not be there, in which case nothing is emptied.
    getFormById(SUBMIT_FEEDBACK)?.restart()
    yield* leaveScreen(
      NAV_ROUTES.SUBMIT_FEEDBACK_PAGE,
      email ? goBack() : navigate(NAV_ROUTES.MENU_PAGE),
    )
  },
).catchWith('Error submitting feedback')

function* submitFeedbackQueuedOffline(): SagaGenerator {
  const text = 'Your feedback will be sent when you are online'
  yield* put(successToast('Added to Queue', text))
  yield* leaveScreen(NAV_ROUTES.SUBMIT_FEEDBACK_PAGE)
}

export function* feedbackSagas(): SagaGenerator {
  // `takeLatest` would cancel all but the last message when the offline queue sends several.
  yield* everyRequest(submitFeedback)
  // Waits for the queue's own action rather than the request, so the toast doesn't promise a later
  // sending before the feedback is queued.
  yield* takeEvery(queuedOfflineAction(SUBMIT_FEEDBACK), submitFeedbackQueuedOffline)
}
