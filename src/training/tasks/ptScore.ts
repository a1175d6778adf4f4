/*
 * Scores fitness tests and keeps their history, newest first. A calculation updates the store at
 * once and hands the save to a second request, so a failed save costs neither the score nor its
 * place in the history. Deleting works the other way round: the service is updated first and the
 * store follows.
 */
import { call, put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { selectSessionUserId } from '#/core/auth/selectors'
import { NOTIFICATION_TYPES, notificationAction } from '#/core/common/actions'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { action } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { now } from '#/core/time'
import { historyEntryOf, scorePT } from '#/fitness/ptScore'
import { keyboard } from '#/platform/keyboard'
import { reloadTraining } from '#/training/reloadTraining'
import { awaitingTrainingActions as actions } from '#/training/requests'
import { queueUnsavedLists, saveList } from '#/training/saveLists'
import { selectPTCalculatorDefaults, selectPTHistory } from '#/training/selectors'

const calculatePTScore = new AsyncSaga(
  actions.CALCULATE_PT_SCORE,
  function* ({ params: { ptData, form } }): SagaGenerator {
    const score = scorePT(ptData, now())
    // Marked as unsaved before the score goes in, so the store never holds the new history without
    // the mark.
    yield* put(action(actions.LIST_UNSAVED, { list: 'ptHistory' }))
    yield* call(keyboard.dismiss)
    // The age, gender and waist stay in the form for the next calculation.
    form.restart(yield* select(selectPTCalculatorDefaults))
    // The history is read here, after the form was restarted, and the new entry goes in front of
    // it.
    const updatedPtHistory = [historyEntryOf(score), ...(yield* select(selectPTHistory))]
    yield* put(calculatePTScore.success({ score, updatedPtHistory }))
    // A request of its own: the score doesn't wait for the network, and a 401 repeats the save alone.
    yield* put(request(actions.SAVE_PT_HISTORY, undefined, noLoadingOverlay))
  },
)

const savePTHistory = new AsyncSaga(actions.SAVE_PT_HISTORY, function* (): SagaGenerator {
  yield* saveList('ptHistory')
  yield* put(savePTHistory.success())
}).catch(function* (): SagaGenerator {
  yield* put(
    notificationAction({
      id: 'ptHistoryError',
      type: NOTIFICATION_TYPES.NEGATIVE,
      title: 'Failed to Save PT Score',
      description: 'PT Score not saved to user profile',
    }),
  )
  // The notice alone would leave the score on this phone; queueing the list gives it another try.
  yield* queueUnsavedLists()
})

const deletePTScore = new AsyncSaga(
  actions.DELETE_PT_SCORE,
  function* ({ params: { score } }): SagaGenerator {
    // The update below sends the whole history, so it has to start from the saved one. Made from
    // an outdated list, it would drop entries that are missing here.
    yield* reloadTraining()
    const history = yield* select(selectPTHistory)
    // The time serves as the id of an entry: all entries with the same time as the score go.
    const remaining = history.filter(({ time }) => time !== score.time)
    const id = yield* select(selectSessionUserId)
    if (id) yield* ApiService.updateUserTraining(id, { ptHistory: remaining })
    // Reached only when the update did not throw, so after a failure the entry stays in the store.
    yield* put(deletePTScore.success(remaining))
    // Tells which entries were saved, so that the history is compared with what was really sent.
    yield* put(action(actions.LIST_SAVED, { list: 'ptHistory', entries: remaining }))
  },
)

export function* ptScoreSagas(): SagaGenerator {
  yield* latestRequest(calculatePTScore, savePTHistory, deletePTScore)
}
