/*
 * Presents the plan with its overall progress and leads to two places: the exercise routines and
 * the weeks of the schedule. It only reads the store and changes nothing in the plan; the presses
 * just navigate.
 */
import { ScrollView, StyleSheet } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Margin } from '#/components/base/spacing'
import { Text } from '#/components/base/Text'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { LightPalette } from '#/design/palettes'
import { pictures } from '#/design/pictures'
import { Spacing } from '#/design/tokens'
import { PlanDownloadButton } from '#/fitness/fourteenWeeks/PlanDownloadButton'
import {
  select14WeekFitnessPlanLength,
  selectCompletedWorkouts,
  selectWorkoutWeeksCompleted,
} from '#/fitness/fourteenWeeks/selectors'
import { AwaitingTrainingProgress } from '#/training/kit/AwaitingTrainingProgress'
import {
  DEPContentContainer,
  DEPHeaderImage,
  DEPProgressCardContainer,
  FitnessPageContainer,
  LearnRoutinesContainer,
  WorkoutButton,
} from '#/training/kit/containers'

/** Introduces the 14-week plan. */
export function FourteenWeekWorkoutPage() {
  const dispatch = useDispatch()
  // This rests on completed workouts, not on opened ones: while the list is empty the button says
  // "Start", even if some activities of a first workout are done, and from the first entry on it
  // says "Continue".
  const hasBegun = useSelector(selectCompletedWorkouts).length > 0

  // Two of the props below call `useSelector` in place. They are hooks, so they must run in the
  // same order at every render: an early return above, or a condition around the progress card,
  // would break that.
  return (
    <FitnessPageContainer>
      <ScrollView>
        <DEPHeaderImage accessibilityLabel="" source={pictures.trainingSchedule} />
        <DEPContentContainer>
          <Text
            scale="l"
            tone="contrast"
            weight="heading"
            accessibilityLabel="14-Week Training Schedule"
          >
            14-WEEK TRAINING SCHEDULE
          </Text>
          <Text accessibilityLabel="Training Description" style={Margin.top.s}>
            This 14-week training schedule will help prepare you for the rigors of Basic Military
            Training. We recommend that you work out at least 3 to 5 times per week and at least six
            weeks prior to BMT. This routine includes stretching, running, push-ups, and sit-ups.
          </Text>
        </DEPContentContainer>
        <LearnRoutinesContainer
          accessibilityLabel="Learn Routines Button"
          style={styles.routines}
          onPress={() => dispatch(navigate(NAV_ROUTES.PHYSICAL_ACTIVITY_ROUTINES_PAGE))}
        >
          <Text tone="action" weight="heading">
            LEARN ROUTINES
          </Text>
        </LearnRoutinesContainer>
        <DEPProgressCardContainer>
          <AwaitingTrainingProgress
            disabled
            label="weeks completed"
            current={useSelector(selectWorkoutWeeksCompleted).length}
            total={useSelector(select14WeekFitnessPlanLength)}
          />
        </DEPProgressCardContainer>
      </ScrollView>
      <WorkoutButton
        accessibilityLabel="Training Schedule Button"
        onPress={() => dispatch(navigate(NAV_ROUTES.TRAINING_WEEKS_PAGE))}
      >
        {hasBegun ? 'Continue Training Schedule' : 'Start Training Schedule'}
      </WorkoutButton>
    </FitnessPageContainer>
  )
}

// The options hang on the component itself, outside its render, so they can't use its state or
// hooks. What the header needs from the store has to come from a component of its own.
FourteenWeekWorkoutPage.navigationOptions = {
  title: '14-Week Training Schedule',
  // The button selects and loads its document itself, and leaves the corner empty until there is
  // an address to open.
  headerRight: () => <PlanDownloadButton accessibilityLabel="Download" />,
  palette: LightPalette,
}

const styles = StyleSheet.create({
  routines: { marginBottom: Spacing.m, backgroundColor: LightPalette.background.level0 },
})
