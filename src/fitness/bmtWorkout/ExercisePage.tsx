/*
 * Shows a single exercise of a routine, with its video or picture, its repetitions for the chosen
 * week and its description. The route carries the whole subcategory and a position counted from 1,
 * and the exercise is looked up from these without reading the store. Timed exercises also get a
 * link to the timer, which receives the same position. Marking the exercise as complete requests
 * the save and opens the modal that leads on, so this page does not work out the next exercise
 * itself.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Text } from '#/components/base/Text'
import { InfoCard } from '#/components/cards/InfoCard'
import { FilledCircle } from '#/components/form/radioParts'
import { BmtWeekVideo } from '#/components/media/BmtWeekVideo'
import { videoPictureUrl } from '#/core/config/config'
import { encoded } from '#/core/http/url'
import { videoIdOf } from '#/core/links/videoId'
import { navigate } from '#/core/navigation/requests'
import { MODAL_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { request } from '#/core/requests/request'
import { AngleLeft } from '#/design/icons/AngleLeft'
import { AngleRight } from '#/design/icons/AngleRight'
import { Clock } from '#/design/icons/Clock'
import { Radio } from '#/design/icons/Radio'
import { LightPalette } from '#/design/palettes'
import { pictures } from '#/design/pictures'
import { FontSizes, Spacing } from '#/design/tokens'
import { describeRepetitions } from '#/fitness/bmtWorkout/repetitions'
import { bmtWorkoutActions } from '#/fitness/bmtWorkout/slice'
import { ExerciseDescription } from '#/fitness/ExerciseDescription'
import type { WorkoutCardExercise } from '#/fitness/plans/slice'
import {
  DEPButton,
  DEPButtonWrapper,
  DEPContentContainer,
  DEPHeaderImage,
  DEPHeaderImageTextContainer,
  DEPPageContainer,
  ExerciseVideoSelectorButton,
  ExerciseVideoSelectorContainer,
  UpperCaseText,
} from '#/training/kit/containers'
import { QuickLinks } from '#/training/kit/QuickLinks'

type Props = ScreenProps<typeof NAV_ROUTES.EXERCISE_PAGE>

/**
 * Decides two things that belong together: whether the timer link is shown, and whether the video
 * card above it shrinks at the bottom.
 */
const isTimed = ({ exerciseType }: WorkoutCardExercise) =>
  exerciseType === 'duration' || exerciseType === 'hold'

/** One exercise of a workout card. */
export function ExercisePage({ route }: Props) {
  const { subcategory, selectedWeek, currentExerciseNum = 1 } = route.params
  const dispatch = useDispatch()
  // Positions count from 1 and the array from 0, so position 1 reads index 0.
  const exercise = subcategory.workoutCardExercises[currentExerciseNum - 1]
  // A position outside the list renders nothing: with 3 exercises, position 4 reads index 3, which
  // is undefined. The return has to stay below the hook call, because hooks must run in the same
  // order on each render.
  if (!exercise) return null
  // Shared by the timer and the modal, so that both know the routine, the week and the exercise
  // the user came from.
  const position = { subcategory, selectedWeek, currentExerciseNum }
  // Undefined for an exercise without repetitions, in which case the line is left out below.
  const repetitions = describeRepetitions(exercise, selectedWeek)

  const openTimer = () =>
    dispatch(navigate(NAV_ROUTES.TRAINING_SCHEDULE_TIMER_PAGE, { exercise, ...position }))
  // The modal opens without waiting for the save. It therefore gets the position and must cope
  // with a progress that does not yet contain this exercise.
  function handleExerciseCompleted(exerciseSlug: string) {
    const done = { exerciseSlug, subcategorySlug: subcategory.slug }
    dispatch(request(bmtWorkoutActions.SAVE_BMT_WORKOUT_PROGRESS, done))
    dispatch(navigate(MODAL_ROUTES.FINISH_BMT_WORKOUT_EXERCISE_MODAL, position))
  }

  return (
    <DEPPageContainer>
      {/* The next exercise begins with its first video and a short description. */}
      <ScrollView key={exercise.slug}>
        <ExerciseHeader exercise={exercise} cardName={subcategory.workoutCard?.name} />
        {isTimed(exercise) ? (
          <QuickLinks
            quickLinks={[{ label: 'Exercise Timer', icon: <Clock />, onPress: openTimer }]}
          />
        ) : null}
        <DEPContentContainer style={styles.description}>
          <Text tone="contrast" weight="heading">
            DESCRIPTION OF EXERCISE
          </Text>
          {repetitions ? <Text weight="heading">{repetitions}</Text> : null}
          {exercise.description ? (
            <ExerciseDescription>{exercise.description}</ExerciseDescription>
          ) : (
            <Text>{exercise.name}</Text>
          )}
        </DEPContentContainer>
      </ScrollView>
      <DEPButtonWrapper>
        <DEPButton onPress={() => handleExerciseCompleted(exercise.slug)}>
          MARK AS COMPLETE
        </DEPButton>
      </DEPButtonWrapper>
    </DEPPageContainer>
  )
}

ExercisePage.navigationOptions = { title: 'Intermediate Training', palette: LightPalette }

type ExerciseHeaderProps = { exercise: WorkoutCardExercise; cardName: string | undefined }

/**
 * Shows the chosen video under the exercise's name, or a picture with the same texts when there is
 * no video to play.
 */
function ExerciseHeader({ exercise, cardName }: ExerciseHeaderProps) {
  // An index into the video links. The page keys its scroll view by the exercise's slug, so a
  // different exercise mounts this component afresh and the index returns to 0.
  const [shown, setShown] = useState(0)
  const { name, image, videoLinks } = exercise
  const videos = videoLinks ?? []
  // With no links at all the lookup gives undefined, and the missing id leads to the picture
  // below.
  const id = videoIdOf(videos[shown]?.url)
  // The exercise's own image comes first, and the training schedule picture is the fallback when
  // it has none.
  if (!id)
    return (
      <DEPHeaderImage accessibilityLabel="" source={image?.url ?? pictures.trainingSchedule}>
        <DEPHeaderImageTextContainer hasQuickLinks>
          <Text tone="utility" weight="subheading">
            {cardName}
          </Text>
          <UpperCaseText scale="xl" tone="utility" weight="heading">
            {name}
          </UpperCaseText>
        </DEPHeaderImageTextContainer>
      </DEPHeaderImage>
    )
  // Arrows and dots appear from two videos upwards. The player is keyed by the video id, so
  // choosing another video mounts a new player instead of handing the old one a different id.
  return (
    <>
      {videos.length > 1 ? (
        <VideoSelector count={videos.length} shown={shown} onShow={setShown} />
      ) : null}
      <InfoCard
        title={name}
        subTitle={cardName}
        shrinkBottom={!isTimed(exercise)}
        headerContent={
          <BmtWeekVideo key={id} image={videoPictureUrl + encoded`/${id}/0.jpg`} video={id} />
        }
      />
    </>
  )
}

type VideoSelectorProps = { count: number; shown: number; onShow: (index: number) => void }

/**
 * Keeps no state: the header owns the index and passes it down with its setter. Both arrows stop
 * at the ends instead of wrapping round. With 3 videos, going back from index 0 gives max(0, -1) =
 * 0, and going on from index 2 gives min(2, 3) = 2.
 */
const VideoSelector = ({ count, shown, onShow }: VideoSelectorProps) => (
  <ExerciseVideoSelectorContainer>
    <ExerciseVideoSelectorButton
      accessibilityLabel="Previous video"
      onPress={() => onShow(Math.max(0, shown - 1))}
    >
      <AngleLeft size={FontSizes.xl} />
    </ExerciseVideoSelectorButton>
    <View style={styles.dots}>
      {Array.from({ length: count }, (_, index) =>
        index === shown ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: a video is identified by its place
          <FilledCircle key={index} size={FontSizes.m} />
        ) : (
          // biome-ignore lint/suspicious/noArrayIndexKey: a video is identified by its place
          <Radio key={index} size={FontSizes.m} />
        ),
      )}
    </View>
    <ExerciseVideoSelectorButton
      accessibilityLabel="Next video"
      onPress={() => onShow(Math.min(count - 1, shown + 1))}
    >
      <AngleRight size={FontSizes.xl} />
    </ExerciseVideoSelectorButton>
  </ExerciseVideoSelectorContainer>
)

const styles = StyleSheet.create({
  description: { gap: Spacing.s },
  dots: { flexDirection: 'row', gap: Spacing.m },
})
