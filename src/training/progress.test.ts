import { createForm } from 'final-form'
import { AuthState } from '#/core/auth/slice'
import { showForm } from '#/core/forms/registry'
import type { Action } from '#/core/requests/requestType'
import { answerRequests } from '#/testing/services'
import { startStore } from '#/testing/store'
import { token } from '#/testing/token'
import { progressOf, type SavedProgress } from '#/training/records'
import { awaitingTrainingActions, PACKING_LIST_FORM } from '#/training/requests'
import { AwaitingTrainingState, awaitingTraining } from '#/training/slice'
import { awaitingTrainingSagas, loadProgressOnce } from '#/training/tasks'

const held = {
  packingList: ['socks'],
  financeList: ['bank'],
  ptHistory: [{ time: 1 }],
  weightLog: [{ weight: '172', weightEntryDate: 2 }],
  completedFlashcards: { ranks: ['airman'] },
  recentQuizScores: { ranks: 4 },
}

function start(access: string | null = token(600)) {
  const signedIn = AuthState({ token: access, refreshToken: access })
  return startStore(
    {
      auth: () => signedIn,
      awaitingTraining: (state = AwaitingTrainingState(held), action: Action) =>
        awaitingTraining(state, action),
    },
    awaitingTrainingSagas,
  )
}

test.each<[string, SavedProgress, object]>([
  ['what could not be read, and a guest’s own lists, stay', {}, {}],
  [
    'lists that a record lacks become empty',
    progressOf({ packingList: ['shoes'] }),
    { packingList: ['shoes'], financeList: [], ptHistory: [], weightLog: [] },
  ],
  [
    'what the device keeps replaces what is held',
    { storedFlashcardData: {}, recentQuizScores: { ranks: 9 } },
    { completedFlashcards: {}, recentQuizScores: { ranks: 9 } },
  ],
])('restored progress: %s', (_, saved, changed) => {
  const { store } = start()
  store.dispatch({ type: awaitingTrainingActions.INITIALIZE_STATE, params: saved } as Action)
  expect(store.getState().awaitingTraining.toObject()).toMatchObject({ ...held, ...changed })
})

test('a list is saved whole only after the saved one has been read', async () => {
  const answer = { status: 500, body: '{}' }
  const requests = answerRequests(() => answer)
  const { store, run } = start()
  const form = createForm<Record<string, boolean>>({ onSubmit: () => undefined })
  form.registerField('shoes', () => undefined, { value: true })
  showForm(PACKING_LIST_FORM, form)
  form.change('shoes', true)

  await expect(run(loadProgressOnce)).rejects.toThrow()
  expect(store.getState().awaitingTraining.packingList).toEqual(['socks'])

  Object.assign(answer, { status: 200, body: '{"data":{"packingList":["papers"]}}' })
  await run(loadProgressOnce)
  await run(loadProgressOnce)
  expect(requests).toHaveLength(2)
  expect(form.getState().values).toEqual({ papers: true, shoes: true })
})

test('a guest’s save reads nothing from the backend', async () => {
  const requests = answerRequests(() => ({ body: '{}' }))
  await start(null).run(loadProgressOnce)
  expect(requests).toEqual([])
})
