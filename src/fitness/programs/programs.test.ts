/*
 * Tests how progress through the fitness programs is saved, counted and described. The first two
 * tests run the real sagas and store against canned answers and a key-value store in memory, and
 * read the progress back through the selectors. The table at the end needs neither: it calls the
 * status functions directly with small routines.
 */
import { LOCAL_FITNESS_PROGRAMS } from '#/core/cache/keys'
import { LocalCache } from '#/core/cache/LocalCache'
import { describeProgress, nextRoutineOf, routineStatus } from '#/fitness/programs/routineStatus'
import {
  fitnessProgramActions as actions,
  type FitnessProgram,
  fitnessProgramStore,
  type RoutineWithProgress,
  selectProgramsWithProgress,
  selectRoutineDetailsWithProgress,
} from '#/fitness/programs/slice'
import { fitnessProgramSagas } from '#/fitness/programs/tasks'
import { keyValueStore } from '#/platform/keyValueStore'
import { memoryStore } from '#/testing/memoryStore'
import { startFeature } from '#/testing/startFeature'

// Jest lifts this above the imports, so every module gets this one empty object. The start
// function fills it later.
jest.mock('#/platform/keyValueStore', () => ({ keyValueStore: {} }))

const routine = (id: number, order: number, more: object = {}) => ({
  id,
  order,
  title: `Day ${order}`,
  exercises: [1, 2, 3].map((each) => ({ id: each, title: 'Run' })),
  ...more,
})
/**
 * Programs and routines are both listed against their order, so the expectations below, with
 * program 1 and routine 11 in front, hold only if loading sorts them. Routine 12 needs two passes
 * to be complete.
 */
const PROGRAMS = [
  { id: 2, order: 2, title: 'Swim', routines: [] },
  {
    id: 1,
    order: 1,
    title: 'Ready',
    routines: [routine(12, 2, { minimumCompleted: 2 }), routine(11, 1)],
  },
]

async function start() {
  // Copied into the mocked object instead of replacing it, because the modules already hold a
  // reference to it. Each test so begins with a new store.
  Object.assign(keyValueStore, memoryStore().store)
  const feature = startFeature({
    slices: { fitnessProgramStore },
    tasks: [fitnessProgramSagas],
    answers: {
      'GET /fitness-programs?populate=routines&populate[1]=routines.exercises&populate[2]=image&populate[3]=pdf':
        PROGRAMS,
      'GET /fitness-routines/11?populate[0]=exercises&populate[1]=exercises.exerciseType': routine(
        11,
        1,
      ),
    },
  })
  await feature.request(actions.GET_FITNESS_PROGRAMS)
  const [program] = feature.store.getState().fitnessProgramStore.programs as [FitnessProgram]
  // Reads the saved programs again before selecting, so the rows reflect what was written and not
  // just what the state remembers. A row holds the routine id, the completed exercises and the
  // completed passes.
  const progress = async () => {
    await feature.request(actions.GET_SAVED_PROGRAMS)
    return selectProgramsWithProgress(feature.store.getState())[0]?.routines.map(
      ({ id, exerciseCompleted, repetitionsCompleted }) => [
        id,
        exerciseCompleted,
        repetitionsCompleted,
      ],
    )
  }
  return { ...feature, program, progress }
}

test('completions that overlap are all kept, and a routine counts its passes', async () => {
  const { request, store, program, progress } = await start()
  const [first, second] = program.routines as [
    FitnessProgram['routines'][0],
    FitnessProgram['routines'][0],
  ]
  expect(await progress()).toEqual([
    [11, 0, 0],
    [12, 0, 0],
  ])

  // Started together without waiting for one another. If each read the record before the others
  // had written it, the last write would drop the rest.
  await Promise.all([
    request(actions.SET_ROUTINE_COMPLETE, { program, routine: first }),
    request(actions.SET_EXERCISE_COMPLETE, { program, routine: second, exerciseCompleted: 1 }),
    request(actions.SET_EXERCISE_COMPLETE, { program, routine: second, exerciseCompleted: 2 }),
  ])
  // Completing routine 11 counts all 3 exercises and one pass. Routine 12 has two exercises done
  // but no finished pass, so its passes are still undefined.
  expect(await progress()).toEqual([
    [11, 3, 1],
    [12, 2, undefined],
  ])
  // The first of the two required passes sets the exercises back to 0, ready for the next one. The
  // second pass completes the routine, and the count stays at 3.
  await request(actions.SET_ROUTINE_COMPLETE, { program, routine: second })
  expect((await progress())?.[1]).toEqual([12, 0, 1])
  await request(actions.SET_ROUTINE_COMPLETE, { program, routine: second })
  expect((await progress())?.[1]).toEqual([12, 3, 2])

  await request(actions.GET_FITNESS_ROUTINE, { routineId: 11, programId: 1 })
  expect(selectRoutineDetailsWithProgress(store.getState())).toMatchObject({ exerciseCompleted: 3 })

  await request(actions.RESET_PROGRAM_PROGRESS, { programId: 1 })
  expect(await progress()).toEqual([
    [11, 0, 0],
    [12, 0, 0],
  ])
})

test('a damaged record doesn’t block the programs', async () => {
  const { request, program, progress } = await start()
  // JSON that breaks off in the middle. The next write has to start a new record instead of
  // failing on this one.
  await LocalCache.set(LOCAL_FITNESS_PROGRAMS, '{"1":')
  const [routine] = program.routines as [FitnessProgram['routines'][0]]
  await request(actions.SET_EXERCISE_COMPLETE, { program, routine, exerciseCompleted: 1 })
  expect((await progress())?.[0]).toEqual([11, 1, undefined])
})

const exercises = [1, 2, 3].map((id) => ({ id, title: 'Run' }))
/**
 * Every day has the id 1. In the first case two equal days must come out as START and INCOMPLETE,
 * so the next routine can't be recognised by its id.
 */
const day = (more: Partial<RoutineWithProgress> = {}) => ({
  id: 1,
  title: 'Day',
  exercises,
  ...more,
})

// Each row gives a name, the routines, their expected statuses and the expected progress texts. A
// routine that lasts several days is counted in days: 1 of 3 passes reads "1 / 3 DAYS COMPLETED"
// and pauses it.
test.each<[string, RoutineWithProgress[], string[], string[]]>([
  [
    'the first to do starts, rest days never do',
    [day({ isRestDay: true }), day({ exercises: [] }), day(), day()],
    ['NONE', 'NONE', 'START', 'INCOMPLETE'],
    ['0 / 3 EXERCISES COMPLETED', '0 / 0 EXERCISES COMPLETED'],
  ],
  [
    'a routine of three days is paused between them',
    [day({ durationDays: 3, minimumCompleted: 3, repetitionsCompleted: 1 }), day()],
    ['PAUSE', 'INCOMPLETE'],
    ['1 / 3 DAYS COMPLETED'],
  ],
  [
    'what is done is complete, however often',
    [day({ repetitionsCompleted: 4, exerciseCompleted: 3 })],
    ['COMPLETE'],
    ['3 / 3 EXERCISES COMPLETED'],
  ],
])('routines of a program: %s', (_, routines, statuses, progress) => {
  const next = nextRoutineOf(routines)
  expect(routines.map((each) => routineStatus(each, next))).toEqual(statuses)
  // Only as many texts are compared as the row lists: the first row has four routines but checks
  // two.
  expect(routines.map(describeProgress).slice(0, progress.length)).toEqual(progress)
})
