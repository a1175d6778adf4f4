/*
 * Measures what the store costs when it is full: the time of one action, of a restore from the
 * device, and the longest stretch for which a save blocks everything else. Made-up lists are
 * written to the key-value store and read back through Persistence, and the hold is measured on
 * that restored store. The action is timed last, on a second store with the app's tasks running.
 */
import { Record } from 'immutable'
import { useEffect } from 'react'
import { rootSaga } from '#/app/rootSaga'
import { persisted, slices } from '#/app/slices'
import { removeError } from '#/core/common/actions'
import { parkRequest } from '#/core/offline/actions'
import type { Action } from '#/core/requests/requestType'
import { createStore } from '#/core/store/createStore'
import { Persistence } from '#/core/store/Persistence'
import type { Slices } from '#/core/store/rootReducer'
import { createTaskRunner } from '#/core/store/taskRunner'
import { keyValueStore } from '#/platform/keyValueStore'
import { secureStore } from '#/platform/secureStore'

/** What a busy recruiter's phone holds, in milliseconds each. */
export interface StoreCosts {
  /**
   * The median over batches, for a single dispatch.
   */
  action: number
  restore: number
  /**
   * The longest single block while a change is saved, not the time of the whole save.
   */
  held: number
}

const many = <T,>(count: number, make: (index: number) => T) =>
  Array.from({ length: count }, (_, i) => make(i))

const referrals = many(2000, (index) => ({
  id: `referral-${index}`,
  sort: `referral_2026-01-01T00:00:00.000Z_${index}`,
  firstName: 'Marisol',
  lastName: `Okonkwo-Lindqvist ${index}`,
  email: `lead.${index}@example.test`,
  phoneNumber: '5555550100',
  status: 'new',
  completed: index % 3 === 0,
  notes: 'Asked about working with aircraft. Prefers to be called after school, before six.',
  updates: many(3, (step) => ({ at: `2026-01-0${step + 1}T08:00:00.000Z`, status: 'contacted' })),
}))
const scores = many(300, (index) => ({
  date: 1_767_000_000_000 + index,
  pushUps: 42,
  sitUps: 50,
  run: 780,
}))
const parked = many(200, (index) => ({
  type: 'SEND_MESSAGE_VIA_SMS',
  params: referrals[index],
  meta: { retryOnFail: true, globalLoad: true },
  madeBy: null,
}))

const CHANGE = 'CHANGE'

/** Holds a list, which the action CHANGE replaces by an equal one. */
function holding(field: string) {
  // A Record, like the slices it stands beside, so that it is updated in the same way.
  const initial = Record<{ [field: string]: unknown[] }>({ [field]: [] })()
  // The copy has equal entries but is a new array, so the slice counts as changed and has to be
  // saved again.
  return (state = initial, { type }: Action) =>
    type === CHANGE ? state.update(field, (list) => [...list]) : state
}

const large = { referral: holding('referrals'), awaitingTraining: holding('ptHistory') }
/**
 * The later spread wins: the two large slices take the place of the app's own.
 */
const all = { ...slices, ...large } as unknown as Slices

/** One action through every slice, with every task list waiting. */
function costOfAction() {
  const { store, actions } = createStore(all)
  const tasks = createTaskRunner(store)
  tasks.run(rootSaga)
  tasks.listenTo(actions)
  // One dispatch is too short for the clock, so 200 are timed together and divided.
  const batch = 200
  const costs = many(51, (index) => {
    const start = performance.now()
    for (let count = 0; count < batch; count++) store.dispatch(removeError(`${index}-${count}`))
    return (performance.now() - start) / batch
  })
  // Of 51 sorted values, index 25 is the middle one, so a few slow batches don't shift the result.
  return costs.toSorted((a, b) => a - b)[25] ?? Number.NaN
}

async function costOfRestore() {
  const write = (slice: string, state: object) =>
    keyValueStore.set(`root.${slice}`, JSON.stringify({ owner: null, state }))
  await write('referral', { referrals })
  await write('awaitingTraining', { ptHistory: scores })
  await write('offlineQueue', { queuedItems: parked })
  const { store } = createStore(all)
  // The clock starts after the writes and the creation of the store, so only the restore counts.
  const start = performance.now()
  const persistence = new Persistence(store, persisted, { keyValueStore, secureStore })
  await persistence.restored
  const restore = performance.now() - start
  // Guards the measurement: a restore that brought nothing back would look very fast.
  if (store.getState().offlineQueue.queuedItems.size !== parked.length) throw new Error('Not back')
  return { restore, store, persistence }
}

/** The longest time for which nothing else gets a turn while something is done. */
async function longestHold(doing: () => Promise<unknown>) {
  // The two ports keep sending each other a message, and each arrival needs a free thread.
  // Arrivals at 0, 5 and 45 ms mean that something held it for up to 40 ms.
  const { port1, port2 } = new MessageChannel()
  let last = performance.now()
  let longest = 0
  port1.onmessage = () => {
    const present = performance.now()
    longest = Math.max(longest, present - last)
    last = present
    port2.postMessage(null)
  }
  port2.postMessage(null)
  await doing()
  // Lets a message that was held up until the very end arrive and be counted.
  await new Promise((resolve) => setTimeout(resolve))
  // Ends the exchange, which would otherwise go on and disturb the next measurement.
  port1.close()
  return longest
}

async function measure(): Promise<StoreCosts> {
  const { restore, store, persistence } = await costOfRestore()
  // Changes both large lists and parks one more request, so the flush has all three slices to
  // write.
  const held = await longestHold(() => {
    store.dispatch({ type: CHANGE })
    store.dispatch(parkRequest({ type: 'SEND_MESSAGE_VIA_SMS', params: {} }))
    return persistence.flush()
  })
  return { action: costOfAction(), restore, held }
}

/** Measures the store where it runs, in the browser, and leaves the result as `storeCosts`. */
export function App() {
  useEffect(() => {
    void measure().then((storeCosts) => Object.assign(globalThis, { storeCosts }))
  }, [])
  return null
}
