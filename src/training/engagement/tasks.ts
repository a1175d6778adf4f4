/*
 * Reports what members waiting for training do in the app. Reports come in two ways: as
 * LOG_ATP_ACTION requests, or from watchers that see other actions pass and run the same saga
 * through log. Either way the saga itself decides whether the member's actions are sent.
 */
import { put, select, takeEvery } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { type NavigateParams, navigationActions } from '#/core/navigation/requests'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { everyRequest } from '#/core/requests/register'
import { noLoadingOverlay, type RequestAction } from '#/core/requests/request'
import type { Action } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { messageActions } from '#/messaging/requests'
import { ownRecord } from '#/profile/ownRecord'
import { isATPSelector } from '#/profile/selectors'
import {
  atpEngagementActions,
  atpEngagementTypes,
  atpNavigationEngagementTypes,
  type Engagement,
} from '#/training/engagement/requests'
import { awaitingTrainingActions } from '#/training/requests'

const logATPAction = new AsyncSaga(
  atpEngagementActions.LOG_ATP_ACTION,
  function* ({ params: { type } }): SagaGenerator {
    const user = yield* ownRecord()
    // Without an own record, or for a member who isn't waiting for training, nothing is sent, but
    // the request still succeeds below.
    if (user && (yield* select(isATPSelector))) yield* ApiService.logATPEngagement(user.id, type)
    yield* put(logATPAction.success())
  },
  noLoadingOverlay,
).catchWith('Error reporting engagement', false)

/**
 * Runs the saga in place, without dispatching a request. The action has no retry option or lane,
 * unlike one from reportEngagement.
 */
const log = (type: Engagement) =>
  logATPAction.saga({ type: logATPAction.REQUEST, params: { type } })

/**
 * The wider type lets any route name be looked up; one that isn't listed gives undefined.
 */
const engagementOf: Readonly<Record<string, Engagement>> = atpNavigationEngagementTypes

export function* engagementSagas(): SagaGenerator {
  yield* everyRequest(logATPAction)
  yield* takeEvery(awaitingTrainingActions.INITIALIZE_STATE, () =>
    log(atpEngagementTypes.OPENED_APP),
  )
  yield* takeEvery(
    messageActions.SEND_MESSAGE,
    function* ({ meta, repeats }: RequestAction): SagaGenerator {
      // A message sent again has been counted at its first attempt.
      if (!meta?.isRetry && !repeats) yield* log(atpEngagementTypes.SENT_MESSAGE)
    },
  )
  yield* takeEvery(
    navigationActions.NAVIGATE,
    function* ({ params }: Action<{ params: NavigateParams }>): SagaGenerator {
      // Opening the messages page or the messages tab gives openedMessages; a route without an
      // entry is not reported.
      const engagement = engagementOf[params.route]
      if (engagement) yield* log(engagement)
    },
  )
}
