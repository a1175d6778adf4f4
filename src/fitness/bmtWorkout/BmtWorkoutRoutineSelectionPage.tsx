/*
 * Lists the routines of the workout card given in the route and shows how far the user has come in
 * each. The card's slug picks its subcategories from the store, and two more selectors supply the
 * totals and the ticked exercises for the progress rows. Pressing a row opens the exercise list
 * with that subcategory and the chosen week. The week is held in this page's own state, so it has
 * to travel onwards as a navigation parameter.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import {
  createWorkoutCardSubcategoryByCardSlugSelector,
  selectBmtWorkoutProgress,
  selectTotalExercisesCounts,
} from '#/fitness/bmtWorkout/slice'
import { WeekPicker } from '#/fitness/WeekPicker'
import {
  FitnessPlanProgress,
  FitnessScrollView,
  TrainingScheduleHeaderImage,
} from '#/fitness/workoutParts'
import { FitnessPageContainer } from '#/training/kit/containers'

type Props = ScreenProps<typeof NAV_ROUTES.BMT_WORKOUT_ROUTINE_SELECTION_PAGE>

/** Only strength exercises get harder from week to week. */
const hasWeeks = (name: string) => name.toLowerCase().includes('strength')
const WEEKS = 7

/** The routines of one workout card. */
export function BmtWorkoutRoutineSelectionPage({ route }: Props) {
  const { slug, name, image } = route.params
  const dispatch = useDispatch()
  // Cards without a week picker stay at this value, so their exercise list is opened with week 1.
  const [selectedWeek, setSelectedWeek] = useState(1)
  // A new selector function is made on each render, but it returns either the stored array or one
  // shared empty array, so unchanged cards cause no extra render.
  const subcategories = useSelector(createWorkoutCardSubcategoryByCardSlugSelector(slug))
  const counts = useSelector(selectTotalExercisesCounts)
  // Holds ticked slugs by subcategory slug. A subcategory without an entry shows as 0 completed in
  // the rows below.
  const progress = useSelector(selectBmtWorkoutProgress)

  return (
    <FitnessPageContainer>
      {hasWeeks(name) ? (
        <WeekPicker weeks={WEEKS} selected={selectedWeek} onSelect={setSelectedWeek} />
      ) : null}
      <FitnessScrollView>
        <TrainingScheduleHeaderImage image={image} title={name} subtitle="DAILY TRAINING" />
        <View style={styles.routines}>
          {subcategories.map((subcategory) => (
            <FitnessPlanProgress
              key={subcategory.slug}
              name={subcategory.name}
              exercisesCompleted={progress[subcategory.slug]?.length ?? 0}
              totalExercises={counts[subcategory.workoutCard?.slug ?? '']?.[subcategory.slug]}
              onPress={() =>
                dispatch(navigate(NAV_ROUTES.EXERCISE_LIST_PAGE, { subcategory, selectedWeek }))
              }
            />
          ))}
        </View>
      </FitnessScrollView>
    </FitnessPageContainer>
  )
}

BmtWorkoutRoutineSelectionPage.navigationOptions = {
  title: 'Intermediate Training',
  palette: LightPalette,
}

const styles = StyleSheet.create({ routines: { gap: Spacing.m, padding: Spacing.m } })
