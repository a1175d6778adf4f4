/*
 * Checks the workout card feature in two ways. The first three tests run the real slices and sagas
 * against a storage kept in memory, and look at both the state and what was stored. The table
 * tests call the pure functions for achievements and repetitions directly. The store tests share
 * two small cards, while each test starts its own feature, so no progress carries over.
 */
import { DAY } from '#/core/dates/dates'
import { cardAchievements } from '#/fitness/bmtWorkout/achievements'
import { describeRepetitions } from '#/fitness/bmtWorkout/repetitions'
import {
  bmtWorkoutActions as actions,
  bmtWorkoutStore,
  createLargestNonCompletedIndexBySubcategorySelector,
  createSmallestNonCompletedIndexBySubcategorySelector,
  selectTotalExercises,
  selectTotalExercisesComplete,
} from '#/fitness/bmtWorkout/slice'
import { bmtWorkoutSagas } from '#/fitness/bmtWorkout/tasks'
import {
  FitnessPlanState,
  fitnessPlanStore,
  type WorkoutCardExercise,
  type WorkoutCardSubcategory,
} from '#/fitness/plans/slice'
import { achievement } from '#/leaderboard/achievements/slice'
import { secureStore } from '#/platform/secureStore'
import { memoryStore } from '#/testing/memoryStore'
import { startFeature } from '#/testing/startFeature'

/**
 * Builds a card with one subcategory and three exercises. The exercise slugs are the same in both
 * cards, so only the subcategory slug, such as core-front or legs-front, tells their progress
 * apart.
 */
const card = (slug: string) => {
  const own = { id: slug, slug, name: slug }
  const exercises = ['a', 'b', 'c'].map((name) => ({ id: name, name, slug: name }))
  const subcategory: WorkoutCardSubcategory = {
    ...own,
    slug: `${slug}-front`,
    workoutCard: own,
    workoutCardExercises: exercises,
  }
  return { ...own, workoutCardSubcategories: [subcategory] }
}
const [core, legs] = [card('core'), card('legs')]
/**
 * The cast to a tuple tells the type checker that the first element exists, so that it is not
 * typed as possibly undefined.
 */
const [front] = core.workoutCardSubcategories as [WorkoutCardSubcategory]
const [squats] = legs.workoutCardSubcategories as [WorkoutCardSubcategory]

function start() {
  const { store: device, records } = memoryStore()
  // The spies are set before the feature starts, so that reads and writes through secureStore go
  // to memory from the beginning.
  jest.spyOn(secureStore, 'get').mockImplementation(device.get)
  jest.spyOn(secureStore, 'set').mockImplementation(device.set)
  const feature = startFeature({
    slices: { bmtWorkoutStore, fitnessPlanStore, achievement },
    state: {
      fitnessPlanStore: FitnessPlanState({ fitnessPlans: [{ id: 1, workoutCards: [core, legs] }] }),
    },
    tasks: [bmtWorkoutSagas],
    answers: {},
  })
  return {
    ...feature,
    // A key that was never written reads as null, because the fallback text is itself valid JSON.
    stored: (key: string) => JSON.parse(records.get(key) ?? 'null'),
    save: (exerciseSlug: string) =>
      feature.request(actions.SAVE_BMT_WORKOUT_PROGRESS, {
        exerciseSlug,
        subcategorySlug: 'core-front',
      }),
  }
}

// Takes the storage spies off again, so that the next test can set its own.
afterEach(() => jest.restoreAllMocks())

test('quick ticks are all kept, until another card becomes current', async () => {
  const { store, request: run, save, stored } = start()
  const subcategorySlug = 'core-front'
  await run(actions.START_NEW_BMT_WORKOUT_CARD, { subcategory: front, exerciseSlug: 'a' })
  // Fired together without waiting for one another, so a request that worked from an old copy of
  // the progress would lose ticks. Handled in order, the list goes from a to a, c, then a, c, b
  // once b is saved, and ends as c, b when a is removed.
  await Promise.all([
    save('c'),
    save('a'),
    save('b'),
    run(actions.REMOVE_BMT_WORKOUT_PROGRESS, { exerciseSlug: 'a', subcategorySlug }),
  ])
  const state = store.getState()
  expect(state.bmtWorkoutStore.bmtWorkoutProgress).toEqual({ [subcategorySlug]: ['c', 'b'] })
  expect([selectTotalExercisesComplete(state), selectTotalExercises(state)]).toEqual([2, 3])
  // Only the exercise a is open again, at index 0, so the smallest and the largest open index are
  // the same.
  expect(createSmallestNonCompletedIndexBySubcategorySelector(front)(state)).toBe(0)
  expect(createLargestNonCompletedIndexBySubcategorySelector(front)(state)).toBe(0)

  // Switching to the other card empties the stored progress, since it covers the current card
  // alone.
  await run(actions.SET_CURRENT_BMT_WORKOUT, { subcategory: squats })
  expect(stored('LOCAL_BMT_WORKOUT_PROGRESS')).toEqual({})
  expect(stored('LOCAL_CURRENT_BMT_WORKOUT')).toEqual({
    id: 'legs',
    slug: 'legs',
    name: 'legs',
    isComplete: false,
  })
})

test('a routine whose card is gone leaves the card in progress as it is', async () => {
  const { store, request: run, stored } = start()
  await run(actions.START_NEW_BMT_WORKOUT_CARD, { subcategory: front, exerciseSlug: 'a' })
  const before = store.getState().bmtWorkoutStore
  // Keeps the known subcategory but points it to a card that the plans in the state do not
  // contain.
  const gone = { ...front, workoutCard: { id: 9, slug: 'gone', name: 'gone' } }
  await expect(run(actions.SET_CURRENT_BMT_WORKOUT, { subcategory: gone })).rejects.toThrow(
    'no longer available',
  )
  // Compared by identity, which is stricter than equal content: the refused request must not have
  // replaced the slice's state at all.
  expect(store.getState().bmtWorkoutStore).toBe(before)
  expect(stored('LOCAL_BMT_WORKOUT_PROGRESS')).toEqual({ 'core-front': ['a'] })
})

test('a card that is completed by two presses counts once', async () => {
  const { request: run, save, stored, actions: dispatched } = start()
  await run(actions.SET_CURRENT_BMT_WORKOUT, { subcategory: front })
  await save('a')
  // Both requests start before either has finished, as with a quick double press. One stored
  // completion and one achievement update must come out of it.
  await Promise.all([1, 2].map(() => run(actions.COMPLETE_WORKOUT_CARD)))
  expect(stored('LOCAL_CURRENT_BMT_WORKOUT')).toMatchObject({ slug: 'core', isComplete: true })
  const completions = stored('LOCAL_RECENT_BMT_WORKOUT_CARD_RESULTS')
  expect(completions).toMatchObject([{ slug: 'core' }])
  expect(
    dispatched.filter(({ type }) => type === 'UPDATE_WORKOUT_CARD_ACHIEVEMENTS'),
  ).toMatchObject([{ params: { completions } }])
})

const names = [
  'workout_beginner',
  'workout_first_core_completed',
  'workout_first_legs_completed',
  'workout_master',
  'workout_fanatic',
]
/**
 * The id is the position in the list and differs from the name. The records below refer to
 * achievements by name, so a match by id would find nothing.
 */
const achievements = names.map((name, id) => ({ id, name, goal: 1, category: 'workoutCard' }))

// Each row gives a label, the achievements still open, the age in days of the completions with the
// oldest first, and the names expected to advance.
test.each<[string, string[], number[], string[]]>([
  ['others are still open', names, [0], ['workout_beginner', 'workout_first_core_completed']],
  [
    'it is the last one left',
    names.filter((name) => !name.includes('legs')),
    [8, 5, 0],
    ['workout_beginner', 'workout_first_core_completed', 'workout_master'],
  ],
  ['it is the third within a week', ['workout_fanatic'], [6, 3, 0], ['workout_fanatic']],
  ['the third is a week later', ['workout_fanatic'], [7, 3, 0], []],
])('a completed card advances what it can: %s', (_, open, daysAgo, expected) => {
  // All five achievements have a record, and progress alone tells them apart: 0 of 1 is open, 1 of
  // 1 is reached.
  const records = names.map((achievementId) => ({
    sort: achievementId,
    achievementId,
    goal: 1,
    progress: open.includes(achievementId) ? 0 : 1,
  }))
  // Counts back from day 20, so ages of 8, 5 and 0 become days 12, 15 and 20. That is three
  // completions but more than a week, which is why workout_fanatic is missing from the second row
  // although it is open.
  const completions = daysAgo.map((days) => ({
    slug: 'core',
    timeStamp: new Date(20 * DAY - days * DAY).toISOString(),
  }))
  const advanced = cardAchievements({ achievements, records, completions })
  expect(advanced.map(({ name }) => name)).toEqual(expected)
})

/**
 * Sets repetitions for week 3 alone, the week that the test below asks for.
 */
const weeks = (reps: string | number) => ({ repsByWeek: { 3: { reps } } })

// The rows cover the plain number, the singular, a range, a text without a number, a week that has
// no entry and falls back to 12, and an empty base value that gives nothing even though the week
// has one.
test.each<[Partial<WorkoutCardExercise>, string | undefined]>([
  [{ reps: 10, isRepsEach: true }, '10 reps each of Lunges'],
  [{ reps: 1, repsByWeek: {} }, '1 rep of Lunges'],
  [{ reps: 12, ...weeks('8-10') }, '8-10 reps of Lunges'],
  [{ reps: 12, ...weeks('AMRAP') }, 'AMRAP of Lunges'],
  [{ reps: 12, repsByWeek: { 4: { reps: 20 } } }, '12 reps of Lunges'],
  [{ reps: '', ...weeks(8) }, undefined],
])('the repetitions of %j in week 3 read "%s"', (exercise, expected) => {
  expect(describeRepetitions({ id: 1, slug: 'l', name: 'Lunges', ...exercise }, 3)).toBe(expected)
})
