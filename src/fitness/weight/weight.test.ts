import { latestRequest } from '#/core/requests/register'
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

/** A backend that stores each log, or refuses as `answers` say. */
function start(answers: Answers = {}, { isProgressLoaded = true, log = [newer, older] } = {}) {
  const restart = jest.fn()
  const feature = startFeature({
    slices: { awaitingTraining, user },
    state: {
      awaitingTraining: AwaitingTrainingState({ weightLog: log, isProgressLoaded }),
    },
    tasks: [
      weightLogSagas,
      function* () {
        yield* latestRequest(updateUserAssessmentWeight)
      },
    ],
    answers: {
      [SAVE]: () => (feature.sent().at(-1)?.[1] as object) ?? {},
      ...answers,
    },
  })
  const sentTo = (path: string) =>
    feature.sent().flatMap(([to, body]) => (to === path ? [body] : []))
  return {
    ...feature,
    restart,
    sentTo,
    log: () => feature.store.getState().awaitingTraining.weightLog.map(({ weight }) => weight),
    add: (weightData: WeightLogEntry) =>
      feature.request(actions.LOG_WEIGHT, { weightData, form: { restart } as never }),
    remove: (weightData: WeightLogEntry) =>
      feature.request(actions.DELETE_WEIGHT_ENTRY, { weightData }),
  }
}

test('one entry a day is kept, newest first, also when requests overlap', async () => {
  const { add, log, sentTo, toasts, restart } = start()
  await Promise.all([
    add(entry('174', '2026-05-20T21:00')),
    add(entry('177', '2026-05-10T21:00')),
    add(entry('180', '2026-04-01T21:00')),
  ])
  expect(log()).toEqual(['174', '177', '178', '180'])
  expect(sentTo(ASSESS)).toEqual(Array(3).fill({ weight: '174' }))
  expect(restart).toHaveBeenCalledTimes(3)
  expect(toasts()).toEqual(Array(3).fill('Weight Log Updated'))
})

test('only deleting the newest entry changes the weight of the assessment', async () => {
  const { remove, log, sentTo } = start()
  await remove(older)
  expect([log(), sentTo(ASSESS)]).toEqual([['175'], []])
  await remove(newer)
  expect([log(), sentTo(ASSESS)]).toEqual([[], [{ weight: 0 }]])
})

test('a log that was not read yet is read before it is written', async () => {
  const saved = { [RECORD]: { weightLog: [older] } }
  const { add, log } = start(saved, { isProgressLoaded: false, log: [] })
  await add(newer)
  expect(log()).toEqual(['175', '178'])

  const unreadable = start({ [RECORD]: refusal(500) }, { isProgressLoaded: false, log: [] })
  await expect(unreadable.add(newer)).rejects.toBe('Error updating weight log')
  expect(unreadable.sentTo(SAVE)).toEqual([])
  expect(unreadable.toasts()).toEqual(['Weight entry not saved'])
})

test('a failed update of the assessment leaves the saved log, and is reported by itself', async () => {
  const { add, log, toasts, errors } = start({ [ASSESS]: refusal(500) })
  await add(entry('170', '2026-05-28T08:00'))
  await new Promise((resolve) => setTimeout(resolve))
  expect(log()).toEqual(['170', '175', '178'])
  expect(toasts()).toEqual(['Weight Log Updated'])
  expect(errors()).toEqual([['Error while updating user weight data', true]])
})

test('a refused save leaves the log and the form', async () => {
  const { add, remove, log, restart, toasts } = start({ [SAVE]: refusal(500) })
  await expect(add(entry('170', '2026-05-28T08:00'))).rejects.toBe('Error updating weight log')
  await expect(remove(newer)).rejects.toBe('Error deleting weight entry')
  expect([log(), restart.mock.calls]).toEqual([['175', '178'], []])
  expect(toasts()).toEqual(Array(2).fill('Weight entry not saved'))
})
