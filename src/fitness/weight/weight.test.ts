import { createForm, type FormApi } from 'final-form'
import { commonActions } from '#/core/common/actions'
import { showForm } from '#/core/forms/registry'
import { sendQueue } from '#/core/offline/outbox'
import { latestRequest } from '#/core/requests/register'
import { request } from '#/core/requests/request'
import type { RequestType } from '#/core/requests/requestType'
import { NETWORK_ERROR } from '#/core/requests/SagaError'
import { selectWeightLog } from '#/fitness/weight/selectors'
import { weightLogSagas } from '#/fitness/weight/tasks'
import { user } from '#/profile/slice'
import { updateUserAssessmentWeight } from '#/profile/tasks/weight'
import { type Answers, refusal, startFeature } from '#/testing/startFeature'
import type { WeightLogEntry } from '#/training/records'
import { awaitingTrainingActions as actions } from '#/training/requests'
import { AwaitingTrainingState, awaitingTraining } from '#/training/slice'

const RECORD = 'GET /user/users/u1/info/training'
const SAVE = 'PUT /user/users/u1/info/training'
const ASSESS = 'PUT /user/users/u1/info/assessment'

const entry = (weight: string, date: string): WeightLogEntry => ({
  weight,
  weightEntryDate: date,
})
const older = entry('178', '2026-05-01T08:00')
const newer = entry('175', '2026-05-20T08:00')

/** A backend that holds `saved`, and refuses as `answers` say. */
function start(answers: Answers = {}, saved = [newer, older]) {
  const restart = jest.fn()
  const form = createForm<{ weight?: string }>({ onSubmit: () => {} })
  showForm(actions.LOG_WEIGHT, { ...form, restart } as FormApi)
  const feature = startFeature({
    slices: { awaitingTraining, user },
    state: { awaitingTraining: AwaitingTrainingState({ weightLog: saved }) },
    tasks: [
      weightLogSagas,
      sendQueue,
      function* () {
        yield* latestRequest(updateUserAssessmentWeight)
      },
    ],
    answers: {
      [RECORD]: () => sentTo(SAVE).at(-1) ?? { weightLog: saved },
      [SAVE]: () => sentTo(SAVE).at(-1),
      ...answers,
    },
  })
  const sentTo = (path: string) =>
    feature.sent().flatMap(([to, body]) => (to === path ? [body] : []))
  const { store } = feature
  /** Dispatches them at once, as pages do, and waits until each has been tried. */
  async function change(
    type: RequestType<{ weightData: WeightLogEntry }, unknown>,
    entries: WeightLogEntry[],
  ) {
    for (const weightData of entries) store.dispatch(request(type, { weightData }))
    while (store.getState().offlineQueue.queuedItems.some(({ isSending = false }) => isSending))
      await new Promise((resolve) => setTimeout(resolve))
  }
  return {
    ...feature,
    form,
    restart,
    sentTo,
    log: () => selectWeightLog(feature.store.getState()).map(({ weight }) => weight),
    add: (...entries: WeightLogEntry[]) => change(actions.LOG_WEIGHT, entries),
    remove: (entry: WeightLogEntry) => change(actions.DELETE_WEIGHT_ENTRY, [entry]),
  }
}

test('one entry a day is kept, newest first, also when requests overlap', async () => {
  const { add, log, sentTo, toasts, restart } = start()
  await add(
    entry('174', '2026-05-20T21:00'),
    entry('177', '2026-05-10T21:00'),
    entry('180', '2026-04-01T21:00'),
  )
  expect(log()).toEqual(['174', '177', '178', '180'])
  expect(sentTo(ASSESS)).toEqual(Array(3).fill({ weight: '174' }))
  expect(restart).toHaveBeenCalledTimes(3)
  expect(toasts()).toEqual(Array(3).fill('Weight Log Updated'))
})

test('a late answer leaves the next weight in the form', async () => {
  const { add, form, restart } = start()
  form.change('weight', '172')
  await add(entry('174', '2026-05-20T21:00'))
  expect(restart).not.toHaveBeenCalled()
  await add(entry('172', '2026-05-21T21:00'))
  expect(restart).toHaveBeenCalledTimes(1)
})

test('only deleting the newest entry changes the weight of the assessment', async () => {
  const { remove, log, sentTo } = start()
  await remove(older)
  expect([log(), sentTo(ASSESS)]).toEqual([['175'], []])
  await remove(newer)
  expect([log(), sentTo(ASSESS)]).toEqual([[], [{ weight: 0 }]])
})

test('changes without a network are shown, and join the log that the backend holds by then', async () => {
  const { add, remove, log, store, restart, answers, sentTo, errors } = start({
    [RECORD]: new Error(NETWORK_ERROR),
  })
  store.dispatch({ type: commonActions.OFFLINE })
  await add(entry('170', '2026-05-28T08:00'), entry('171', '2026-05-28T09:00'))
  await remove(older)
  expect(log()).toEqual(['171', '175'])
  expect(selectWeightLog(store.getState())[0]?.isUnsent).toBe(true)
  expect([restart.mock.calls.length, errors()]).toEqual([2, []])

  const fromAnotherPhone = { weightLog: [entry('176', '2026-05-25T08:00'), newer, older] }
  answers[RECORD] = () => sentTo(SAVE).at(-1) ?? fromAnotherPhone
  store.dispatch({ type: commonActions.ONLINE })
  while (store.getState().offlineQueue.queuedItems.size)
    await new Promise((resolve) => setTimeout(resolve))
  expect(log()).toEqual(['171', '176', '175'])
  expect(selectWeightLog(store.getState())[0]?.isUnsent).toBeUndefined()
  expect([restart.mock.calls.length, errors()]).toEqual([2, []])
})

test('a failed update of the assessment leaves the saved log, and is reported by itself', async () => {
  const { add, log, toasts, errors } = start({ [ASSESS]: refusal(403) })
  await add(entry('170', '2026-05-28T08:00'))
  expect(log()).toEqual(['170', '175', '178'])
  expect(toasts()).toEqual(['Weight Log Updated'])
  expect(errors()).toEqual([['Error while updating user weight data', true]])
})

test.each([
  ['read', RECORD],
  ['saved', SAVE],
])('a log that cannot be %s stays, and so does the form', async (_, request) => {
  const { add, remove, log, restart, toasts, errors } = start({ [request]: refusal(403) })
  await add(entry('170', '2026-05-28T08:00'))
  await remove(newer)
  expect([log(), restart.mock.calls]).toEqual([['175', '178'], []])
  expect(errors()).toEqual([
    ['Error updating weight log', true],
    ['Error deleting weight entry', true],
  ])
  expect(toasts()).toEqual(Array(2).fill('Weight entry not saved'))
})
