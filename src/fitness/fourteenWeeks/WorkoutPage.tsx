/*
 * Shows an activity with its demonstration, description, timer and videos, and sees to it that a
 * begun workout is recorded. Marking it as complete hands the activity to the sheet, which saves
 * the progress and leads on. Leaving without that saves only that the workout was begun. The two
 * ways exclude each other through `wasFinished`, which is set before the sheet opens and read when
 * the page unmounts.
 */
import { useEffect, useEffectEvent, useRef } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Margin } from '#/components/base/spacing'
import { Text } from '#/components/base/Text'
import { openUrl } from '#/core/links/openers'
import { navigate } from '#/core/navigation/requests'
import { MODAL_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { noLoadingOverlay } from '#/core/requests/request'
import { Clock } from '#/design/icons/Clock'
import { ContentVideoCollection } from '#/design/icons/ContentVideoCollection'
import { LightPalette } from '#/design/palettes'
import { pictures } from '#/design/pictures'
import { ExerciseDescription } from '#/fitness/ExerciseDescription'
import { demonstrationOf } from '#/fitness/fourteenWeeks/activityTypes'
import { fourteenWeekActions } from '#/fitness/fourteenWeeks/requests'
import {
  create14WeekFitnessPlanExercisesByWeekSelector,
  selectCurrentWorkoutWeek,
} from '#/fitness/fourteenWeeks/selectors'
import { useChangePlan } from '#/fitness/fourteenWeeks/useChangePlan'
import { useIsWorkoutSaved } from '#/fitness/fourteenWeeks/useIsWorkoutSaved'
import {
  DEPButton,
  DEPButtonWrapper,
  DEPContentContainer,
  DEPHeaderImage,
  DEPHeaderImageTextContainer,
  DEPPageContainer,
  DRILL_GROUND,
  UpperCaseText,
} from '#/training/kit/containers'
import { QuickLinks } from '#/training/kit/QuickLinks'

type Props = ScreenProps<typeof NAV_ROUTES.WORKOUT_PAGE>

/** One activity of the running workout. */
export function WorkoutPage({ route }: Props) {
  const { selectedWeek, currentExerciseNum } = route.params
  const dispatch = useDispatch()
  const changePlan = useChangePlan()
  const currentWeek = useSelector(selectCurrentWorkoutWeek)
  const activities = useSelector(create14WeekFitnessPlanExercisesByWeekSelector(currentWeek))
  const activity = activities?.[currentExerciseNum]
  // The timer saves a workout with its last activity, and the sheet that follows can lead back here.
  const isWorkoutSaved = useIsWorkoutSaved()
  // A ref, since the value is needed only at unmounting: setting it causes no render, and the
  // cleanup reads what it holds by then.
  const wasFinished = useRef(false)

  // The cleanup below is created once, with the first render. Through the effect event it still
  // uses the latest week and `changePlan`.
  const leave = useEffectEvent(() => {
    // Saving a workout that was only begun sets the week's end.
    if (wasFinished.current) return
    // No place and no completion mark are sent, just the week.
    const begun = { weekNumber: selectedWeek }
    changePlan(fourteenWeekActions.SAVE_TRAINING_SCHEDULE, begun, noLoadingOverlay)
  })
  // With no dependencies the cleanup waits for the unmount. If it ran between renders, the workout
  // would be saved as begun while the user is still on the page.
  useEffect(() => () => leave(), [])

  // The activities can be missing, or the place can lie past their end. This return has to stay
  // below the hooks, which must run at every render.
  if (!activity) return null
  const { title, type, description, url, duration, timeLimit, videoLinks } = activity

  // Without an animation for this type the general picture fills the header. An animation is shown
  // whole instead, at the right edge.
  const demonstration = demonstrationOf(type)

  // The flag comes first, so that the page can't also save a mere beginning if it goes away while
  // the sheet does the saving. A workout that is already saved is passed on as such, and the sheet
  // then sends nothing.
  function finish() {
    wasFinished.current = true
    const done = { exerciseType: type, weekNumber: selectedWeek, currentExerciseNum }
    const params = { ...done, hasAlreadySaved: isWorkoutSaved }
    dispatch(navigate(MODAL_ROUTES.ATP_EXERCISE_COMPLETE, params))
  }
  // The timer page gets the whole activity, so it needn't look it up, and learns whether the
  // workout was saved before it opened.
  const timer = {
    label: 'Exercise Timer',
    icon: <Clock />,
    onPress: () =>
      dispatch(
        navigate(NAV_ROUTES.TRAINING_SCHEDULE_TIMER_PAGE, {
          exercise: activity,
          selectedWeek,
          currentExerciseNum,
          isWorkoutSaved,
        }),
      ),
  }
  // A link without a title has no label to show and is dropped: of three links with one untitled,
  // two remain. They stand in one row with the timer, which appears only for an activity with a
  // `url`, a `duration` or a `timeLimit`.
  const videos = (videoLinks ?? []).flatMap((video) =>
    video.title
      ? [
          {
            label: video.title,
            icon: <ContentVideoCollection />,
            onPress: () => openUrl(video.url),
          },
        ]
      : [],
  )

  return (
    <DEPPageContainer>
      <ScrollView>
        <DEPHeaderImage
          accessibilityLabel=""
          source={demonstration ?? pictures.trainingSchedule}
          contentFit={demonstration ? 'contain' : 'cover'}
          contentPosition="right"
          style={styles.demonstration}
        >
          <DEPHeaderImageTextContainer hasQuickLinks>
            <Text tone="utility" weight="subheading">
              {`WEEK ${selectedWeek} FITNESS TRAINING`}
            </Text>
            <UpperCaseText scale="xl" tone="utility" weight="heading">
              {title}
            </UpperCaseText>
          </DEPHeaderImageTextContainer>
        </DEPHeaderImage>
        {url || duration || timeLimit ? <QuickLinks quickLinks={[timer, ...videos]} /> : null}
        {description ? (
          <DEPContentContainer>
            <Text tone="contrast" weight="heading" style={Margin.bottom.s}>
              Description of Exercise
            </Text>
            <ExerciseDescription>{description}</ExerciseDescription>
          </DEPContentContainer>
        ) : null}
      </ScrollView>
      <DEPButtonWrapper>
        <DEPButton onPress={finish}>MARK AS COMPLETE</DEPButton>
      </DEPButtonWrapper>
    </DEPPageContainer>
  )
}

// A function rather than a plain object, because the title needs the week from the route.
WorkoutPage.navigationOptions = ({ route }: Props) => ({
  title: `WEEK ${route.params.selectedWeek} TRAINING SCHEDULE`,
  palette: LightPalette,
})

/**
 * An animation shown whole can leave part of the header free, and this colour fills it.
 */
const styles = StyleSheet.create({ demonstration: { backgroundColor: DRILL_GROUND } })
