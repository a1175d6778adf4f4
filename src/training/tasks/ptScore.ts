import type { FormApi } from 'final-form'
import { call, put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { selectSessionUserId } from '#/core/auth/selectors'
import { NOTIFICATION_TYPES, notificationAction } from '#/core/common/actions'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import { action } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { now } from '#/core/time'
import { historyEntryOf, scorePT } from '#/fitness/ptScore'
import { keyboard } from '#/platform/keyboard'
import type { PTHistoryEntry, PTScore } from '#/training/records'
import { reloadTraining } from '#/training/reloadTraining'
import { awaitingTrainingActions as actions } from '#/training/requests'
import { queueUnsavedLists } from '#/training/saveLists'
import { selectPTCalculatorDefaults, selectPTHistory } from '#/training/selectors'

const calculatePTScore = new AsyncSaga(
  actions.CALCULATE_PT_SCORE,
  function* ({ params: { ptData, form } }): SagaGenerator {
    const score = scorePT(ptData, now())
    yield* reloadTraining()
    const ptHistory = yield* historyWith(score)
    yield* saveHistory(ptHistory)
    yield* showScore(score, form)
    yield* markSaved(ptHistory)
  },
).catch(function* (_, { params: { ptData, form } }): SagaGenerator {
  // Without a score, as for an age that the tables don't cover, this throws the failure again.
  const score = scorePT(ptData, now())
  yield* put(
    notificationAction({
      id: 'ptHistoryError',
      type: NOTIFICATION_TYPES.NEGATIVE,
      title: 'Failed to Save PT Score',
      description: 'PT Score not saved to user profile',
    }),
  )
  yield* put(action(actions.LIST_UNSAVED, { list: 'ptHistory' }))
  yield* showScore(score, form)
  yield* queueUnsavedLists()
})

function* historyWith(score: PTScore): SagaGenerator<PTHistoryEntry[]> {
  return [historyEntryOf(score), ...(yield* select(selectPTHistory))]
}

function* saveHistory(ptHistory: readonly PTHistoryEntry[]): SagaGenerator {
  const id = yield* select(selectSessionUserId)
  if (id) yield* ApiService.updateUserTraining(id, { ptHistory })
}

const markSaved = (entries: readonly PTHistoryEntry[]) =>
  put(action(actions.LIST_SAVED, { list: 'ptHistory', entries }))

/** The age, gender and waist stay in the form for the next calculation. */
function* showScore(score: PTScore, form: Pick<FormApi, 'restart'>): SagaGenerator {
  const defaults = yield* select(selectPTCalculatorDefaults)
  yield* call(keyboard.dismiss)
  form.restart(defaults)
  const updatedPtHistory = yield* historyWith(score)
  yield* put(calculatePTScore.success({ score, updatedPtHistory }))
}

const deletePTScore = new AsyncSaga(
  actions.DELETE_PT_SCORE,
  function* ({ params: { score } }): SagaGenerator {
    yield* reloadTraining()
    const history = yield* select(selectPTHistory)
    const remaining = history.filter(({ time }) => time !== score.time)
    yield* saveHistory(remaining)
    yield* put(deletePTScore.success(remaining))
    yield* markSaved(remaining)
  },
)

export function* ptScoreSagas(): SagaGenerator {
  yield* latestRequest(calculatePTScore, deletePTScore)
}
