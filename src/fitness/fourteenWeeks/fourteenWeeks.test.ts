/*
 * Runs the plan's sagas in a store with scripted answers: one test as a guest, whose plan lies in
 * a memory store, the others as a member, whose requests are recorded. `start` puts the third week
 * into both the state and the backend's read, and a test overrides an answer where the two have to
 * differ. A change first reads the plan, then checks whether it is still due, then saves. So a
 * dropped change shows in `sent()` as a read without a `PUT` after it. Two tests call the plan's
 * functions directly, without a store.
 */
import { put } from 'typed-redux-saga'
import { authActions } from '#/core/auth/actions'
import { DAY } from '#/core/dates/dates'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { everyRequest } from '#/core/requests/register'
import type { Action } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import {
  changeWeek,
  closeWeek,
  completeWeek,
  type SavedPlan,
  saveStep,
} from '#/fitness/fourteenWeeks/plan'
import { fourteenWeekActions as actions } from '#/fitness/fourteenWeeks/requests'
import {
  selectCurrentWorkoutWeek,
  selectLastWorkoutDoneAt,
} from '#/fitness/fourteenWeeks/selectors'
import { FourteenWeekWorkoutState, fourteenWeekWorkoutStore } from '#/fitness/fourteenWeeks/slice'
import { fourteenWeekWorkoutSagas } from '#/fitness/fourteenWeeks/tasks'
import { secureStore } from '#/platform/secureStore'
import { user } from '#/profile/slice'
import { memoryStore } from '#/testing/memoryStore'
import { type Answers, refusal, startFeature } from '#/testing/startFeature'
import { token } from '#/testing/token'
import { NO_PROGRESS } from '#/training/records'
import { awaitingTraining } from '#/training/slice'
import { changedPlan } from '../../../local/backend/workoutPlan'

const RUNNING = { currentWorkoutWeek: 3 }
const READ = 'GET /user/users/u1/info/training'
const SAVE = 'PUT /user/users/u1/info/training'

/**
 * With `access: null` there is no member, and the state begins without a plan. Answers that a test
 * passes win over the default read.
 */
function start(
  answers: Answers,
  { access, tasks = [] }: Partial<Parameters<typeof startFeature>[0]> = {},
) {
  const feature = startFeature({
    slices: { fourteenWeekWorkoutStore, awaitingTraining, user },
    state: {
      fourteenWeekWorkoutStore: FourteenWeekWorkoutState(access === null ? {} : RUNNING),
    },
    tasks: [fourteenWeekWorkoutSagas, ...tasks],
    answers: { [READ]: RUNNING, ...answers },
    access,
  })
  return {
    ...feature,
    // `plan` is the saved state alone; `week` also counts changes that still wait in the queue,
    // and stops at 14.
    plan: () => feature.store.getState().fourteenWeekWorkoutStore,
    week: () => selectCurrentWorkoutWeek(feature.store.getState()),
  }
}

afterEach(() => jest.restoreAllMocks())

test('a guest’s plan is kept on the device through all of its steps', async () => {
  const { store: device, records } = memoryStore()
  jest.spyOn(secureStore, 'get').mockImplementation(device.get)
  jest.spyOn(secureStore, 'set').mockImplementation(device.set)
  // A key that was never written gives null, where `JSON.parse(undefined)` would throw.
  const stored = (key: string) => JSON.parse(records.get(key) ?? 'null')
  const { request: run, plan, week, sent, toasts } = start({}, { access: null })

  await run(actions.SAVE_TRAINING_SCHEDULE, { weekNumber: 1, exerciseNumber: 2 })
  expect(plan().toObject()).toMatchObject({ exercisesComplete: 2, currentWorkoutWeek: 1 })
  expect(stored('LOCAL_EXERCISES_COMPLETED')).toBe(2)
  expect(stored('LOCAL_WORKOUT_WEEK_EXPIRATION')).toBe(plan().workoutWeekExpiration)

  // Also when the requests overlap.
  const workout = { weekNumber: 1, exerciseNumber: 0, isComplete: true }
  // Run in parallel, both workouts would be added to the same old list and one would be lost; the
  // mutex makes the second start from the result of the first.
  await Promise.all([1, 2].map(() => run(actions.SAVE_TRAINING_SCHEDULE, workout)))
  await run(actions.CHANGE_WORKOUT_WEEK, { week: 13 })
  // Both workouts were still open in week 1, so the change of week took them along to week 13.
  expect(stored('LOCAL_WORKOUTS_COMPLETED')).toEqual(Array(2).fill({ weekNumber: 13, reps: 0 }))

  // The week ends with the sixth day after today, so this first request to close it is dropped and
  // both workouts stay.
  await run(actions.CLOSE_WORKOUT_WEEK, { weekNumber: 13 })
  expect(plan().completedWorkouts).toHaveLength(2)
  // Eight days on, that end has passed whatever the hour at which the test runs, and the same
  // request now removes the workouts.
  const time = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 8 * DAY)
  await run(actions.CLOSE_WORKOUT_WEEK, { weekNumber: 13 })
  time.mockRestore()
  expect(plan().toObject()).toMatchObject({ completedWorkouts: [], workoutWeekExpiration: null })

  await run(actions.SAVE_TRAINING_SCHEDULE, { ...workout, weekNumber: 13 })
  // The second 15 is due again: the stored week 15 is bound to 14, which is 15 - 1. Week 14 is
  // still listed once, because the completed weeks go through a set.
  for (const newWeek of [14, 15, 15]) await run(actions.COMPLETE_WORKOUT_WEEK, { newWeek })
  expect(plan().completedWorkouts[0]?.weekCompletedDate).toBeTruthy()
  expect(stored('LOCAL_WORKOUT_WEEKS_COMPLETED')).toEqual([13, 14])
  expect([week(), sent()]).toEqual([14, []])
  // Compared as sets, since the completion is reported once for each of the three requests.
  expect(new Set(toasts())).toEqual(
    new Set([
      'Workout week has been changed.',
      'Current workout week has expired.',
      'Week Successfully Completed',
    ]),
  )
})

test('the demo backend changes a plan as the device does', () => {
  // The clock stands still, so that both sides compute the same week's end and completion date.
  jest.useFakeTimers()
  const now = Date.now()
  const step = { weekNumber: 2, exerciseNumber: 1, reps: 3, isComplete: true }
  const changes: [object, (plan: SavedPlan) => SavedPlan][] = [
    [{ week: 2, changeWorkoutWeek: true }, (plan) => changeWeek(plan, { week: 2 }, now)],
    [step, (plan) => saveStep(plan, step, now)],
    [{ week: 5, changeWorkoutWeek: true }, (plan) => changeWeek(plan, { week: 5 }, now)],
    [{ newWeek: 6 }, (plan) => completeWeek(plan, { newWeek: 6 }, now)],
    [{ ...step, weekNumber: 6 }, (plan) => saveStep(plan, { ...step, weekNumber: 6 }, now)],
    [{ week: 6, closeWorkoutWeek: true }, (plan) => closeWeek(plan, { weekNumber: 6 })],
  ]
  let onDevice: SavedPlan = NO_PROGRESS
  let atBackend: Parameters<typeof changedPlan>[0] = {}
  for (const [body, change] of changes) {
    onDevice = change(onDevice)
    atBackend = changedPlan(atBackend, body) ?? {}
    // Compares the fields that the backend's plan has; the device's may have more.
    expect(onDevice).toMatchObject(atBackend)
  }
  // The workout was done in week 2, moved to week 5 and dated when that week was completed, so
  // closing week 6 removes just the later one.
  expect(onDevice.completedWorkoutData).toEqual([
    { weekNumber: 5, reps: 3, weekCompletedDate: expect.any(String) },
  ])
  jest.useRealTimers()
})

test('a week’s end that has passed is dropped, and the next step sets a new one', () => {
  const step = { weekNumber: 1, exerciseNumber: 1, reps: 0 }
  const expired = { ...NO_PROGRESS, workoutWeekExpiration: new Date(0).toISOString() }
  // The step that finds the end passed sets null and not a new end; only a step that finds null
  // starts a new week's end.
  const next = saveStep(expired, step, Date.now())
  expect(next.workoutWeekExpiration).toBeNull()
  expect(saveStep(next, step, Date.now()).workoutWeekExpiration).toEqual(expect.any(String))
})

test('a member’s change is sent once the one before is answered', async () => {
  const { request: run, answers, sent, plan } = start({})
  // The answer is made when the request arrives, from the count in the state at that moment. The
  // read gets the same plan, because the next change reads before it saves.
  answers[SAVE] = () => {
    answers[READ] = { ...RUNNING, exercisesComplete: (plan().exercisesComplete ?? 0) + 1 }
    return answers[READ]
  }
  await Promise.all([
    run(actions.SAVE_TRAINING_SCHEDULE, { weekNumber: 3, exerciseNumber: 0 }),
    run(actions.SAVE_TRAINING_SCHEDULE, { weekNumber: 3 }),
  ])
  // Reads have no body and drop out. The second step names no number, so it sends the 1 that the
  // first was answered with; sent too early, it would be 0.
  expect(sent().flatMap(([, body]) => body ?? [])).toEqual([
    { weekNumber: 3, exerciseNumber: 0, reps: 0 },
    { weekNumber: 3, exerciseNumber: 1, reps: 0 },
  ])
  expect(plan().exercisesComplete).toBe(2)
  await run(actions.CHANGE_WORKOUT_WEEK, { week: 5 })
  // The backend answers 3 here, 2 and one more, but a change of week sets the count to 0 whatever
  // the answer says.
  expect(plan().exercisesComplete).toBe(0)
})

test('workouts of another phone, and refused ones, do not count as completed by this phone', async () => {
  const {
    store,
    request: run,
    answers,
    plan,
  } = start({
    [READ]: { ...RUNNING, completedWorkoutData: [{ weekNumber: 3, reps: 0 }] },
  })
  const completeAt = (doneAt: string) =>
    run(actions.SAVE_TRAINING_SCHEDULE, { weekNumber: 3, isComplete: true, doneAt }).catch(() => {})
  answers[SAVE] = refusal(422)
  await completeAt('2027-01-03T10:00:00.000Z')
  // This workout comes from the read and has no `doneAt`, so it must not set the time of this
  // phone's last one.
  expect(plan().completedWorkouts).toHaveLength(1)
  expect(selectLastWorkoutDoneAt(store.getState())).toBe('')
  answers[SAVE] = RUNNING
  await completeAt('2027-01-03T11:00:00.000Z')
  // The answer holds no time either: it is the request's own `doneAt`, kept once the save
  // succeeds.
  expect(selectLastWorkoutDoneAt(store.getState())).toBe('2027-01-03T11:00:00.000Z')
})

test('a phone with an old plan does not move its user back to an earlier week', async () => {
  const { request: run, sent } = start({ [READ]: { currentWorkoutWeek: 6, exercisesComplete: 4 } })
  await run(actions.SAVE_TRAINING_SCHEDULE, { weekNumber: 3, exerciseNumber: 1 })
  // The sixth week has begun anew since it was over.
  for (const weekNumber of [3, 6]) await run(actions.CLOSE_WORKOUT_WEEK, { weekNumber })
  await run(actions.COMPLETE_WORKOUT_WEEK, { newWeek: 4 })
  // Four changes, four reads and no save. The step, the first close and the completion name a week
  // other than 6; the close of week 6 fails because that week has no end that has passed.
  expect(sent().map(([path]) => path)).toEqual(Array(4).fill(READ))
  const workout = { weekNumber: 3, isComplete: true, reps: 2 }
  await run(actions.SAVE_TRAINING_SCHEDULE, workout)
  // A whole workout is kept, but counts for the backend's week 6 and not the phone's 3; the count
  // of 4 comes from the read as well.
  expect(sent().at(-1)).toEqual([SAVE, { ...workout, weekNumber: 6, exerciseNumber: 4 }])
})

test('a running week does not end by a clock that was slow and is put right', async () => {
  const issue = (seconds: number) => ({ token: token(seconds, { iat: Date.now() / 1000 }) })
  // Answers a renewal with a token issued at the true time, which puts the clock offset right.
  const renew = new AsyncSaga(authActions.REFRESH_TOKEN, function* (): SagaGenerator {
    yield* put(renew.success(issue(900)))
  })
  const workoutWeekExpiration = new Date(Date.now() + DAY).toISOString()
  const answers = { [READ]: { ...RUNNING, workoutWeekExpiration } }
  const { request: run, sent, store } = start(answers, { tasks: [() => everyRequest(renew)] })
  // Made before the clock is set back: the token must carry the true time of issue, so that the
  // slow clock seems eight days behind it.
  const payload = issue(600)
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() - 8 * DAY)
  store.dispatch({ type: renew.SUCCESS, payload } as Action)
  // The offset outlives the slow clock. Added to the right time it gives a date eight days ahead,
  // by which the week that ends tomorrow would be over.
  clock.mockRestore()

  await run(actions.CLOSE_WORKOUT_WEEK, { weekNumber: 3 })
  await run(actions.COMPLETE_WORKOUT_WEEK, { newWeek: 4, isExpired: true })
  expect(sent().map(([path]) => path)).toEqual([READ, READ])
  // Without `isExpired` it is the user who completes the week, which needs no passed end.
  await run(actions.COMPLETE_WORKOUT_WEEK, { newWeek: 4 })
  expect(sent().at(-1)).toEqual([SAVE, { newWeek: 4 }])
})

test('a change that the backend refuses leaves the plan, and is reported', async () => {
  const { request: run, plan, toasts, errors } = start({ [SAVE]: refusal(500) })
  await run(actions.SAVE_TRAINING_SCHEDULE, { weekNumber: 3, exerciseNumber: 1 })
  await expect(run(actions.COMPLETE_WORKOUT_WEEK, { newWeek: 4 })).rejects.toBe(
    'Error closing workout week',
  )
  await expect(run(actions.CHANGE_WORKOUT_WEEK, { week: 2 })).rejects.toBe(
    'Error changing workout week',
  )
  expect(plan().currentWorkoutWeek).toBe(3)
  // Only the step reports by toast; the changes of week reject instead, and their success toasts
  // come after the save, so they are not reached.
  expect(toasts()).toEqual(['Training Schedule not saved to user profile'])
  expect(errors()).toHaveLength(2)
})
