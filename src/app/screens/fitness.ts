import type { ScreenTable } from '#/app/screens/table'

export const fitnessScreens: ScreenTable = {
  ATP_EXERCISE_COMPLETE: async () =>
    (await import('#/fitness/fourteenWeeks/AtpExerciseCompleteModal')).AtpExerciseCompleteModal,
  FITNESS_PLAN_SELECTION_PAGE: async () =>
    (await import('#/fitness/plans/FitnessPlanSelectionPage')).FitnessPlanSelectionPage,
  FOURTEEN_WEEK_WORKOUT_PAGE: async () =>
    (await import('#/fitness/fourteenWeeks/FourteenWeekWorkoutPage')).FourteenWeekWorkoutPage,
  MOVE_WORKOUT_WEEK_MODAL: async () =>
    (await import('#/fitness/fourteenWeeks/MoveWorkoutWeekModal')).MoveWorkoutWeekModal,
  TRAINING_WEEKS_PAGE: async () =>
    (await import('#/fitness/fourteenWeeks/TrainingWeeksPage')).TrainingWeeksPage,
  WORKOUT_PAGE: async () => (await import('#/fitness/fourteenWeeks/WorkoutPage')).WorkoutPage,
  FITNESS_STANDARDS_PAGE: async () =>
    (await import('#/fitness/standards/FitnessStandardsPage')).FitnessStandardsPage,
  PT_CALCULATOR_PAGE: async () => (await import('#/fitness/pt/PTCalculatorPage')).PTCalculatorPage,
  PT_HISTORY_PAGE: async () => (await import('#/fitness/pt/PTHistoryPage')).PTHistoryPage,
  RECRUITER_WEIGHT_LOG_VIEW: async () =>
    (await import('#/fitness/weight/RecruiterWeightLogView')).RecruiterWeightLogView,
  STOPWATCH_PAGE: async () => (await import('#/fitness/timers/StopwatchPage')).StopwatchPage,
  TIMER_PAGE: async () => (await import('#/fitness/timers/TimerPage')).TimerPage,
  WEIGHT_LOG_PAGE: async () => (await import('#/fitness/weight/WeightLogPage')).WeightLogPage,
  WEIGHT_TRACKING_PAGE: async () =>
    (await import('#/fitness/weight/WeightTrackingPage')).WeightTrackingPage,
}
