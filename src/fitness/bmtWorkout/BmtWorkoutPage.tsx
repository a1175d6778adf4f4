/*
 * Lists the workouts of a plan, with the current one repeated on top together with its progress.
 * The heading texts and picture come from the route's parameters, the workouts and counts from the
 * store. A press on any card goes through open, which navigates to the routine selection page with
 * that card's slug and name.
 */
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Text } from '#/components/base/Text'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import {
  selectCurrentBmtWorkout,
  selectTotalExercises,
  selectTotalExercisesComplete,
  selectWorkoutCards,
} from '#/fitness/bmtWorkout/slice'
import {
  FitnessPlanProgress,
  FitnessScrollView,
  TrainingScheduleHeaderImage,
} from '#/fitness/workoutParts'

type Props = ScreenProps<typeof NAV_ROUTES.BMT_WORKOUT_PAGE>

/** The workout cards of the intermediate plan. */
export function BmtWorkoutPage({ route }: Props) {
  const { title, description, image } = route.params
  const dispatch = useDispatch()
  // The selector has to give an object even when no workout is current, because the result is
  // taken apart at once. A missing slug or name then hides the section of the current workout.
  const { slug, name, image: cardImage } = useSelector(selectCurrentBmtWorkout)
  // Both counts go to the current workout's card only; the cards in the full list show no
  // progress.
  const done = useSelector(selectTotalExercisesComplete)
  const total = useSelector(selectTotalExercises)
  // May be undefined, which leaves the list empty under its heading. Slugs serve as keys, so they
  // have to be unique among the cards.
  const cards = useSelector(selectWorkoutCards)
  // Shared by both kinds of card. Only the current workout passes its picture on; cards from the
  // full list leave image out.
  const open = (params: { slug: string; name: string; image?: { url: string } | null }) =>
    dispatch(navigate(NAV_ROUTES.BMT_WORKOUT_ROUTINE_SELECTION_PAGE, params))

  return (
    <FitnessScrollView>
      <TrainingScheduleHeaderImage image={image} subtitle={title ?? ''} title="daily training" />
      <View style={styles.content}>
        <Text>{description || 'Select Training Session'}</Text>
        {slug && name ? (
          <>
            <Text weight="heading">CURRENT TRAINING SESSIONS</Text>
            <FitnessPlanProgress
              name={name}
              exercisesCompleted={done}
              totalExercises={total}
              onPress={() => open({ slug, name, image: cardImage })}
            />
          </>
        ) : null}
        <Text weight="heading">All TRAINING SESSIONS</Text>
        {cards?.map((card) => (
          <FitnessPlanProgress
            key={card.slug}
            name={card.name}
            onPress={() => open({ slug: card.slug, name: card.name })}
          />
        ))}
      </View>
    </FitnessScrollView>
  )
}

// A plain function of the route and not a component, so hooks cannot be used in it. A difficulty
// of 'easy' gives the title 'EASY Training', and an empty or missing one gives 'Training'.
BmtWorkoutPage.navigationOptions = ({ route }: Props) => {
  const { difficulty } = route.params
  return {
    title: difficulty ? `${difficulty.toUpperCase()} Training` : 'Training',
    palette: LightPalette,
  }
}

/**
 * The gap also parts the heading and card of the current workout, because the fragment around them
 * adds no view of its own.
 */
const styles = StyleSheet.create({ content: { gap: Spacing.m, padding: Spacing.m } })
