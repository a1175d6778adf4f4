/*
 * Draws the fitness screens for the `dep` account, with params for those listed below. The
 * fixtures build on each other, so a change to `exercise` or `routine` reaches several screens at
 * once.
 */
import { fitnessScreens } from '#/app/screens/fitness'
import { routesOf } from '#/app/screens/table'
import { drawScreens } from '#/testing/drawScreens'

const exercise = { id: 1, slug: 'plank', name: 'Plank', videoLinks: [{ url: '/videos/v1' }] }
const subcategory = { id: 1, slug: 'front', name: 'Front', workoutCardExercises: [exercise] }
/**
 * Spread into the timer's params too, where `exercise` is the same object that `subcategory`
 * holds.
 */
const position = { subcategory, selectedWeek: 1 }
const routine = { id: 100, title: 'Day 1' }
/**
 * The program lists the very routine that is open, so a lookup by id 100 in `routines` finds it.
 */
const day = { program: { id: 1, title: 'Ready', routines: [routine] }, routine }

drawScreens('dep', routesOf(fitnessScreens), {
  AtpExerciseCompleteModal: {
    exerciseType: 'sit-/push-up',
    weekNumber: 1,
    currentExerciseNum: 0,
  },
  BmtWorkoutPage: { title: 'Daily Training', difficulty: 'Intermediate' },
  BmtWorkoutRoutineSelectionPage: { slug: 'core', name: 'Core Strength' },
  ExerciseListPage: position,
  ExercisePage: position,
  FinishBmtWorkoutExerciseModal: position,
  FitnessExercisePage: { ...day, exerciseCompleted: 0 },
  FitnessProgramPage: { programId: 1, title: 'Ready' },
  FitnessRoutineCompletePage: day,
  FitnessRoutinePage: day,
  IftRecruiterPage: { userId: 'user-dep' },
  MoveWorkoutWeekModal: { selectedWeek: 2 },
  RecruiterWeightLogView: { userId: 'user-dep' },
  TrainingScheduleTimerPage: { exercise, ...position, currentExerciseNum: 1 },
  WorkoutPage: { selectedWeek: 1, currentExerciseNum: 0 },
})
