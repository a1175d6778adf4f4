import { readGroup, writeGroup } from '../../backend/groups.ts'
import type { WorkoutPlan } from '../../backend/workoutPlan.ts'
import { at } from '../dates.ts'

/** Two weeks of the 14-week plan are done, and the third workout of the third one has begun. */
const plan: WorkoutPlan = {
  completedWorkoutData: [
    ...Array(3).fill({ weekNumber: 1, reps: 2, weekCompletedDate: at(-15) }),
    ...Array(3).fill({ weekNumber: 2, reps: 3, weekCompletedDate: at(-8) }),
    { weekNumber: 3, reps: 3 },
    { weekNumber: 3, reps: 3 },
  ],
  exercisesComplete: 2,
  workoutWeeksCompleted: [1, 2],
  workoutWeekExpiration: at(3, 23),
  currentWorkoutWeek: 3,
}

export function plant(): void {
  writeGroup('user-dep', 'training', { ...readGroup('user-dep', 'training'), ...plan })
}
