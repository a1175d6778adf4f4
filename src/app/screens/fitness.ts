/*
 * Maps fitness route keys to loaders for workouts, programs, timers, tests and weight logs.
 * Calling a loader starts the import and resolves to the component, and a module that was loaded
 * before comes from the module cache. If an import fails, the loader's promise rejects, and its
 * caller has to deal with that. The app spreads this table into one with the other features, where
 * a key used twice would silently keep the later entry.
 */
import type { ScreenTable } from '#/app/screens/table'

export const fitnessScreens = {
  // The key has no `MODAL` suffix, unlike the component, and the tests pass its params under
  // `AtpExerciseCompleteModal`.
  ATP_EXERCISE_COMPLETE: async () =>
    (await import('#/fitness/fourteenWeeks/AtpExerciseCompleteModal')).AtpExerciseCompleteModal,
  BMT_WORKOUT_PAGE: async () =>
    (await import('#/fitness/bmtWorkout/BmtWorkoutPage')).BmtWorkoutPage,
  // Opened with the slug and name of a workout, such as `core` and `Core Strength`.
  BMT_WORKOUT_ROUTINE_SELECTION_PAGE: async () =>
    (await import('#/fitness/bmtWorkout/BmtWorkoutRoutineSelectionPage'))
      .BmtWorkoutRoutineSelectionPage,
  // This list, the exercise page and the finish modal take the same params, a subcategory and the
  // selected week, so a change to that shape affects all three.
  EXERCISE_LIST_PAGE: async () =>
    (await import('#/fitness/bmtWorkout/ExerciseListPage')).ExerciseListPage,
  EXERCISE_PAGE: async () => (await import('#/fitness/bmtWorkout/ExercisePage')).ExercisePage,
  FINISH_BMT_WORKOUT_EXERCISE_MODAL: async () =>
    (await import('#/fitness/bmtWorkout/FinishBmtWorkoutExerciseModal'))
      .FinishBmtWorkoutExerciseModal,
  // Not the same as `EXERCISE_PAGE`: this one steps through a program's routine and takes the
  // program, the routine and `exerciseCompleted`, which is 0 at the start.
  FITNESS_EXERCISE_PAGE: async () =>
    (await import('#/fitness/programs/FitnessExercisePage')).FitnessExercisePage,
  FITNESS_PLAN_SELECTION_PAGE: async () =>
    (await import('#/fitness/plans/FitnessPlanSelectionPage')).FitnessPlanSelectionPage,
  FOURTEEN_WEEK_WORKOUT_PAGE: async () =>
    (await import('#/fitness/fourteenWeeks/FourteenWeekWorkoutPage')).FourteenWeekWorkoutPage,
  MOVE_WORKOUT_WEEK_MODAL: async () =>
    (await import('#/fitness/fourteenWeeks/MoveWorkoutWeekModal')).MoveWorkoutWeekModal,
  // Needs an exercise besides the subcategory and week, unlike the plain timer and stopwatch,
  // which the tests open without params.
  TRAINING_SCHEDULE_TIMER_PAGE: async () =>
    (await import('#/fitness/timers/TrainingScheduleTimerPage')).TrainingScheduleTimerPage,
  TRAINING_WEEKS_PAGE: async () =>
    (await import('#/fitness/fourteenWeeks/TrainingWeeksPage')).TrainingWeeksPage,
  WORKOUT_PAGE: async () => (await import('#/fitness/fourteenWeeks/WorkoutPage')).WorkoutPage,
  FITNESS_PROGRAM_PAGE: async () =>
    (await import('#/fitness/programs/FitnessProgramPage')).FitnessProgramPage,
  FITNESS_PROGRAM_SELECTION_PAGE: async () =>
    (await import('#/fitness/programs/FitnessProgramSelectionPage')).FitnessProgramSelectionPage,
  // Takes the same program and routine as the routine page.
  FITNESS_ROUTINE_COMPLETE_PAGE: async () =>
    (await import('#/fitness/programs/FitnessRoutineCompletePage')).FitnessRoutineCompletePage,
  FITNESS_ROUTINE_PAGE: async () =>
    (await import('#/fitness/programs/FitnessRoutinePage')).FitnessRoutinePage,
  FITNESS_STANDARDS_PAGE: async () =>
    (await import('#/fitness/standards/FitnessStandardsPage')).FitnessStandardsPage,
  IFT_EXERCISE_PAGE: async () => (await import('#/fitness/ift/IftExercisePage')).IftExercisePage,
  IFT_HISTORY_PAGE: async () => (await import('#/fitness/ift/IftHistoryPage')).IftHistoryPage,
  IFT_INSTRUCTION_PAGE: async () =>
    (await import('#/fitness/ift/IftInstructionPage')).IftInstructionPage,
  IFT_PAGE: async () => (await import('#/fitness/ift/IftPage')).IftPage,
  // Shows the results of the user whose `userId` it is given, while `IFT_PAGE` is opened without
  // one.
  IFT_RECRUITER_PAGE: async () => (await import('#/fitness/ift/IftRecruiterPage')).IftRecruiterPage,
  IFT_RESULTS_PAGE: async () => (await import('#/fitness/ift/IftResultsPage')).IftResultsPage,
  PHYSICAL_ACTIVITY_ROUTINES_PAGE: async () =>
    (await import('#/fitness/routines/PhysicalActivityRoutinesPage')).PhysicalActivityRoutinesPage,
  PT_CALCULATOR_PAGE: async () => (await import('#/fitness/pt/PTCalculatorPage')).PTCalculatorPage,
  PT_HISTORY_PAGE: async () => (await import('#/fitness/pt/PTHistoryPage')).PTHistoryPage,
  // Takes a `userId` as well, unlike `WEIGHT_LOG_PAGE`.
  RECRUITER_WEIGHT_LOG_VIEW: async () =>
    (await import('#/fitness/weight/RecruiterWeightLogView')).RecruiterWeightLogView,
  STOPWATCH_PAGE: async () => (await import('#/fitness/timers/StopwatchPage')).StopwatchPage,
  TIMER_PAGE: async () => (await import('#/fitness/timers/TimerPage')).TimerPage,
  WEIGHT_LOG_PAGE: async () => (await import('#/fitness/weight/WeightLogPage')).WeightLogPage,
  WEIGHT_TRACKING_PAGE: async () =>
    (await import('#/fitness/weight/WeightTrackingPage')).WeightTrackingPage,
} satisfies ScreenTable
