/*
 * Turns the repetitions of an exercise into a line of text, preferring the value of the chosen
 * week.
 */
import { counted } from '#/core/utils/format'
import type { WorkoutCardExercise } from '#/fitness/plans/slice'

/** "10 reps each of Lunges", or nothing for exercises without repetitions. */
export function describeRepetitions(exercise: WorkoutCardExercise, selectedWeek?: number) {
  const { name, reps, repsByWeek, isRepsEach } = exercise
  if (!reps) return undefined
  const each = isRepsEach ? 'each ' : ''
  if (!repsByWeek || !Object.keys(repsByWeek).length)
    return `${reps} rep${typeof reps === 'number' && reps > 1 ? 's' : ''} ${each}of ${name}`
  // A week without an entry uses the base value: with 12 as the base and 20 for week 4 only, week
  // 3 reads 12.
  const ofWeek = repsByWeek[selectedWeek ?? '']?.reps ?? reps
  return `${withUnit(String(ofWeek))} ${each}of ${name}`
}

/** "8-10 reps", but "AMRAP". */
const withUnit = (reps: string) =>
  reps.includes('-') || Number.parseInt(reps, 10) ? counted(reps, 'rep') : reps
