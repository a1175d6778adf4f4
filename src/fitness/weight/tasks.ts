import { call, put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { ownId } from '#/core/auth/currentUser'
import { NOTIFICATION_TYPES, notificationAction, successToast } from '#/core/common/actions'
import { getDate, isSameDate } from '#/core/dates/dates'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { createMutex } from '#/core/requests/mutex'
import { everyRequest } from '#/core/requests/register'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { userActions } from '#/profile/requests'
import { loadProgressOnce } from '#/training/loadProgressOnce'
import type { WeightLogEntry } from '#/training/records'
import { awaitingTrainingActions } from '#/training/requests'
import { selectWeightLog } from '#/training/selectors'

/** Each change sends the whole log, so it must start from what the change before has left. */
const oneAtATime = createMutex()

const moment = ({ weightEntryDate }: WeightLogEntry) => getDate(weightEntryDate).getTime()

const newestFirst = (entries: readonly WeightLogEntry[]) =>
  [...entries].sort((a, b) => moment(b) - moment(a))

/** Returns the log as the backend has stored it. */
function* saveLog(weightLog: readonly WeightLogEntry[]): SagaGenerator<WeightLogEntry[]> {
  const { data } = (yield* ApiService.updateUserTraining(yield* ownId(), { weightLog })).data
  const saved = data.weightLog ?? []
  if (weightLog.length && !saved.length) throw new Error('The weight log was not saved')
  return saved
}

/** The log is saved by now, so a failure here is reported by this request alone. */
function* updateAssessment(weightLog: WeightLogEntry[]): SagaGenerator {
  try {
    yield* runAsyncSaga(userActions.UPDATE_USER_DATA_WEIGHT, { weightLog })
  } catch {}
}

const notSaved = () =>
  notificationAction({
    id: 'weightLogError',
    type: NOTIFICATION_TYPES.NEGATIVE,
    title: 'Failed to log weight entry',
    description: 'Weight entry not saved',
  })

const logWeight = new AsyncSaga(
  awaitingTrainingActions.LOG_WEIGHT,
  ({ params: { weightData, form } }) =>
    oneAtATime(function* (): SagaGenerator {
      if (Number.isNaN(moment(weightData))) throw new Error('The date of the weight is unreadable')
      yield* loadProgressOnce()
      const others = (yield* select(selectWeightLog)).filter(
        ({ weightEntryDate }) => !isSameDate(weightEntryDate, weightData.weightEntryDate),
      )
      const weightLog = yield* saveLog(newestFirst([weightData, ...others]))
      yield* put(logWeight.success({ weightLog }))
      yield* call(form.restart)
      yield* put(successToast('Success', 'Weight Log Updated', 'weightLogSuccess'))
      yield* updateAssessment(weightLog)
    }),
).catch(function* (): SagaGenerator {
  yield* put(logWeight.error('Error updating weight log'))
  yield* put(notSaved())
})

const deleteWeightEntry = new AsyncSaga(
  awaitingTrainingActions.DELETE_WEIGHT_ENTRY,
  ({ params: { weightData } }) =>
    oneAtATime(function* (): SagaGenerator {
      const { weight, weightEntryDate } = weightData
      if (!weightEntryDate) throw new Error('The entry has no date')
      yield* loadProgressOnce()
      const held = yield* select(selectWeightLog)
      const remaining = held.filter((entry) => entry.weightEntryDate !== weightEntryDate)
      const weightLog = yield* saveLog(newestFirst(remaining))
      yield* put(deleteWeightEntry.success({ weightLog }))
      yield* put(successToast('Success', 'Weight Entry Deleted', 'weightDeleteSuccess'))
      const wasNewest = held[0]?.weightEntryDate === weightEntryDate && held[0]?.weight === weight
      if (wasNewest || !weightLog.length) yield* updateAssessment(weightLog)
    }),
).catch(function* (): SagaGenerator {
  yield* put(deleteWeightEntry.error('Error deleting weight entry'))
  yield* put(notSaved())
})

export function* weightLogSagas(): SagaGenerator {
  yield* everyRequest(logWeight, deleteWeightEntry)
}
