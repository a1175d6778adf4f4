/*
 * Asks how an activity went and passes the plan on to the next one. Both buttons go through
 * `save`, which sends the place where the workout continues, unless the route says it is already
 * saved, and then navigate. The last activity sends place 0 with the completion mark and reports
 * the finished workout; any other leads through the weeks page to the next activity.
 */
import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { Select } from '#/components/form/Select'
import { getDateIsoString } from '#/core/dates/dates'
import { navigate } from '#/core/navigation/requests'
import { type MODAL_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { EXERCISE_TYPES } from '#/fitness/fourteenWeeks/activityTypes'
import { fourteenWeekActions } from '#/fitness/fourteenWeeks/requests'
import { create14WeekFitnessPlanExercisesByWeekSelector } from '#/fitness/fourteenWeeks/selectors'
import { useChangePlan } from '#/fitness/fourteenWeeks/useChangePlan'
import { QuietButton, WorkoutModal } from '#/fitness/WorkoutModal'
import { atpEngagementTypes, reportEngagement } from '#/training/engagement/requests'
import { DEPButton, RepContainer } from '#/training/kit/containers'

/**
 * The choices run from 0 to 99. Until one is picked `reps` is null, which is saved as 0, as it is
 * for activities that don't show the select.
 */
const sets = Array.from({ length: 100 }, (_, value) => ({ value, label: String(value) }))

type Props = ScreenProps<typeof MODAL_ROUTES.ATP_EXERCISE_COMPLETE>

/** Records a finished activity and leads to the next one. */
export function AtpExerciseCompleteModal({ route }: Props) {
  const { exerciseType, weekNumber, currentExerciseNum, hasAlreadySaved } = route.params
  const dispatch = useDispatch()
  const changePlan = useChangePlan()
  const [reps, setReps] = useState<number | null>(null)
  const activities = useSelector(create14WeekFitnessPlanExercisesByWeekSelector(weekNumber))
  const next = currentExerciseNum + 1
  // Places count from 0: of four activities the last has place 3, so `next` is 4, the length.
  // While the activities are missing, nothing counts as last.
  const isLast = next === activities?.length

  function save(exerciseNumber: number, isComplete?: boolean) {
    if (hasAlreadySaved) return
    const doneAt = getDateIsoString()
    const step = { weekNumber, exerciseNumber, isComplete, reps: reps ?? 0, doneAt }
    changePlan(fourteenWeekActions.SAVE_TRAINING_SCHEDULE, step)
  }

  function close() {
    // The place sent is that of the next activity, since this one is done. Without `isComplete`
    // the workout stays unfinished.
    save(next)
    dispatch(navigate(NAV_ROUTES.TRAINING_WEEKS_PAGE))
  }
  function goOn() {
    save(isLast ? 0 : next, isLast)
    dispatch(navigate(NAV_ROUTES.TRAINING_WEEKS_PAGE))
    if (isLast) {
      dispatch(reportEngagement(atpEngagementTypes.COMPLETED_WORKOUTS))
      return
    }
    const position = { selectedWeek: weekNumber, currentExerciseNum: next }
    dispatch(navigate(NAV_ROUTES.WORKOUT_PAGE, position))
  }

  return (
    <WorkoutModal
      title="ACTIVITY COMPLETED"
      text={`You have completed the ${exerciseType ?? 'current'} portion of the workout. Tap Next Fitness Activity to move on.`}
      buttons={
        <>
          {isLast ? null : <QuietButton onPress={close}>Close Workout</QuietButton>}
          <DEPButton onPress={goOn}>
            {isLast ? 'Complete Workout' : 'Next Fitness Activity'}
          </DEPButton>
        </>
      }
    >
      {exerciseType === EXERCISE_TYPES.SITUP_OR_PUSHUP ? (
        <RepContainer>
          <Select
            label="Number of sets completed?"
            placeholder="0"
            placeholderTextColor="nonessential"
            items={sets}
            value={reps}
            onValueChange={setReps}
          />
        </RepContainer>
      ) : null}
    </WorkoutModal>
  )
}
