/*
 * Builds the fitness programs with their routines and exercises nested inside. Small helpers make
 * short tuples and partial objects, and the mapping at the end turns them into full records: it
 * numbers them by position and puts defaults under whatever an exercise brings along. Moving or
 * inserting an entry therefore changes the ids of those after it.
 */
import { document, scene, workout } from '../media.ts'

type Exercise = [title: string, iconType: string, more?: Record<string, unknown>]

const countDown = (seconds: number, rest = 0) => ({
  timerType: 'countDown',
  durationInSeconds: seconds,
  postRestPeriodInSeconds: rest,
})
const stopwatch = { timerType: 'stopwatch' }
/**
 * Sets no timerType, so an exercise counted this way keeps the 'none' and the zero duration of the
 * final mapping.
 */
const reps = (numberOfReps: number, rest = 0) => ({ numberOfReps, postRestPeriodInSeconds: rest })

const STRETCH: Exercise = ['Stretch', 'stretch', countDown(60)]

const day = (title: string, ...exercises: Exercise[]) => ({ title, exercises })
const rest = { title: 'Rest Day', exercises: [], isRestDay: true }

/**
 * A routine can span several days through durationDays: the first program covers six days with
 * four entries, since the runs take days 3 to 5.
 */
const programs = [
  {
    title: 'Ready in Four Weeks',
    difficulty: 'Beginner',
    description:
      'Three workouts and a rest day for each week. It needs a floor, a clock and a pair of shoes.',
    image: workout('endurance'),
    pdf: document('letter'),
    routines: [
      day(
        'Day 1: Basics',
        ['Jumping Jacks', 'jumpingJack', countDown(30, 15)],
        ['Push-ups', 'pushUp', { ...reps(10, 20), exerciseSubTitles: ['On your knees is fine'] }],
        ['Squats', 'squat', reps(15)],
        STRETCH,
      ),
      rest,
      {
        ...day('Three Easy Runs', ['Run', 'run', stopwatch], STRETCH),
        durationDays: 3,
        minimumCompleted: 3,
      },
      day(
        'Day 6: Core',
        ['Sit-ups', 'sitUp', reps(20, 20)],
        ['Flutter Kicks', 'flutterKick', countDown(45, 20)],
        ['Breathing', 'breathing', countDown(120)],
      ),
    ],
  },
  {
    title: 'Swim Preparation',
    difficulty: 'Advanced',
    description: null,
    image: scene('diver'),
    pdf: null,
    routines: [
      day('Day 1: Surface', ['Surface Swim', 'surfaceSwim', stopwatch], STRETCH),
      day('Day 2: Below', ['Underwater Swim', 'underwaterSwim', reps(4, 60)], STRETCH),
    ],
  },
  {
    title: 'Burpee Challenge',
    difficulty: null,
    description: 'As many as you can, every day one more.',
    image: null,
    pdf: null,
    routines: [
      {
        ...day(
          'Every Day',
          ['Lunges', 'lunges', reps(20, 30)],
          ['Burpees', 'burpee', { ...countDown(60), exerciseSubTitles: ['As many as possible'] }],
        ),
        durationDays: 5,
        minimumCompleted: 5,
      },
    ],
  },
]

/**
 * Ids stay distinct while a program has at most 100 routines and a routine at most 100 exercises:
 * the third exercise of 'Day 6: Core' gets 1 * 10_000 + 3 * 100 + 2 = 10302. The spread of `more`
 * comes last so that its timer values replace the defaults.
 */
export default programs.map((program, index) => ({
  ...program,
  id: index + 1,
  order: index + 1,
  routines: program.routines.map((routine, at) => ({
    ...routine,
    id: (index + 1) * 100 + at,
    order: at + 1,
    program: index + 1,
    exercises: routine.exercises.map(([title, iconType, more], place) => ({
      id: (index + 1) * 10_000 + at * 100 + place,
      title,
      exerciseType: { iconType },
      timerType: 'none',
      durationInSeconds: 0,
      ...more,
    })),
  })),
}))
