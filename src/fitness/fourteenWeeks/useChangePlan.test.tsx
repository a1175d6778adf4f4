/*
 * Tests the hook through which a page changes the plan, for a member whose read and save both fail
 * for want of a network. The saved state then stays as it was, and what the user sees comes from
 * the selectors, which apply the waiting changes to it. Whether a change can wait depends on a
 * plan being known, so the tests differ in the plan they start with.
 */
import { act, renderHook } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { authActions } from '#/core/auth/actions'
import { successType } from '#/core/requests/requestType'
import { NETWORK_ERROR } from '#/core/requests/SagaError'
import { fourteenWeekActions as actions } from '#/fitness/fourteenWeeks/requests'
import {
  selectCompletedWorkouts,
  selectCurrentWorkoutWeek,
} from '#/fitness/fourteenWeeks/selectors'
import { FourteenWeekWorkoutState, fourteenWeekWorkoutStore } from '#/fitness/fourteenWeeks/slice'
import { fourteenWeekWorkoutSagas } from '#/fitness/fourteenWeeks/tasks'
import { useChangePlan } from '#/fitness/fourteenWeeks/useChangePlan'
import { user } from '#/profile/slice'
import { startFeature } from '#/testing/startFeature'
import { awaitingTraining } from '#/training/slice'

/** A member whose phone holds this plan, without a network. */
async function start(plan = {}) {
  const noAnswer = new Error(NETWORK_ERROR)
  const feature = startFeature({
    slices: { fourteenWeekWorkoutStore, awaitingTraining, user },
    state: { fourteenWeekWorkoutStore: FourteenWeekWorkoutState(plan) },
    tasks: [fourteenWeekWorkoutSagas],
    answers: {
      'GET /user/users/u1/info/training': noAnswer,
      'PUT /user/users/u1/info/training': noAnswer,
    },
  })
  const { store } = feature
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>
  const { result } = await renderHook(useChangePlan, { wrapper })
  return {
    ...feature,
    // `result.current` is looked up at each call, so that the function of the latest render is
    // used.
    change: (...change: Parameters<typeof result.current>) =>
      act(async () => result.current(...change)),
    // The running week and the number of completed workouts, waiting changes included.
    shown: () => [
      selectCurrentWorkoutWeek(store.getState()),
      selectCompletedWorkouts(store.getState()).length,
    ],
  }
}

const workout = { weekNumber: 6, exerciseNumber: 0, isComplete: true }

test('changes without a network show at once, upon the last plan', async () => {
  const { change, shown, store, toasts, errors } = await start({ currentWorkoutWeek: 6 })
  await change(actions.SAVE_TRAINING_SCHEDULE, workout)
  await change(actions.COMPLETE_WORKOUT_WEEK, { newWeek: 7 })
  // The completion builds on the waiting workout: it is dated in week 6 but still listed, hence
  // week 7 with one workout.
  expect([shown(), toasts(), errors()]).toEqual([[7, 1], [], []])
  // The waiting changes are not written into the saved plan, or they would be applied twice.
  expect(store.getState().fourteenWeekWorkoutStore.currentWorkoutWeek).toBe(6)
})

test('a step is refused while nobody knows which week is running', async () => {
  const { change, shown, toasts } = await start()
  await change(actions.SAVE_TRAINING_SCHEDULE, { weekNumber: 1, exerciseNumber: 1 })
  // The week is null in the state, and the 1 shown is just the default. Without a known week the
  // step can't wait, so it fails with a toast.
  expect([shown(), toasts()]).toEqual([[1, 0], ['Training Schedule not saved to user profile']])
})

test('a page that closes because its user left changes no plan', async () => {
  const { change, store, sent } = await start({ currentWorkoutWeek: 6 })
  // The session ends before the change, as when a page saves its step while it closes. The step
  // must then go to no backend.
  store.dispatch({ type: successType(authActions.CLEAR_AUTH), payload: {} } as never)
  await change(actions.SAVE_TRAINING_SCHEDULE, { weekNumber: 6 })
  expect(sent()).toEqual([])
})
