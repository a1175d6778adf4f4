/*
 * Holds the state of the test in two immutable records: the form with the selection and the
 * requirement sets, and the exercise with the started test and the attempts. `on` takes the result
 * of a finished request, `on.action` a plain action. A workout is put in whole by START_WORKOUT
 * and gets its results step by step from COMPLETE_COMPONENT. A completed test is then added to
 * `sentAttempts`, where it stays until the attempts are loaded again.
 */
import { Record, type RecordOf } from 'immutable'
import { slice } from '#/core/store/slice'
import type { IftAttempt, IftCareerSelection, IftRequirementSet } from '#/fitness/ift/records'
import { iftActions as actions } from '#/fitness/ift/requests'

interface IftFormFields {
  /** Null until it was read from the device. */
  careerSelection: IftCareerSelection | null
  iftRequirements: readonly IftRequirementSet[]
}

interface IftExerciseFields {
  /** The started test, with the results so far. */
  iftRequirements: IftRequirementSet | null
  /** The attempts as last loaded. */
  iftAttempts: readonly IftAttempt[]
  /** The attempts that were sent since `iftAttempts` was loaded. */
  sentAttempts: readonly IftAttempt[]
  iftRecruitAttempts: { readonly [userId: string]: readonly IftAttempt[] | undefined }
}

type IftFormState = RecordOf<IftFormFields>
export type IftExerciseState = RecordOf<IftExerciseFields>

/**
 * Adds both stores to the shared `RootState`, so that selectors are typed without the core knowing
 * of this feature.
 */
declare module '#/core/store/state' {
  interface RootState {
    iftForm: IftFormState
    iftExercise: IftExerciseState
  }
}

const IftFormState = Record<IftFormFields>({ careerSelection: null, iftRequirements: [] })

export const iftForm = slice(IftFormState(), (on) => {
  on.action(actions.SET_CAREER_SELECTION, (state, { payload }) =>
    state.set('careerSelection', payload),
  )
  on(actions.GET_IFT_REQUIREMENTS, (state, sets) => state.set('iftRequirements', sets))
})

export const IftExerciseState = Record<IftExerciseFields>({
  iftRequirements: null,
  iftAttempts: [],
  sentAttempts: [],
  iftRecruitAttempts: {},
})

export const iftExercise = slice(IftExerciseState(), (on) => {
  // Replaces the test before it, together with its results.
  on.action(actions.START_WORKOUT, (state, { payload }) => state.set('iftRequirements', payload))
  // Only the step with the same `order` gets the results. The test and that step are copied, so a
  // set that `iftForm` also holds stays without them. If no test was started, null stays null.
  on.action(actions.COMPLETE_COMPONENT, (state, { payload: { order, results } }) =>
    state.update(
      'iftRequirements',
      (test) =>
        test && {
          ...test,
          requirements: test.requirements.map((step) =>
            step.order === order ? { ...step, results } : step,
          ),
        },
    ),
  )
  // A guest's test has no attempt to add, so the state stays as it is.
  on(actions.COMPLETE_IFT, (state, attempt) =>
    attempt ? state.update('sentAttempts', (sent) => [...sent, attempt]) : state,
  )
  // Both fields change in one step: if `sentAttempts` were kept, an attempt that the new list
  // contains would be held twice.
  on(actions.GET_IFT_ATTEMPTS, (state, iftAttempts) =>
    state.merge({ iftAttempts, sentAttempts: [] }),
  )
  on(actions.GET_IFT_RECRUIT_ATTEMPTS, (state, { userId, attempts }) =>
    state.update('iftRecruitAttempts', (held) => ({ ...held, [userId]: attempts })),
  )
})
