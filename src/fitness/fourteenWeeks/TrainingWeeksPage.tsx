/*
 * Shows one week of the plan and runs the life of the current week: starting, continuing and
 * cancelling a workout, and completing the week by hand or once its time is over. The selectors
 * supply the progress, and changes go out through `changePlan`, so the page follows the store
 * rather than keeping a copy. Its own state is just the week picked by the user. Another week can
 * be looked at, but its start button leads to the question whether to move there.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Text } from '#/components/base/Text'
import { selectClockOffset } from '#/core/auth/selectors'
import { workoutVideosUrl } from '#/core/config/config'
import { diffDate, isDateBefore } from '#/core/dates/dates'
import { handleOpenLinkInBrowser } from '#/core/links/links'
import { navigate } from '#/core/navigation/requests'
import { MODAL_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { useNow } from '#/core/useNow'
import { ContentVideoCollection } from '#/design/icons/ContentVideoCollection'
import { GreenCheck } from '#/design/icons/GreenCheck'
import { Radio } from '#/design/icons/Radio'
import { LightPalette } from '#/design/palettes'
import { pictures } from '#/design/pictures'
import { FontSizes } from '#/design/tokens'
import { PlanDownloadButton } from '#/fitness/fourteenWeeks/PlanDownloadButton'
import { isOpen, PLAN_WEEKS, WORKOUTS_A_WEEK } from '#/fitness/fourteenWeeks/plan'
import { fourteenWeekActions as actions } from '#/fitness/fourteenWeeks/requests'
import {
  select14WeekFitnessPlan,
  selectCompletedWorkouts,
  selectCurrentWorkoutWeek,
  selectExercisesCompleted,
  selectWorkoutWeekExpiration,
} from '#/fitness/fourteenWeeks/selectors'
import { useChangePlan } from '#/fitness/fourteenWeeks/useChangePlan'
import { WeekPicker } from '#/fitness/WeekPicker'
import { AwaitingTrainingProgress } from '#/training/kit/AwaitingTrainingProgress'
import {
  DEPHeaderImage,
  DEPHeaderImageTextContainer,
  DEPLevel1Container,
  DEPProgressCardContainer,
  DEPProgressWrapper,
  ExerciseProgressContainer,
  ExerciseText,
  FitnessPageContainer,
  FitnessSpacer,
  RoutineHeaderContainer,
  TimeRemainingContainer,
  WorkoutButton,
} from '#/training/kit/containers'
import { QuickLinks } from '#/training/kit/QuickLinks'

type PageProps = ScreenProps<typeof NAV_ROUTES.TRAINING_WEEKS_PAGE>

export function TrainingWeeksPage({ route, navigation }: PageProps) {
  const dispatch = useDispatch()
  const changePlan = useChangePlan()
  const currentWeek = useSelector(selectCurrentWorkoutWeek)
  const workouts = useSelector(selectCompletedWorkouts)
  const exercisesDone = useSelector(selectExercisesCompleted)
  const weekEnd = useSelector(selectWorkoutWeekExpiration)
  // By the service's clock: one that runs ahead on the phone would delete the workouts of a running week.
  const now = useNow() + useSelector(selectClockOffset)
  // Undefined selects the current week, which may load late and changes when the user completes it.
  const [selectedWeek, setSelectedWeek] = useState<number>()
  // With current week 3 and nothing picked this is 3; after a tap on week 5 it stays 5, even if
  // the current week changes.
  const week = selectedWeek ?? currentWeek

  const isCurrent = week === currentWeek
  const countWorkouts = (of: number) => workouts.filter(isOpen(of)).length
  // This counts for the current week, whichever week is shown, because an expired week has to be
  // judged while the user looks at another. More workouts than needed also make it done.
  const isCurrentDone = countWorkouts(currentWeek) >= WORKOUTS_A_WEEK

  // Clearing the selection lets the page follow to the new week: from week 3 it sends 4, and shows
  // it as soon as the store does. The button calls this through an arrow function, as the press
  // event would otherwise arrive as `isExpired`.
  function completeWeek(isExpired = false) {
    setSelectedWeek(undefined)
    changePlan(actions.COMPLETE_WORKOUT_WEEK, { newWeek: currentWeek + 1, isExpired })
  }
  // Place 0 puts the workout back before its first activity. No completion mark is sent, so this
  // doesn't count as a finished workout.
  const resetWorkout = () =>
    changePlan(actions.SAVE_TRAINING_SCHEDULE, { weekNumber: currentWeek, exerciseNumber: 0 })

  // As an effect event it reads the week, its end and the workouts of the latest render, though
  // the effect that calls it depends on the day alone. Without a week's end, or before it, there
  // is nothing to do.
  const endExpiredWeek = useEffectEvent(() => {
    if (!weekEnd || !isDateBefore(weekEnd, now)) return
    // A workout that is open above this page still counts for its week.
    const { routes, index } = navigation.getState()
    // The route at `index` is the one on top of this navigator. If it isn't this page, the week is
    // left alone for now.
    if (routes[index]?.key !== route.key) return
    // An expired week with enough workouts moves the plan on to the next week. One that falls
    // short is closed under its own number, and no new week is sent.
    if (isCurrentDone) completeWeek(true)
    else changePlan(actions.CLOSE_WORKOUT_WEEK, { weekNumber: currentWeek })
  })
  // The text changes at midnight in the phone's time zone, by the corrected clock. `now` itself
  // would be no use as a dependency, because it differs with each new reading and the check would
  // run far more often.
  const today = new Date(now).toDateString()
  // Once a day: a refused request would otherwise be sent again and again.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the week can have ended since yesterday
  useEffect(endExpiredWeek, [today])

  // The number of activities done is also the place of the next one: after two, the workout opens
  // at place 2, the third activity. For any other week the sheet asks first, and no workout is
  // opened from here.
  const openWorkout = () =>
    dispatch(
      isCurrent
        ? navigate(NAV_ROUTES.WORKOUT_PAGE, {
            selectedWeek: week,
            currentExerciseNum: exercisesDone,
          })
        : navigate(MODAL_ROUTES.MOVE_WORKOUT_WEEK_MODAL, { selectedWeek: week }),
    )

  // `exercisesDone` belongs to the current week, so another week gets 0 and shows no activity as
  // done. For the same reason the time left and the button that completes or cancels appear only
  // with the current week. That button needs something to act on: a begun workout or enough
  // finished ones. When both hold, completing the week goes first.
  return (
    <FitnessPageContainer>
      <WeekPicker weeks={PLAN_WEEKS} selected={week} onSelect={setSelectedWeek} />
      <ScrollView>
        <DEPHeaderImage
          accessibilityLabel="Training Schedule Image"
          source={pictures.trainingSchedule}
        >
          <DEPHeaderImageTextContainer hasQuickLinks>
            <Text tone="utility" weight="subheading" accessibilityLabel="14 Week Training">
              14 WEEK TRAINING
            </Text>
            <Text scale="xl" tone="utility" weight="heading" accessibilityLabel="Fitness Plan">
              {`WEEK ${week} FITNESS PLAN`}
            </Text>
          </DEPHeaderImageTextContainer>
        </DEPHeaderImage>
        <QuickLinks
          customStyles={styles.links}
          quickLinks={[
            {
              label: 'Instructional Videos',
              icon: <ContentVideoCollection />,
              onPress: () => handleOpenLinkInBrowser(workoutVideosUrl),
            },
          ]}
        />
        {isCurrent && weekEnd ? <TimeLeft until={weekEnd} now={now} /> : null}
        <DEPProgressWrapper>
          <DEPProgressCardContainer>
            <AwaitingTrainingProgress
              disabled
              label="workout days completed this week"
              current={countWorkouts(week)}
              total={WORKOUTS_A_WEEK}
            />
          </DEPProgressCardContainer>
        </DEPProgressWrapper>
        <Routine week={week} done={isCurrent ? exercisesDone : 0} />
        <FitnessSpacer />
      </ScrollView>
      {isCurrent && (exercisesDone !== 0 || isCurrentDone) ? (
        <DEPLevel1Container>
          <WorkoutButton
            variant="ghost-bold"
            tone="subtle"
            onPress={isCurrentDone ? () => completeWeek() : resetWorkout}
          >
            {isCurrentDone ? 'Complete Week' : 'Cancel Workout'}
          </WorkoutButton>
        </DEPLevel1Container>
      ) : null}
      <WorkoutButton onPress={openWorkout}>
        {isCurrent && exercisesDone !== 0 ? 'Continue Workout' : 'Start Workout'}
      </WorkoutButton>
    </FitnessPageContainer>
  )
}

TrainingWeeksPage.navigationOptions = {
  title: 'BEGINNER TRAINING',
  headerRight: () => <PlanDownloadButton accessibilityLabel="Download Training" />,
  palette: LightPalette,
}

/** "WEEK ENDS IN 3D 5H"; nothing once the week is over. */
function TimeLeft({ until, now }: { until: string; now: number }) {
  // For example, 77 hours give 3 days and 5 hours: 77 / 24 rounded down is 3, and the remainder is
  // 5.
  const hours = diffDate(until, now, 'hours')
  if (isDateBefore(until, now)) return null
  return (
    <TimeRemainingContainer>
      <Text tone="contrast" weight="heading">
        {`WEEK ENDS IN ${Math.floor(hours / 24)}D ${hours % 24}H`}
      </Text>
    </TimeRemainingContainer>
  )
}

function Routine({ week, done }: { week: number; done: number }) {
  // Weeks count from 1 and the list from 0, so week 1 reads entry 0. While the plan is missing,
  // the heading stands without activities below it.
  const activities = useSelector(select14WeekFitnessPlan)?.fitnessWeeks?.[week - 1]?.fitnessEvents
  return (
    <View>
      <RoutineHeaderContainer>
        <Text tone="contrast" weight="heading" accessibilityLabel="Routine">
          ROUTINE:
        </Text>
      </RoutineHeaderContainer>
      {activities?.map(({ title }, index) => {
        // With two done, places 0 and 1 get the check, and place 2, the next to do, keeps the open
        // mark.
        const isDone = index < done
        const Mark = isDone ? GreenCheck : Radio
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: an activity is identified by its place
          <ExerciseProgressContainer key={index}>
            <Mark size={FontSizes.l} accessibilityLabel={isDone ? 'Completed' : 'Not completed'} />
            <ExerciseText>{title}</ExerciseText>
          </ExerciseProgressContainer>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  links: { backgroundColor: LightPalette.background.level1 },
})
