import { useState } from 'react'
import { useSelector } from 'react-redux'
import { selectLastWorkoutDoneAt } from '#/fitness/fourteenWeeks/selectors'

/**
 * Whether this phone has completed a workout since the page opened. The number of completed workouts also grows
 * when the plan loads late, and by those of another phone.
 */
export function useIsWorkoutSaved() {
  const doneAt = useSelector(selectLastWorkoutDoneAt)
  const [doneBefore] = useState(doneAt)
  return doneAt > doneBefore
}
