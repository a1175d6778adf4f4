/*
 * Shows one of two dialogs after a workout step, chosen by a flag in the route parameters. With
 * the flag set it closes the current card, reports the engagement and returns to the plan
 * selection. Otherwise it looks up the exercises still open in the routine and offers either the
 * next one or the way back to the list. Positions in the route count from 1, while the selectors
 * count from 0.
 */
import { useDispatch, useSelector } from 'react-redux'
import { navigate } from '#/core/navigation/requests'
import { type MODAL_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { request } from '#/core/requests/request'
import {
  bmtWorkoutActions,
  createLargestNonCompletedIndexBySubcategorySelector,
  createSmallestNonCompletedIndexBySubcategorySelector,
  selectCurrentBmtWorkout,
} from '#/fitness/bmtWorkout/slice'
import { QuietButton, WorkoutModal } from '#/fitness/WorkoutModal'
import { atpEngagementTypes, reportEngagement } from '#/training/engagement/requests'
import { DEPButton } from '#/training/kit/containers'

type Props = ScreenProps<typeof MODAL_ROUTES.FINISH_BMT_WORKOUT_EXERCISE_MODAL>

/** Leads on from a finished exercise, or closes a workout card that is all done. */
export const FinishBmtWorkoutExerciseModal = ({ route }: Props) =>
  route.params.finishWorkout ? <CardFinished /> : <ExerciseFinished {...route.params} />

function CardFinished() {
  const dispatch = useDispatch()
  // The route does not supply the name here. It is read from the current card in the store.
  const { name } = useSelector(selectCurrentBmtWorkout)
  function finishWorkoutCard() {
    dispatch(navigate(NAV_ROUTES.FITNESS_PLAN_SELECTION_PAGE))
    dispatch(reportEngagement(atpEngagementTypes.COMPLETED_WORKOUTS))
    dispatch(request(bmtWorkoutActions.COMPLETE_WORKOUT_CARD))
  }
  return (
    <WorkoutModal
      title="ACTIVITY COMPLETED"
      text={`You have completed ${name}. Tap "Complete Workout" to go back to your list of Training Exercises.`}
      buttons={<DEPButton onPress={finishWorkoutCard}>Complete Workout</DEPButton>}
    />
  )
}

function ExerciseFinished({
  subcategory,
  selectedWeek,
  currentExerciseNum = 1,
}: Props['route']['params']) {
  const dispatch = useDispatch()
  const firstOpen = useSelector(createSmallestNonCompletedIndexBySubcategorySelector(subcategory))
  const lastOpen = useSelector(createLargestNonCompletedIndexBySubcategorySelector(subcategory))
  // This exercise can still count as open while it is being saved.
  const isLast = currentExerciseNum >= lastOpen + 1

  const openList = () =>
    dispatch(navigate(NAV_ROUTES.EXERCISE_LIST_PAGE, { selectedWeek, subcategory }))
  // The exercise page has already requested the same save before opening this modal. The position
  // is looked up again here, and one without an exercise skips the save but still opens the list.
  function finishSubcategory() {
    const exercise = subcategory.workoutCardExercises[currentExerciseNum - 1]
    if (exercise) {
      const done = { exerciseSlug: exercise.slug, subcategorySlug: subcategory.slug }
      dispatch(request(bmtWorkoutActions.SAVE_BMT_WORKOUT_PROGRESS, done))
    }
    openList()
  }
  // Goes to the first open exercise of the routine, which may lie before the current one if the
  // user skipped it.
  const navigateToNextExercise = () =>
    dispatch(
      navigate(NAV_ROUTES.EXERCISE_PAGE, {
        selectedWeek,
        subcategory,
        currentExerciseNum: firstOpen + 1,
      }),
    )

  return (
    <WorkoutModal
      title="ACTIVITY COMPLETED"
      text="You have completed this portion of the workout. Tap Next Fitness Activity to move on."
      buttons={
        isLast ? (
          <DEPButton onPress={finishSubcategory}>Finish Workout</DEPButton>
        ) : (
          <>
            <QuietButton onPress={openList}>Close Workout</QuietButton>
            <DEPButton onPress={navigateToNextExercise}>Next Fitness Activity</DEPButton>
          </>
        )
      }
    />
  )
}
