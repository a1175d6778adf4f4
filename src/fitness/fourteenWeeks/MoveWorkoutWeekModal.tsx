/*
 * Asks before the plan moves to another week than the current one. Agreeing sends the change and
 * closes the sheet; declining only closes it, so the plan stays as it was.
 */
import { useDispatch } from 'react-redux'
import { goBack } from '#/core/navigation/requests'
import type { MODAL_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { fourteenWeekActions } from '#/fitness/fourteenWeeks/requests'
import { useChangePlan } from '#/fitness/fourteenWeeks/useChangePlan'
import { QuietButton, WorkoutModal } from '#/fitness/WorkoutModal'
import { DEPButton } from '#/training/kit/containers'

type Props = ScreenProps<typeof MODAL_ROUTES.MOVE_WORKOUT_WEEK_MODAL>

export function MoveWorkoutWeekModal({ route }: Props) {
  const { selectedWeek } = route.params
  const dispatch = useDispatch()
  const changePlan = useChangePlan()
  function move() {
    // The result isn't awaited: the sheet closes at once, and the page below shows the new week
    // when the store's current week changes.
    changePlan(fourteenWeekActions.CHANGE_WORKOUT_WEEK, { week: selectedWeek })
    dispatch(goBack())
  }
  return (
    <WorkoutModal
      title={`MOVE TO WEEK ${selectedWeek}?`}
      text="You currently have another workout routine in progress. Would you like to move to this routine instead?"
      buttons={
        <>
          <QuietButton onPress={move}>Yes, change workout</QuietButton>
          <DEPButton onPress={() => dispatch(goBack())}>No, keep current workout</DEPButton>
        </>
      }
    />
  )
}
