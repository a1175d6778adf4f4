import { authActions } from '#/core/auth/actions'
import { parkRequest, queueActions } from '#/core/offline/actions'
import { sendQueue } from '#/core/offline/outbox'
import { type RequestAction, request } from '#/core/requests/request'
import { type Action, action, successType } from '#/core/requests/requestType'
import { user } from '#/profile/slice'
import { type Answers, refusal, startFeature } from '#/testing/startFeature'
import { token } from '#/testing/token'
import type { PTData } from '#/training/records'
import { progressOf, type SavedProgress } from '#/training/records'
import { awaitingTrainingActions as actions } from '#/training/requests'
import { queueListsBeforeReset } from '#/training/saveLists'
import { AwaitingTrainingState, awaitingTraining } from '#/training/slice'
import { progressSagas } from '#/training/tasks/progress'
import { ptScoreSagas } from '#/training/tasks/ptScore'

const RECORD = 'GET /user/users/u1/info/training'
const SAVE = 'PUT /user/users/u1/info/training'

const held = {
  packingList: ['socks'],
  financeList: ['bank'],
  ptHistory: [{ time: 1 }],
  weightLog: [{ weight: '172', weightEntryDate: 2 }],
  completedFlashcards: { ranks: ['airman'] },
  recentQuizScores: { ranks: 4 },
}

function start(answers: Answers = {}, state: object = held, access: string | null = token(600)) {
  const feature = startFeature({
    slices: { awaitingTraining, user },
    state: { awaitingTraining: AwaitingTrainingState(state) },
    tasks: [progressSagas, ptScoreSagas, sendQueue],
    answers,
    access,
  })
  const { store, sent } = feature
  return {
    ...feature,
    progress: () => store.getState().awaitingTraining,
    restore: (saved: SavedProgress) => store.dispatch(request(actions.INITIALIZE_STATE, saved)),
    tick(...ids: string[]) {
      for (const id of ids) {
        const isGuest = access === null
        store.dispatch(action(actions.TICK_ITEM, { list: 'packingList', id, isGuest }))
        store.dispatch(request(actions.SAVE_PACKING_LIST))
      }
    },
    saves: () => sent().flatMap(([path, body]) => (path === SAVE ? [body] : [])),
  }
}

const wait = (ms: number) => jest.advanceTimersByTimeAsync(ms)

beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask'] }))
afterEach(() => jest.useRealTimers())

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
  const { restore, progress } = start()
  restore(saved)
  expect(progress().toObject()).toMatchObject({ ...held, ...changed })
})

test('a burst of ticks is shown at once and saved together, two seconds after the last', async () => {
  const { tick, progress, saves } = start({ [RECORD]: { packingList: ['socks'] } })
  tick('shoes', 'socks')
  await wait(1900)
  tick('papers')
  expect(progress().packingList).toEqual(['shoes', 'papers'])
  await wait(1900)
  expect(saves()).toEqual([])
  await wait(200)
  expect(saves()).toEqual([{ packingList: ['shoes', 'papers'] }])
})

test.each<[string, unknown, string[]]>([
  ['keeps what another device has saved', { packingList: ['papers'] }, ['shoes', 'papers']],
  ['begins the record of a new account', refusal(404), ['shoes']],
])('a tick made before the record is read %s', async (_, record, packingList) => {
  const { tick, saves } = start({ [RECORD]: record })
  tick('shoes')
  await wait(2000)
  expect(saves()).toEqual([{ packingList }])
})

test('ticks that could not be saved are saved by the offline queue', async () => {
  const answers: Answers = { [RECORD]: refusal(503) }
  const { tick, saves, toasts, progress } = start(answers)
  tick('shoes')
  await wait(2000)
  expect(toasts()).toEqual(['Packing List not saved to user profile'])
  expect(saves()).toEqual([])

  answers[RECORD] = { packingList: ['socks', 'papers'] }
  await wait(5000)
  expect(saves()).toEqual([{ packingList: ['socks', 'shoes', 'papers'] }])
  expect(progress().unsaved).toEqual({})
})

test('what was unsaved when the session ran out is merged into the lists of the next sign-in', async () => {
  const changed = {
    packingList: ['socks', 'shoes'],
    ptHistory: [{ time: 3 }, { time: 1 }],
    unsaved: { packingList: ['socks', 'papers'], ptHistory: [{ time: 1 }] },
  }
  const last = start({}, changed)
  await last.run(queueListsBeforeReset)
  const [item] = last.store.getState().offlineQueue.queuedItems
  expect(item?.madeBy).toBe('u1')
  last.store.dispatch(action(queueActions.CLEAR_QUEUE, {}))

  const read = { packingList: ['socks', 'papers', 'tent'], ptHistory: [{ time: 2 }, { time: 1 }] }
  const { store, saves, progress } = start({ [RECORD]: read }, {})
  store.dispatch(parkRequest({ ...item, queueId: item?.id } as RequestAction))
  await wait(5000)
  const packingList = ['socks', 'shoes', 'tent']
  const ptHistory = [{ time: 3 }, { time: 2 }, { time: 1 }]
  expect(saves()).toEqual([{ ptHistory }, { packingList }])
  expect(progress()).toMatchObject({ packingList, ptHistory, unsaved: {} })
})

test('a tick made while earlier ones are being saved is not lost when its own save fails', async () => {
  const answers: Answers = { [RECORD]: { packingList: ['socks'] }, [SAVE]: refusal(500) }
  const { tick, progress, restore } = start(answers)
  tick('shoes')
  await wait(2000)

  answers[SAVE] = () => {
    answers[RECORD] = { packingList: ['socks', 'shoes'] }
    answers[SAVE] = refusal(500)
    tick('papers')
  }
  await wait(7000)
  restore(progressOf({ packingList: ['socks', 'shoes'] }))
  expect(progress().packingList).toEqual(['socks', 'shoes', 'papers'])
})

test('ticks whose save the end of the app cut off are saved after the next start', async () => {
  const first = start({ [RECORD]: { packingList: ['socks'] } })
  first.tick('shoes')

  const record = { packingList: ['papers'] }
  const { restore, saves } = start({ [RECORD]: record }, first.progress().toObject())
  restore(progressOf(record))
  await wait(0)
  expect(saves()).toEqual([{ packingList: ['shoes', 'papers'] }])
})

test.each([
  ['at once', 0],
  ['later', 2000],
])('a guest’s ticks stay out of the account that signs in %s', async (_, pause) => {
  const record = { packingList: ['papers'] }
  const { tick, progress, saves, restore, signIn } = start({ [RECORD]: record }, {}, null)
  tick('shoes')
  await wait(pause)
  expect(progress().packingList).toEqual(['shoes'])
  signIn('u1')
  restore(progressOf(record))
  await wait(2000)
  expect(progress().packingList).toEqual(['papers'])
  expect(JSON.stringify(saves())).not.toContain('shoes')
})

test('a guest’s ticks and scores go into the account that is created', async () => {
  const guest = { packingList: ['shoes'], ptHistory: [{ time: 1 }] }
  const { store, progress, saves, restore } = start({ [RECORD]: refusal(404) }, guest, null)
  const session = token(600)
  const payload = { token: session, refreshToken: session }
  store.dispatch({ type: successType(authActions.CREATE_ACCOUNT), payload } as Action)
  restore(progressOf(null))
  await wait(0)
  expect(saves()).toEqual([{ packingList: guest.packingList }, { ptHistory: guest.ptHistory }])
  expect(progress()).toMatchObject({ ...guest, unsaved: {} })
})

const ptData: PTData = {
  age: '25',
  gender: 'm',
  waist: '32',
  run: '9:12',
  pushUps: '67',
  sitUps: '58',
}
const form = () => ({ restart: jest.fn() }) as never

test('a score shows at once, goes before the saved history, and stays when it can’t be saved', async () => {
  const answers: Answers = { [RECORD]: { ptHistory: [{ time: 2 }] }, [SAVE]: {} }
  const { request: run, progress, toasts, saves, restore } = start(answers, {})
  await run(actions.CALCULATE_PT_SCORE, { ptData, form: form() })
  const first = { total: 100, pass: true, run: '9:12' }
  expect(progress().currentPTCalculatorScore).toMatchObject({ ...first, runMax: 816 })
  expect(saves()).toEqual([])
  await wait(0)
  expect(saves()).toMatchObject([{ ptHistory: [first, { time: 2 }] }])

  answers[RECORD] = { ptHistory: progress().ptHistory }
  answers[SAVE] = refusal(500)
  await run(actions.CALCULATE_PT_SCORE, { ptData: { ...ptData, run: '20:00' }, form: form() })
  await wait(0)
  expect(toasts()).toEqual(['PT Score not saved to user profile'])
  const second = { total: 40, pass: false }
  expect(progress().ptHistory).toMatchObject([second, first, { time: 2 }])

  answers[SAVE] = {}
  restore(progressOf({ ptHistory: [...progress().ptHistory.slice(1)] }))
  await wait(0)
  expect(saves().at(-1)).toMatchObject({ ptHistory: [second, first, { time: 2 }] })
})

test('saves that a 401 refuses are repeated, without a toast', async () => {
  const answers: Answers = { [RECORD]: {} }
  const refuseOnce = () => {
    answers[SAVE] = () => {
      answers[SAVE] = {}
      return refusal(401)
    }
  }
  const { request: run, tick, saves, toasts } = start(answers, {})
  refuseOnce()
  tick('shoes')
  await wait(4000)
  refuseOnce()
  await run(actions.CALCULATE_PT_SCORE, { ptData, form: form() })
  await wait(0)
  const packingList = { packingList: ['shoes'] }
  const ptHistory = { ptHistory: [{ total: 100 }] }
  expect(saves()).toMatchObject([packingList, packingList, ptHistory, ptHistory])
  expect(toasts()).toEqual([])
})

test('an age without a bracket gives no score', async () => {
  const { request: run, progress } = start({}, {})
  const params = { ptData: { ...ptData, age: '100' }, form: form() }
  await expect(run(actions.CALCULATE_PT_SCORE, params)).rejects.toThrow('Enter a valid age')
  expect(progress()).toMatchObject({ ptHistory: [], ptCalculatorDefaults: { age: '100' } })
})

test('a deleted score goes only once that is saved', async () => {
  const answers: Answers = { [RECORD]: held, [SAVE]: refusal(500) }
  const { request: run, progress } = start(answers)
  await expect(run(actions.DELETE_PT_SCORE, { score: { time: 1 } })).rejects.toThrow()
  expect(progress().ptHistory).toEqual([{ time: 1 }])
  answers[SAVE] = {}
  await run(actions.DELETE_PT_SCORE, { score: { time: 1 } })
  expect(progress().ptHistory).toEqual([])
})
