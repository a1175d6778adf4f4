/*
 * Derives from the `iftForm` and `iftExercise` state what the screens of the test show. `testFor`
 * picks the chosen test out of the requirement sets and the selection, and `selectPosition` finds
 * the user's place in the started test. Attempts that were loaded, sent or are still unsent are
 * brought into one shape and reduced to one a day by `latestAttemptByDay`. The selectors made with
 * `createSelector` calculate again only when an input changes its reference, so the state must be
 * replaced and not mutated.
 */
import { createSelector } from 'reselect'
import { dateStartOf } from '#/core/dates/dates'
import { createUnsentSelector } from '#/core/offline/selectors'
import type { RootState } from '#/core/store/state'
import {
  careerPaths,
  type FinishedIft,
  type IftAttempt,
  type IftCareerSelection,
  type IftRequirementSet,
  type ShownAttempt,
} from '#/fitness/ift/records'
import { iftActions } from '#/fitness/ift/requests'

export const selectIftCareerSelection = (state: RootState) => state.iftForm.careerSelection
export const selectIftRequirementSets = (state: RootState) => state.iftForm.iftRequirements

const optionsOf = (sets: readonly IftRequirementSet[]) =>
  sets.map(({ careerField }) => ({ label: careerField, value: careerField }))

export const selectIftCareerFieldOptions = createSelector(selectIftRequirementSets, optionsOf)

/** The career fields of each path. */
export const selectIftFieldOptionsByPath = createSelector(selectIftRequirementSets, (sets) => {
  const ofPath = (path: string) => optionsOf(sets.filter(({ careerPath }) => careerPath === path))
  return {
    [careerPaths.ENLISTED]: ofPath(careerPaths.ENLISTED),
    [careerPaths.OFFICER]: ofPath(careerPaths.OFFICER),
  }
})

/** The same field can have a test of its own for each path. */
export const testFor = (
  sets: readonly IftRequirementSet[],
  selection: IftCareerSelection | null,
): IftRequirementSet | undefined => {
  // Without a selection this compares with undefined, so no set matches and the result is
  // undefined.
  const ofField = sets.filter(({ careerField }) => careerField === selection?.careerField)
  // A field with no set for the chosen path falls back to its first set of the other path.
  return ofField.find(({ careerPath }) => careerPath === selection?.careerPath) ?? ofField[0]
}

export const selectChosenTest = createSelector(
  selectIftRequirementSets,
  selectIftCareerSelection,
  testFor,
)

export const selectStartedTest = (state: RootState) => state.iftExercise.iftRequirements

/** The step that the user is at, and those around it: steps are done in their order. */
export const selectPosition = createSelector(selectStartedTest, (test) => {
  const steps = test?.requirements ?? []
  // A skipped step counts as completed, since "skipped" is a result like others; an empty text
  // does not.
  const completed = steps.filter(({ results }) => results !== undefined && results !== '')
  // The count serves as the index of the current step, which holds only while steps are completed
  // without gaps. With 2 of 5 done, `previous` is `steps[1]`, `current` is `steps[2]` and `next`
  // is `steps[3]`; with all 5 done, `current` and `next` are undefined.
  const at = completed.length
  return { completed, previous: completed.at(-1), current: steps[at], next: steps[at + 1] }
})

/** The last attempt of each day, the newest first. */
export function latestAttemptByDay(
  attempts: readonly ShownAttempt[] = [],
): readonly ShownAttempt[] {
  const timeOf = ({ createdAt }: IftAttempt) => Date.parse(createdAt)
  const dayOf = ({ createdAt }: IftAttempt) => dateStartOf(createdAt, 'day').getTime()
  // From the start of a day to the time of its last attempt, both in milliseconds.
  const latest = new Map<number, number>()
  // Attempts at 09:00 and 17:00 of one day leave 17:00 in the map, in whichever order they come,
  // and the filter below then drops the one of 09:00.
  for (const attempt of attempts)
    latest.set(dayOf(attempt), Math.max(timeOf(attempt), latest.get(dayOf(attempt)) ?? 0))
  return attempts
    .filter((attempt) => timeOf(attempt) === latest.get(dayOf(attempt)))
    .sort((a, b) => timeOf(b) - timeOf(a))
}

/** A finished test as the backend will list it. */
export const attemptOf = ({ test, finishedAt }: FinishedIft): IftAttempt => ({
  createdAt: finishedAt,
  careerField: test.careerField,
  results: [...test.requirements],
})

export const selectLoadedAttempts = (state: RootState) => state.iftExercise.iftAttempts
export const selectSentAttempts = (state: RootState) => state.iftExercise.sentAttempts

/**
 * A sent attempt comes from `sentAttempts` until the next load. Unsent ones are built from the
 * parameters of their waiting requests and are marked, so that a screen can tell them apart.
 */
export const selectLatestIftAttemptsByDay = createSelector(
  selectLoadedAttempts,
  selectSentAttempts,
  createUnsentSelector(iftActions.COMPLETE_IFT),
  (loaded, sent, unsent) =>
    latestAttemptByDay([
      ...loaded,
      ...sent,
      ...unsent.map(({ params }) => ({ ...attemptOf(params as FinishedIft), isUnsent: true })),
    ]),
)

/** By the user's id; undefined until that user's attempts were loaded. */
export const selectLatestIftRecruitAttemptsByDay = createSelector(
  (state: RootState) => state.iftExercise.iftRecruitAttempts,
  (byUser) =>
    Object.fromEntries(
      Object.entries(byUser).map(([userId, attempts]) => [userId, latestAttemptByDay(attempts)]),
    ) as typeof byUser,
)
